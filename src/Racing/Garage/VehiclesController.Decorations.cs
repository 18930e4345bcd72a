namespace Pao.Racing;

public sealed partial class VehiclesController
{
    /// <summary>A template of what lights up where a decoration may go.</summary>
    public required GameObject decorationHighlight;

    public required UIDragDropController dragDrop;
    public List<DecorationSelectButtonBehaviour> decorationButtons = [];

    /// <summary>Also those that a finger has just taken off.</summary>
    List<DecorationRemoveButtonBehaviour> Decorations => currentVehicle!.GetAllInChildren<DecorationRemoveButtonBehaviour>();

    public bool IsWorn(int index) => Decorations.Exists(decoration => decoration.decorationIndex == index);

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
    public void LiftDecoration(int index)
    {
        Forget(index);
        dragDrop.HighlightDecorationDropPoints();
    }

    /// <summary>One was dragged along the vehicle, or off it.</summary>
    public void DropDecoration(int index, Vector3 place)
    {
        if (dragDrop.FindNearestSlot(place) is { } nearest)
        {
            SetDecoration(index, nearest);
            return;
        }
        RemoveDecoration(index);
        decorationButtons[index].Need<UIDragDropDecorationBehaviour>().FlyHome(place);
    }

    static void ClearDecorations() => (GeneralSettings.decorationAttachment, GeneralSettings.decorationAttachPointIndex) = ([], []);

    /// <summary>Another vehicle has come, and wears what was chosen before.</summary>
    void ReloadAttachments()
    {
        Wardrobe.Dress(currentVehicle!);
        Refresh();
    }

    /// <summary>What is worn isn't on its shelf.</summary>
    void Refresh()
    {
        foreach (DecorationSelectButtonBehaviour button in decorationButtons) button.picture.IsActive = !IsWorn(button.index);
        dragDrop.HighlightDecorationDropPoints();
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
        currentVehicle!.GetAllInChildren<DecorationAttachPoint>()
            .Find(point => point.attachPointIndex == GeneralSettings.decorationAttachPointIndex[present])?.isInUse = false;
        GeneralSettings.decorationAttachment.RemoveAt(present);
        GeneralSettings.decorationAttachPointIndex.RemoveAt(present);
    }
}
