namespace Pao.Racing;

/// <summary>What all that is dragged in the garage shares: its sounds and sparks, and how near to its place it must be let go.</summary>
public sealed class UIDragDropController : Component
{
    public float helmetDropSnapDistance = 2, addonDropSnapDistance = 1.8f;
    public required Clip dragStartAudio, dragEndAudio;

    /// <summary>Glitters where something snaps in, or is home again.</summary>
    public required GameObject SnapToSlotEffect;

    /// <summary>Those of the vehicle that stands there.</summary>
    List<GarageDecorationDropPoint> decorationDropPoints => GameObject.GetAllInChildren<GarageDecorationDropPoint>();

    /// <summary>They light up while any finger holds a decoration.</summary>
    public void HighlightDecorationDropPoints()
    {
        bool isAnyHeld = GameObject.GetAllInChildren<UIDragDropDecorationBehaviour>().Exists(button => button.IsHeld)
            || GameObject.GetAllInChildren<DecorationRemoveButtonBehaviour>().Exists(decoration => decoration.IsHeld);
        foreach (GarageDecorationDropPoint point in decorationDropPoints) point.Highlight(isAnyHeld);
    }

    /// <summary>The nearest place that a hand may have meant.</summary>
    public DecorationAttachPoint? FindNearestSlot(Vector3 hand) => decorationDropPoints
        .Where(point => Vector3.Distance(point.Position, hand) <= addonDropSnapDistance)
        .MinBy(point => Vector3.Distance(point.Position, hand))?.Need<DecorationAttachPoint>();

    /// <summary>Any free place, or null.</summary>
    public DecorationAttachPoint? FindRandomSlot()
    {
        DecorationAttachPoint[] free =
            [.. decorationDropPoints.Select(point => point.Need<DecorationAttachPoint>()).Where(point => !point.isInUse)];
        return free.Length == 0 ? null : Chance.Pick(free);
    }

    /// <param name="special">In place of the usual sparks.</param>
    public void ShowSnap(Vector3 place, GameObject? special = null) => (special ?? SnapToSlotEffect).ShowEffect(place, GameObject);
}
