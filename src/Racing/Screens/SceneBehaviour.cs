using Mox.Kaprio.App;

namespace Pao.Racing;

/// <summary>
/// The root of a screen: splash, garage, race and so on. Each is a template, copied and switched on when its turn comes:
/// <code>
/// shown       the camera goes there, the sound comes in, a timed screen counts down
/// leaving     the shutter closes, the sound goes out, buttons rest
/// gone        1.11 s later the copy of <see cref="nextScene"/> wakes, and this one is destroyed
/// </code>
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class SceneBehaviour : Component
{
    /// <summary>The time until the shutter is quite shut.</summary>
    const float ShutterTime = 1.11f;

    const float QuitTime = 1.5f, IndicatorDelay = 0.7f, IndicatorStays = 2, VolumeStep = 0.1f, Moment = 0.05f;

    /// <summary>Plays "CameraShutterBlink" (shut and open again) and "CameraShutterAppear" (shut).</summary>
    public required Animator shutter;

    public required GameObject loadingIndicator;
    public required CameraController mainCamera;
    public bool isStaticCamera = true;
    public Vector3 cameraPosition = new(0, 0, -10);

    /// <summary>How much of the world is in view, from top to bottom.</summary>
    public float viewHeight = Screen.Height / Screen.UnitsPerWorldUnit;

    /// <summary>Leaves by itself after some seconds.</summary>
    public bool isTimedScene;

    public float sceneDuration;

    /// <summary>A template. After a screen without one the game is over.</summary>
    public GameObject? nextScene;

    public bool useLoadingIndicator, loadPlayerPrefs, savePlayerPrefsAtEnd;

    /// <summary>Of its pictures: it isn't shown before.</summary>
    public Task painting = Task.CompletedTask;

    /// <summary>Rest as soon as the screen leaves.</summary>
    public List<TouchEvents> myUIButtons = [];

    /// <summary>From the moment it starts to leave.</summary>
    public bool isHidden;

    Routine? fading;

    public void SetNextScene(GameObject newScene) => nextScene = newScene;

    /// <summary>Tells all parts of a thing that this is their screen. Copies of it know it too.</summary>
    public void TakeIn(GameObject thing)
    {
        foreach (ScreenPart part in thing.GetAllInChildren<ScreenPart>(includeInactive: true)) part.screen = this;
    }

    public void SetMusic(Clip? newMusic, float volume)
    {
        AudioSource music = Need<AudioSource>();
        music.Volume = newMusic == null ? 0 : volume;
        if (newMusic == null) return;
        music.Clip = newMusic;
        music.Play();
    }

    public void PressButton()
    {
        if (!isHidden) StartSceneTransition();
    }

    public void StartSceneTransition(GameObject newScene)
    {
        if (isHidden) return;
        SetNextScene(newScene);
        StartSceneTransition();
    }

    public void StartSceneTransition()
    {
        if (nextScene == null)
        {
            Log.Info("SCENE: Scenes loop ended.");
            ExitScene();
            return;
        }
        DisablePlayerInput();
        Close("CameraShutterBlink");
        CallLater(nameof(ShowNextScene), ShutterTime);
        if (useLoadingIndicator) CallLater(nameof(ShowLoadingIndicator), IndicatorDelay);
    }

    public void DisablePlayerInput()
    {
        foreach (TouchEvents button in myUIButtons) button.Enabled = false;
    }

    /// <summary>Saves, and goes to where the game was opened.</summary>
    public void ExitScene()
    {
        LeaveGame();
        CallLater(nameof(Quit), QuitTime);
    }

    protected override void Awake()
    {
        AppFlowManager.OnLoadingTransitionStart += FollowWayHome;
        if (!loadPlayerPrefs) return;
        PersistentStatsController.LoadPlayerStats();
        VersionChangesController.UpdateSaveDataForVersionChanges();
    }

    protected override void Start() => ShowScene();

    protected override void OnDestroy() => AppFlowManager.OnLoadingTransitionStart -= FollowWayHome;

    /// <summary>Somebody closed the window.</summary>
    protected override void OnApplicationQuit() => PersistentStatsController.SavePlayerStats();

    void ShowScene()
    {
        Log.Info("SCENE: Opening scene " + GameObject.Name);
        if (GeneralSettings.disableExtras) SetMusic(null, 0);
        isHidden = false;
        fading = StartRoutine(AudioFadeIn());
        mainCamera.isStaticCamera = isStaticCamera;
        mainCamera.Need<Camera>().OrthographicSize = viewHeight / 2;
        mainCamera.SetPosition(cameraPosition.X, cameraPosition.Y, cameraPosition.Z);
        if (loadingIndicator.IsActive) loadingIndicator.Need<Animator>().Trigger("Disappear");
        CallLater(nameof(HideLoadingIndicator), IndicatorStays);
        if (isTimedScene) CallLater(nameof(PressButton), sceneDuration);
    }

    void ShowNextScene()
    {
        bool isPainted = nextScene == null || nextScene.Need<SceneBehaviour>().painting.IsCompleted;
        shutter.Speed = isPainted ? 1 : 0;
        if (!isPainted)
        {
            // The first time a child comes here. The shutter stays shut a moment longer.
            Graphics.HurryPainting();
            ShowLoadingIndicator();
            CallLater(nameof(ShowNextScene), Moment);
            return;
        }
        if (savePlayerPrefsAtEnd) PersistentStatsController.SavePlayerStats();
        if (nextScene != null) nextScene.Copy().IsActive = true;
        GameObject.Destroy();
    }

    void ShowLoadingIndicator() => loadingIndicator.IsActive = true;

    void HideLoadingIndicator() => loadingIndicator.IsActive = false;

    /// <summary>The child goes home by the button or key that all games share: nothing earned may be lost.</summary>
    void FollowWayHome(AppFlowState? from, AppFlowState to)
    {
        if (!isHidden) LeaveGame();
        else PersistentStatsController.SavePlayerStats();
    }

    void LeaveGame()
    {
        Close("CameraShutterAppear");
        PersistentStatsController.SavePlayerStats();
    }

    void Close(string how)
    {
        Log.Info("SCENE: Closing scene " + GameObject.Name);
        isHidden = true;
        shutter.Play(how);
        // A child may leave before all is to be heard.
        StopRoutine(fading);
        fading = StartRoutine(AudioFadeOut());
    }

    void Quit()
    {
        PersistentStatsController.SavePlayerStats();
        Log.Info("Tokkeli Kurvasti: QUIT!");
        if (AppFlowManager.Instance is not { CanGoBack: true } flow) World.Current.RequestQuit();
        else if (!flow.IsLoading) flow.Back();
    }

    IEnumerator<Wait> AudioFadeIn()
    {
        while (Sound.Volume < 1)
        {
            yield return Wait.Seconds(VolumeStep);
            Sound.Volume += VolumeStep;
        }
    }

    IEnumerator<Wait> AudioFadeOut()
    {
        while (Sound.Volume > 0)
        {
            yield return Wait.Seconds(VolumeStep);
            Sound.Volume -= VolumeStep;
        }
    }
}
