namespace Pao.Racing;

public sealed class HelmetSelectButtonBehaviour : DragSelectButtonBehaviour
{
    const float Reach = 2;

    protected override void Select()
    {
        Log.Info("HELMET: Snap to " + myGarage.mannequinHelmet.Name);
        myGarage.SetCurrentHelmet(index);
        myGarage.SnapToSlotEffect.ShowEffect(myGarage.mannequinHelmet.Position);
    }

    /// <summary>On the eldest chick's head, or on one in the vehicle.</summary>
    protected override bool TryToWear(Vector3 place)
    {
        if (!World.Scenes.FindAll<HelmetBehaviour>().Any(head => Vector3.Distance(place, head.Position) < Reach)) return false;
        PressButton();
        return true;
    }
}
