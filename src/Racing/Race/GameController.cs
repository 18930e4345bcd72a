namespace Pao.Racing;

/// <summary>
/// Runs a race:
/// <code>
/// placed     the vehicle stands in the yard
/// running    StartRace, at the starting line: the clock runs
/// finished   FinishRace: the clock stands, the vehicle rolls out of the picture, the finish comes 4 s later
/// aborted    AbortRace, by backing into the garage
/// </code>
/// </summary>
public sealed partial class GameController : Component
{
    const float NextSceneDelay = 4, HideDelay = 5;

    public required GameObject startPoint;

    /// <summary>A template, until the race begins.</summary>
    public required GameObject currentPlayerVehicle;

    public required RaceClockController myRaceClock;

    /// <summary>Switched on at the goal.</summary>
    public GameObject? finishEffect;

    /// <summary>What vehicles throw up here when they land and when their wheels spin.</summary>
    public required GameObject collisionEffectPrefab, skidEffectPrefab;

    /// <summary>Every command of the child is refused: after the goal, and during a repair.</summary>
    public bool isControlsDisabled;

    public required GameObject RaceAbortFallbackScene;

    /// <summary>The templates of all that stands on this track.</summary>
    public GameObject things = null!;

    SceneBehaviour Scene => field ??= Need<SceneBehaviour>();

    /// <summary>The goal is passed, or the garage was chosen instead.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Between the starting line and the goal.</summary>
    public bool IsRunning => myRaceClock.isRaceOngoing;

    /// <summary>What new sounds echo in; null outside of tunnels.</summary>
    public Bus? Atmosphere => Need<TunnelAudioController>().GetCurrentAudioAtmosphere();

    public void StartRace()
    {
        if (IsOver) return;
        myRaceClock.StartRaceClock();
        isControlsDisabled = false;
    }

    public void FinishRace()
    {
        if (IsOver) return;
        IsOver = isControlsDisabled = true;
        myRaceClock.StopRaceClock();
        Scene.mainCamera.isStaticCamera = true;
        if (finishEffect != null) finishEffect.IsActive = true;
        // It outlives this screen, so that the next one may show it.
        currentPlayerVehicle.SetParent(null);
        Release(currentPlayerVehicle);
        currentPlayerVehicle.Need<VehicleEngine>().currentPower = 0;
        GeneralSettings.playerVehicle = currentPlayerVehicle;
        PassengerCheer();
        CallLater(nameof(NextScene), NextSceneDelay);
        CallLater(nameof(HidePlayerVehicle), HideDelay);
    }

    public void AbortRace()
    {
        if (IsOver) return;
        IsOver = true;
        Scene.SetNextScene(RaceAbortFallbackScene);
        PassengerCheer();
        Scene.mainCamera.isStaticCamera = true;
        Scene.PressButton();
    }

    protected override void Awake()
    {
        Scene.TakeIn(GameObject);
        Scene.TakeIn(things);
        ResetCounters();
        PlaceVehicle();
    }

    void PlaceVehicle()
    {
        GameObject? kept = GeneralSettings.playerVehicle;
        if (kept != null) currentPlayerVehicle = kept;
        if (GeneralSettings.playerVehicleIsOld && kept != null)
        {
            Log.Info("Old vehicle exists.");
            kept.SetParent(GameObject);
            Scene.TakeIn(kept);
            (kept.Position, kept.Rotation) = (startPoint.Position, startPoint.Rotation);
            kept.IsActive = true;
            Release(kept);
            kept.Need<VehicleBrakes>().ResetReverseLimiter();
            kept.Need<VehicleForceCameraFollow>().StartFollow();
            kept.GetInChildren<VehicleDragMovementBehaviour>()!.InitializeController();
        }
        else
        {
            Log.Info("Old vehicle does not exist, spawning new one.");
            currentPlayerVehicle = currentPlayerVehicle.Copy(GameObject, startPoint.Position);
            currentPlayerVehicle.Rotation = startPoint.Rotation;
            Scene.TakeIn(currentPlayerVehicle);
            currentPlayerVehicle.IsActive = true;
        }
        Wardrobe.Dress(currentPlayerVehicle);
    }

    void NextScene() => Scene.PressButton();

    void HidePlayerVehicle() => currentPlayerVehicle.IsActive = false;

    /// <summary>Whoever drove it has let go.</summary>
    internal static void Release(GameObject vehicle)
    {
        vehicle.Need<VehicleEngine>().DisableGas();
        vehicle.Need<VehicleBrakes>().DisableBrakes();
    }
}
