namespace Pao.Racing;

public sealed class DecorationSelectButtonBehaviour : DragSelectButtonBehaviour
{
    /// <summary>A tap on its empty place brings it back.</summary>
    protected override void Select()
    {
        if (myGarage.IsWorn(this)) myGarage.RemoveDecoration(index);
        else myGarage.SetDecoration(index);
    }

    protected override bool TryToWear(Vector3 place)
    {
        if (DecorationAttachPoint.Near(place) is not { } nearest) return false;
        Need<AudioSource>().PlayOneShot(chosenAudio);
        myGarage.SetDecoration(index, nearest);
        return true;
    }
}
