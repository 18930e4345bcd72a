namespace Pao.Racing;

/// <summary>The vehicle waits with a running engine. Once a rug is chosen the others roll up, that one unrolls, and off it goes.</summary>
public sealed class DifficultyController : Component
{
    const float RollPause = 0.04f, UnrollDelay = 0.5f, StartDelay = 0.4f, LeaveDelay = 3;

    public List<DifficultyButtonBehaviour> myDifficultyButtons = [];
    public Wardrobe wardrobe = null!;
    public GameObject spawnPoint = null!;

    /// <summary>The template of the screen that comes before each race, and those of the races.</summary>
    public SceneBehaviour flagScene = null!;

    public GameObject[] raceScenes = [];
    public Clip? driveoffSound;

    GameObject vehicle = null!;
    bool isChosen;

    public void Choose(DifficultyButtonBehaviour chosen)
    {
        if (isChosen) return;
        isChosen = true;
        flagScene.nextScene = raceScenes[chosen.index];
        StartRoutine(DriveOff(chosen));
        CallLater(nameof(Leave), LeaveDelay);
    }

    protected override void Start()
    {
        GameObject template = wardrobe.vehicles[GeneralSettings.playerVehicleIndex];
        GeneralSettings.playerVehicle = template;
        vehicle = template.Copy(GameObject, spawnPoint.Position);
        vehicle.MakeIndestructible();
        vehicle.IsActive = true;
        Wardrobe.Dress(vehicle);
    }

    IEnumerator<Wait> DriveOff(DifficultyButtonBehaviour chosen)
    {
        foreach (DifficultyButtonBehaviour other in myDifficultyButtons)
        {
            if (other != chosen) other.Disappear();
            yield return Wait.Seconds(RollPause);
        }
        yield return Wait.Seconds(UnrollDelay);
        chosen.ZoomOff();
        Sound.Play(driveoffSound);
        yield return Wait.Seconds(StartDelay);
        vehicle.Need<Rigidbody2D>().Freeze = Freeze2D.None;
        vehicle.Need<VehicleEngine>().EnableGas();
    }

    void Leave() => GameObject.GetInParents<SceneBehaviour>()!.PressButton();
}
