namespace Pao.Racing;

/// <summary>Puts the chosen vehicle on the cake, and decorates it.</summary>
public sealed partial class VehiclesController : Component
{
    const float ChangePause = 0.1f, DropHeight = 1.9f, DropTime = 0.45f;

    /// <summary>Around the middle of what stands there.</summary>
    static readonly Vector3 ringPlace = new(0, 0.42f, 0);

    /// <summary>Shows the very vehicle that came back from the last race, with all that it has lost.</summary>
    public bool usePersistentVehicleDamage;

    public required Wardrobe wardrobe;
    public required GameObject vehicleSpawnPoint, vehicleContainer, vehicleSpawnEffect;
    public GameObject? currentVehicle;

    /// <summary>Stands there while nobody has chosen.</summary>
    public int currentVehicleIndex;

    /// <summary>The eldest chick.</summary>
    public required MannequinReactionsBehaviour mannequin;

    /// <summary>Around the button of the chosen vehicle.</summary>
    public required GameObject selectionHighlight;

    public List<VehicleSelectButtonBehaviour> vehicleButtons = [];
    public bool hasJustChangedVehicle;

    public void SetCurrentVehicle(int index, bool spawnEffect, bool clearDecorations)
    {
        if (hasJustChangedVehicle) return;
        // The one that came back from the race has done its duty.
        if (GeneralSettings.playerVehicle is { } kept && kept != null && !wardrobe.vehiclePrefabs.Contains(kept)) kept.Destroy();
        GameObject template = wardrobe.vehiclePrefabs[index];
        currentVehicleIndex = GeneralSettings.playerVehicleIndex = index;
        (GeneralSettings.playerVehicle, GeneralSettings.playerVehicleIsOld) = (template, false);
        if (clearDecorations) ClearDecorations();
        PutOnStand(template, template.GetInChildren<CameraFollowTarget>(includeInactive: true)!.garagePlacementOffset);
        if (spawnEffect)
        {
            mannequin.ReactToVehicle();
            CancelCalls(nameof(ShowLanding));
            CallLater(nameof(ShowLanding), DropTime);
        }
        hasJustChangedVehicle = true;
        CallLater(nameof(RecoverFromVehicleChange), ChangePause);
    }

    /// <summary>Shows a copy of it.</summary>
    public void SetCurrentVehicle(GameObject vehicle)
    {
        (GeneralSettings.playerVehicle, GeneralSettings.playerVehicleIsOld) = (vehicle, !wardrobe.vehiclePrefabs.Contains(vehicle));
        Log.Info("GARAGE: selected vehicle " + vehicle);
        PutOnStand(vehicle, Vector2.Zero);
    }

    /// <summary>Another one comes without decorations.</summary>
    public void SelectVehicle(int index) =>
        SetCurrentVehicle(index, spawnEffect: true, clearDecorations: index != GeneralSettings.playerVehicleIndex);

    /// <summary>It wobbles under a tap, to the eldest chick's delight.</summary>
    public void Admire()
    {
        currentVehicle!.Need<VehicleDragMovementBehaviour>().Poke();
        mannequin.ReactToVehicle();
    }

    protected override void Start()
    {
        UnlockController unlocks = Need<UnlockController>();
        unlocks.UpdateUnlockableDecorationIndex();
        unlocks.UpdateUnlockableVehicleIndex();
        bool isKept = GeneralSettings.playerVehicle != null;
        if (!isKept && !GeneralSettings.playerVehicleIsOld)
        {
            Log.Info("GARAGE: old vehicle not found, spawning new one.");
            SetCurrentVehicle(currentVehicleIndex, spawnEffect: false, clearDecorations: true);
        }
        else if (isKept && usePersistentVehicleDamage)
        {
            Log.Info("GARAGE: old vehicle found.");
            SetCurrentVehicle(GeneralSettings.playerVehicle!);
        }
        else
        {
            Log.Info("GARAGE: old vehicle found, spawn a fixed version.");
            SetCurrentVehicle(GeneralSettings.playerVehicleIndex, spawnEffect: false, clearDecorations: false);
        }
    }

    void PutOnStand(GameObject vehicle, Vector2 aside)
    {
        if (currentVehicle != null) currentVehicle.DestroyNow();
        CameraFollowTarget middle = vehicle.GetInChildren<CameraFollowTarget>(includeInactive: true)!;
        Vector3 place = vehicleSpawnPoint.Position + new Vector3(aside.X - middle.LocalPosition.X, DropHeight + aside.Y, 0);
        currentVehicle = vehicle.Copy(vehicleContainer, place);
        Need<SceneBehaviour>().TakeIn(currentVehicle);
        (currentVehicle.Rotation, currentVehicle.LocalScale) = (vehicleSpawnPoint.Rotation, middle.LocalScale);
        currentVehicle.Need<VehicleGarageSettings>().EnableGarageSettings();
        currentVehicle.IsActive = true;
        currentVehicle.OnTap(this, g => g.Admire());
        foreach (DecorationAttachPoint point in currentVehicle.GetAllInChildren<DecorationAttachPoint>())
            point.GameObject.Add(new GarageDecorationDropPoint
            {
                myHighlight = decorationHighlight.Copy(point.GameObject, point.Position),
            });
        ReloadAttachments();
        selectionHighlight.Position = vehicleButtons[GeneralSettings.playerVehicleIndex].picture.Position + ringPlace;
    }

    void ShowLanding() => vehicleSpawnEffect.ShowEffect(vehicleSpawnPoint.Position, GameObject);

    void RecoverFromVehicleChange() => hasJustChangedVehicle = false;
}
