namespace Pao.Racing;

public sealed partial class VehiclesController
{
    /// <summary>A template of what lights up where a decoration may go.</summary>
    public GameObject decorationHighlight = null!;

    /// <summary>Glitters where something snaps in, or is home again.</summary>
    public GameObject? SnapToSlotEffect;

    /// <summary>How near to its place something must be let go.</summary>
    public float helmetDropSnapDistance = 2, addonDropSnapDistance = 1.8f;

    int heldDecorations;

    /// <summary>While any finger holds a decoration.</summary>
    public void HighlightDecorationDropPoints(bool on)
    {
        heldDecorations += on ? 1 : -1;
        foreach (GarageDecorationDropPoint point in World.Scenes.FindAll<GarageDecorationDropPoint>()) point.Highlight(heldDecorations > 0);
    }

    /// <summary>The nearest place that a hand may have meant.</summary>
    public DecorationAttachPoint? FindNearestSlot(Vector3 hand) => World.Scenes.FindAll<DecorationAttachPoint>()
        .Where(point => Vector3.Distance(point.Position, hand) < addonDropSnapDistance)
        .MinBy(point => Vector3.Distance(point.Position, hand));

    /// <summary>Any free place, or null.</summary>
    public DecorationAttachPoint? FindRandomSlot()
    {
        List<DecorationAttachPoint> free = currentVehicle!.GetAllInChildren<DecorationAttachPoint>().FindAll(point => !point.isInUse);
        return free.Count == 0 ? null : Chance.Pick(free);
    }

    /// <summary>Sits at this place afterwards. What was there goes home.</summary>
    public void SetDecoration(int index, DecorationAttachPoint point)
    {
        Forget(GeneralSettings.decorationAttachment.IndexOf(wardrobe.decorations[index]));
        Forget(GeneralSettings.decorationAttachPointIndex.IndexOf(point.attachPointIndex));
        GeneralSettings.decorationAttachment.Add(wardrobe.decorations[index]);
        GeneralSettings.decorationAttachPointIndex.Add(point.attachPointIndex);
        ReloadAttachments();
        mannequin.ReactToDecor();
    }

    public void RemoveDecoration(int index)
    {
        Forget(GeneralSettings.decorationAttachment.IndexOf(wardrobe.decorations[index]));
        ReloadAttachments();
    }

    /// <summary>One was dragged along the vehicle, or off it.</summary>
    public void DropDecoration(DecorationObjectBehaviour dragged)
    {
        HighlightDecorationDropPoints(false);
        if (FindNearestSlot(dragged.Position) is { } nearest)
        {
            SetDecoration(dragged.decorationIndex, nearest);
            return;
        }
        RemoveDecoration(dragged.decorationIndex);
        buttons.OfType<DecorationSelectButtonBehaviour>().First(button => button.index == dragged.decorationIndex)
            .FlyHome(dragged.Position);
    }

    static void ClearDecorations() => (GeneralSettings.decorationAttachment, GeneralSettings.decorationAttachPointIndex) = ([], []);

    static void Forget(int present)
    {
        if (present < 0) return;
        GeneralSettings.decorationAttachment.RemoveAt(present);
        GeneralSettings.decorationAttachPointIndex.RemoveAt(present);
    }

    void ReloadAttachments()
    {
        foreach (DecorationObjectBehaviour decoration in Wardrobe.Dress(currentVehicle!))
            decoration.GameObject.OnDragStart(decoration, (d, g) => d.Lift(g)).OnDrag(decoration, (d, g) => d.Follow(g))
                .OnDragEnd(decoration, (d, g) => d.LetGo(g));
        RefreshButtons();
    }
}
