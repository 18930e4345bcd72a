namespace Pao.Racing;

public sealed class DecorationSelectButtonBehaviour : UIDragDropBehaviour
{
    /// <summary>In place of the garage's own.</summary>
    public GameObject? specialSnapEffect;

    /// <summary>A tap on its empty place brings it back. If the vehicle is full it only hops.</summary>
    protected override void Select()
    {
        if (myGarage.IsWorn(this)) myGarage.RemoveDecoration(index);
        else if (myGarage.FindRandomSlot() is { } free) SnapToSlot(free);
        else Hop();
    }

    protected override void ShowPlaces() => myGarage.HighlightDecorationDropPoints();

    protected override bool CheckSlotSnap(Vector3 place)
    {
        if (myGarage.FindNearestSlot(place) is not { } nearest) return false;
        Need<AudioSource>().PlayOneShot(chosenAudio);
        SnapToSlot(nearest);
        return true;
    }

    void SnapToSlot(DecorationAttachPoint point)
    {
        Log.Info("DECORATION: Snap to " + point.Name);
        (specialSnapEffect ?? myGarage.SnapToSlotEffect).ShowEffect(point.Position, myGarage.GameObject);
        myGarage.SetDecoration(index, point);
    }
}
