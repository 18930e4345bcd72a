namespace Pao.Racing;

/// <summary>The vehicle waits with a running engine. Once a rug is chosen the others roll up, that one unrolls, and off it goes.</summary>
public sealed class DifficultyController : Component
{
    const float RollPause = 0.04f, UnrollDelay = 0.5f, StartDelay = 0.4f, LeaveDelay = 3;

    public List<DifficultyButtonBehaviour> myDifficultyButtons = [];
    public required Wardrobe wardrobe;
    public required GameObject spawnPoint;

    /// <summary>The template of the screen that comes before each race, and those of the races.</summary>
    public required SceneBehaviour flagScene;

    public required GameObject[] raceScenes;
    public required Clip driveoffSound;

    /// <summary>A bolster before the wheels. It goes when the vehicle may.</summary>
    public required GameObject rightBouncer;

    GameObject playerVehicle = null!;

    SceneBehaviour Scene => field ??= Need<SceneBehaviour>();

    public void StartVehicleDriveOff(DifficultyButtonBehaviour chosen)
    {
        Scene.DisablePlayerInput();
        flagScene.SetNextScene(raceScenes[chosen.index]);
        StartRoutine(DriveOffCoroutine(chosen));
        CallLater(nameof(Leave), LeaveDelay);
    }

    protected override void Start()
    {
        Need<UnlockController>().UpdateUnlockableDifficultyIndex();
        SpawnPlayerVehicle();
        if (playerVehicle.GetInChildren<PassengerReactionsController>() is not { allowFreeWill: false }) return;
        foreach (PassengerReactionsBehaviour chick in playerVehicle.GetAllInChildren<PassengerReactionsBehaviour>())
            chick.Need<AudioSource>().Volume = 0;
    }

    /// <summary>A copy of the one that was chosen, or of the very one that came back from the last race.</summary>
    void SpawnPlayerVehicle()
    {
        if (GeneralSettings.playerVehicleIsOld && GeneralSettings.playerVehicle != null) Log.Info("Old vehicle exists.");
        else if (GeneralSettings.playerVehicle == null)
        {
            Log.Info("Old vehicle does not exist, using default.");
            GeneralSettings.playerVehicle = wardrobe.vehiclePrefabs[GeneralSettings.playerVehicleIndex];
        }
        GameObject chosen = GeneralSettings.playerVehicle;
        CameraFollowTarget middle = chosen.GetInChildren<CameraFollowTarget>(includeInactive: true)!;
        var aside = new Vector3(middle.garagePlacementOffset.X - middle.LocalPosition.X, middle.garagePlacementOffset.Y, 0);
        playerVehicle = chosen.Copy(GameObject, spawnPoint.Position + aside);
        playerVehicle.Rotation = spawnPoint.Rotation;
        Scene.TakeIn(playerVehicle);
        playerVehicle.Need<VehicleGarageSettings>().MakeIndestructible();
        playerVehicle.Need<Rigidbody2D>().Freeze = Freeze2D.X;
        playerVehicle.IsActive = true;
        Wardrobe.Dress(playerVehicle);
    }

    IEnumerator<Wait> DriveOffCoroutine(DifficultyButtonBehaviour chosen)
    {
        rightBouncer.IsActive = false;
        foreach (DifficultyButtonBehaviour other in myDifficultyButtons)
        {
            if (other != chosen) other.Disappear();
            yield return Wait.Seconds(RollPause);
        }
        yield return Wait.Seconds(UnrollDelay);
        chosen.ZoomOff();
        Sound.Play(driveoffSound);
        yield return Wait.Seconds(StartDelay);
        playerVehicle.Need<Rigidbody2D>().Freeze = Freeze2D.None;
        playerVehicle.Need<VehicleEngine>().EnableGas();
    }

    void Leave() => Scene.PressButton();
}
