namespace Pao.Racing;

/// <summary>Puts the chosen vehicle on the cake, and dresses it and the eldest chick.</summary>
public sealed class VehiclesController : Component
{
    const float ChangePause = 0.1f, DropHeight = 1.9f;

    /// <summary>Around the middle of what stands there.</summary>
    static readonly Vector3 ringPlace = new(0, 0.42f, 0);

    public Wardrobe wardrobe = null!;
    public GameObject vehicleSpawnPoint = null!, vehicleContainer = null!;
    public GameObject? currentVehicle;

    /// <summary>The eldest chick. It is delighted by everything.</summary>
    public PassengerReactionsBehaviour mannequin = null!;

    public HelmetBehaviour mannequinHelmet = null!;

    /// <summary>Around the button of the chosen vehicle.</summary>
    public GameObject selectionHighlight = null!;

    public List<SelectButtonBehaviour> buttons = [];
    public bool hasJustChangedVehicle;

    public void SetCurrentVehicle(int index, bool clearDecorations)
    {
        if (hasJustChangedVehicle) return;
        // The one that came back from the race has done its duty.
        if (GeneralSettings.playerVehicle is { } kept && kept != null && !wardrobe.vehicles.Contains(kept)) kept.Destroy();
        (GeneralSettings.playerVehicle, GeneralSettings.playerVehicleIndex, GeneralSettings.playerVehicleIsOld) =
            (wardrobe.vehicles[index], index, false);
        if (clearDecorations) ClearDecorations();

        if (currentVehicle != null) currentVehicle.DestroyNow();
        GameObject template = wardrobe.vehicles[index];
        Vector2 offset = template.GetInChildren<CameraFollowTarget>(includeInactive: true)!.garagePlacementOffset;
        currentVehicle = template.Copy(vehicleContainer, vehicleSpawnPoint.Position + new Vector3(offset.X, DropHeight + offset.Y, 0));
        currentVehicle.EnableGarageSettings();
        currentVehicle.IsActive = true;
        Refit();

        selectionHighlight.Position = buttons.First(button => button is VehicleSelectButtonBehaviour && button.index == index)
            .picture.Position + ringPlace;
        hasJustChangedVehicle = true;
        CallLater(nameof(RecoverFromVehicleChange), ChangePause);
    }

    public void ChooseVehicle(int index)
    {
        SetCurrentVehicle(index, clearDecorations: index != GeneralSettings.playerVehicleIndex);
        mannequin.PassengerCheer();
    }

    public void SetCurrentHelmet(int index)
    {
        GeneralSettings.helmet = wardrobe.helmets[index];
        mannequinHelmet.RefreshHelmets();
        if (currentVehicle != null) Wardrobe.Dress(currentVehicle);
        mannequin.PassengerCheer();
        RefreshButtons();
    }

    /// <summary>Sits at this place afterwards, or at any free one. What was there goes home.</summary>
    public void SetDecoration(int index, DecorationAttachPoint? point = null)
    {
        RemoveDecoration(index);
        DecorationAttachPoint[] points = [.. currentVehicle!.GetAllInChildren<DecorationAttachPoint>()];
        if (point == null && Array.FindAll(points, p => !p.isInUse) is { Length: > 0 } free) point = Chance.Pick(free);
        point ??= Chance.Pick(points);
        int present = GeneralSettings.decorationAttachPointIndex.IndexOf(point.attachPointIndex);
        if (present >= 0) Forget(present);
        GeneralSettings.decorationAttachment.Add(wardrobe.decorations[index]);
        GeneralSettings.decorationAttachPointIndex.Add(point.attachPointIndex);
        Refit();
        mannequin.PassengerLaugh();
    }

    public void RemoveDecoration(int index)
    {
        int present = GeneralSettings.decorationAttachment.IndexOf(wardrobe.decorations[index]);
        if (present < 0) return;
        Forget(present);
        Refit();
    }

    public void DropDecoration(DecorationObjectBehaviour dragged)
    {
        DecorationAttachPoint? nearest = DecorationAttachPoint.Near(dragged.Position);
        if (nearest == null) RemoveDecoration(dragged.index);
        else SetDecoration(dragged.index, nearest);
    }

    public bool IsWorn(SelectButtonBehaviour button) => button.category switch
    {
        UnlockCategory.Decoration => GeneralSettings.decorationAttachment.Contains(wardrobe.decorations[button.index]),
        UnlockCategory.Helmet => (GeneralSettings.helmet?.helmetIndex ?? 0) == button.index,
        _ => false,
    };

    protected override void Start()
    {
        SetCurrentVehicle(GeneralSettings.playerVehicleIndex, clearDecorations: false);
        mannequinHelmet.RefreshHelmets();
    }

    void ClearDecorations() => (GeneralSettings.decorationAttachment, GeneralSettings.decorationAttachPointIndex) = ([], []);

    static void Forget(int present)
    {
        GeneralSettings.decorationAttachment.RemoveAt(present);
        GeneralSettings.decorationAttachPointIndex.RemoveAt(present);
    }

    void Refit()
    {
        foreach (DecorationObjectBehaviour decoration in Wardrobe.Dress(currentVehicle!))
            decoration.GameObject.OnDrag(decoration, (d, g) => d.Follow(g)).OnDragEnd(decoration, (d, _) => d.LetGo());
        RefreshButtons();
    }

    /// <summary>What is worn isn't on its shelf.</summary>
    void RefreshButtons()
    {
        foreach (SelectButtonBehaviour button in buttons) button.picture.IsActive = !IsWorn(button);
    }

    void RecoverFromVehicleChange() => hasJustChangedVehicle = false;
}
