namespace Pao.Racing;

public sealed class DecorationSelectButtonBehaviour : SelectButtonBehaviour
{
    public required VehiclesController myGarage;

    /// <summary>In place of the garage's own.</summary>
    public GameObject? specialSnapEffect;

    /// <summary>Puts it on a certain place.</summary>
    public void PressButton(DecorationAttachPoint attachPoint)
    {
        Need<AudioSource>().PlayOneShot(chosenAudio);
        AttachToPoint(attachPoint);
    }

    /// <summary>A tap on its empty place brings it back. If the vehicle is full it only hops.</summary>
    protected override void Select()
    {
        if (myGarage.IsWorn(index)) myGarage.RemoveDecoration(index);
        else if (myGarage.dragDrop.FindRandomSlot() is { } free) AttachToPoint(free);
        else Hop();
    }

    void AttachToPoint(DecorationAttachPoint attachPoint)
    {
        Log.Info("DECORATION: Snap to " + attachPoint.Name);
        myGarage.dragDrop.ShowSnap(attachPoint.Position, specialSnapEffect);
        myGarage.SetDecoration(index, attachPoint);
    }
}
