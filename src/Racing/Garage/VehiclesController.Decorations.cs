namespace Pao.Racing;

public sealed partial class VehiclesController
{
    /// <summary>A template of what lights up where a decoration may go.</summary>
    public required GameObject decorationHighlight;

    /// <summary>Glitters where something snaps in, or is home again.</summary>
    public required GameObject SnapToSlotEffect;

    /// <summary>How near to its place something must be let go.</summary>
    public float helmetDropSnapDistance = 2, addonDropSnapDistance = 1.8f;

    /// <summary>Also those that a finger has just taken off.</summary>
    List<DecorationObjectBehaviour> Decorations => currentVehicle!.GetAllInChildren<DecorationObjectBehaviour>();

    List<DecorationAttachPoint> Places => currentVehicle!.GetAllInChildren<DecorationAttachPoint>();

    /// <summary>While any finger holds a decoration.</summary>
    public void HighlightDecorationDropPoints()
    {
        bool isAnyHeld = Decorations.Exists(decoration => decoration.IsHeld)
            || buttons.Exists(button => button is DecorationSelectButtonBehaviour { IsHeld: true });
        foreach (GarageDecorationDropPoint point in currentVehicle!.GetAllInChildren<GarageDecorationDropPoint>())
            point.Highlight(isAnyHeld);
    }

    /// <summary>The nearest place that a hand may have meant.</summary>
    public DecorationAttachPoint? FindNearestSlot(Vector3 hand) => Places
        .Where(point => Vector3.Distance(point.Position, hand) < addonDropSnapDistance)
        .MinBy(point => Vector3.Distance(point.Position, hand));

    /// <summary>Any free place, or null.</summary>
    public DecorationAttachPoint? FindRandomSlot()
    {
        List<DecorationAttachPoint> free = Places.FindAll(point => !point.isInUse);
        return free.Count == 0 ? null : Chance.Pick(free);
    }

    /// <summary>Sits at this place afterwards. What was there goes home.</summary>
    public void SetDecoration(int index, DecorationAttachPoint point)
    {
        TakeOff(index);
        int present = GeneralSettings.decorationAttachPointIndex.IndexOf(point.attachPointIndex);
        if (present >= 0) TakeOff(Array.IndexOf(wardrobe.decorations, GeneralSettings.decorationAttachment[present]));
        GeneralSettings.decorationAttachment.Add(wardrobe.decorations[index]);
        GeneralSettings.decorationAttachPointIndex.Add(point.attachPointIndex);
        Wardrobe.Fit(wardrobe.decorations[index], point);
        Refresh();
        mannequin.ReactToDecor();
    }

    public void RemoveDecoration(int index)
    {
        TakeOff(index);
        Refresh();
    }

    /// <summary>A finger has it: its place is free for others.</summary>
    public void LiftDecoration(DecorationObjectBehaviour lifted)
    {
        Forget(lifted.decorationIndex);
        HighlightDecorationDropPoints();
    }

    /// <summary>One was dragged along the vehicle, or off it.</summary>
    public void DropDecoration(DecorationObjectBehaviour dragged)
    {
        Vector3 place = dragged.Position;
        if (FindNearestSlot(place) is { } nearest)
        {
            SetDecoration(dragged.decorationIndex, nearest);
            return;
        }
        RemoveDecoration(dragged.decorationIndex);
        buttons.OfType<DecorationSelectButtonBehaviour>().First(button => button.index == dragged.decorationIndex).FlyHome(place);
    }

    static void ClearDecorations() => (GeneralSettings.decorationAttachment, GeneralSettings.decorationAttachPointIndex) = ([], []);

    /// <summary>Another vehicle has come, and wears what was chosen before.</summary>
    void ReloadAttachments()
    {
        Wardrobe.Dress(currentVehicle!);
        Refresh();
    }

    void TakeOff(int index)
    {
        Forget(index);
        Decorations.Find(decoration => decoration.decorationIndex == index)?.GameObject.DestroyNow();
    }

    void Forget(int index)
    {
        int present = GeneralSettings.decorationAttachment.IndexOf(wardrobe.decorations[index]);
        if (present < 0) return;
        Places.Find(point => point.attachPointIndex == GeneralSettings.decorationAttachPointIndex[present])?.isInUse = false;
        GeneralSettings.decorationAttachment.RemoveAt(present);
        GeneralSettings.decorationAttachPointIndex.RemoveAt(present);
    }
}
