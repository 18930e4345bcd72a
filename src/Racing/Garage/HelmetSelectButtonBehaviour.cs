namespace Pao.Racing;

public sealed class HelmetSelectButtonBehaviour : UIDragDropBehaviour
{
    protected override void Select()
    {
        Log.Info("HELMET: Snap to " + myGarage.mannequinHelmet.Name);
        myGarage.SetCurrentHelmet(index);
        myGarage.SnapToSlotEffect.ShowEffect(myGarage.mannequinHelmet.Position, myGarage.GameObject);
    }

    /// <summary>On the eldest chick's head, or on one in the vehicle.</summary>
    protected override bool CheckSlotSnap(Vector3 place)
    {
        if (!myGarage.Heads.Exists(head => Vector3.Distance(place, head.Position) < myGarage.helmetDropSnapDistance)) return false;
        PressButton();
        return true;
    }
}
