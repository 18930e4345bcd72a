using Mox.Kaprio.App;

namespace Mox.PAO;

/// <summary>Counts the launches, plays the intro, and opens the hub when it has ended.</summary>
public sealed class PAOAppIntro : DebuggableKompo
{
    const float PauseBeforeHub = 0.5f, PauseWhileBusy = 0.1f;

    public required GameObject introAnimation;

    static bool wasAskedToLeave;

    bool loadNextCalled, introEnded;

    public override bool DebugThisClass => false;

    public void EndIntro()
    {
        if (introEnded) return;
        introEnded = true;
        TriggerNextStep();
        Preferences.SetInt("MenuScrollPlayed", 0);
    }

    /// <summary>Whether the back key was pressed during the intro. The asker has to answer it.</summary>
    public static bool TakeBack()
    {
        bool asked = wasAskedToLeave;
        wasAskedToLeave = false;
        return asked;
    }

    protected override void Awake()
    {
        Preferences.SetInt("LAUNCH_TIMES", Preferences.GetInt("LAUNCH_TIMES") + 1);
        Preferences.SetString("LAST_VERSION", AppConfig.Instance.VersionString);
        Preferences.Flush();
        Log("Language: " + AppConfig.Instance.Language);
    }

    protected override void Start()
    {
        introAnimation.IsActive = true;
        StartRoutine(PrepareHub());
    }

    /// <summary>The way out is in the hub, and a small child finds that key too.</summary>
    protected override void Update()
    {
        if (AppFlowManager.Instance is { IsLoading: false } && Input.TakeBack()) wasAskedToLeave = true;
    }

    /// <summary>Opening the intro waits for all pictures on their way to the graphics card: those of the hub must come later.</summary>
    IEnumerator<Wait> PrepareHub()
    {
        while (AppFlowManager.Instance is { IsLoading: true }) yield return Wait.Frame;
        foreach (string scene in PAOAppFlowUtils.HubScenes(AppConfig.Instance)) World.Scenes.Prepare(scene);
    }

    /// <summary>The app flow lives in the first kept scene, which is missing when the intro was started on its own.</summary>
    void TriggerNextStep()
    {
        if (AppConfig.Instance.KeptScenes is [var boot, ..] && !SceneUtility.IsSceneActive(boot))
            World.Scenes.Load(boot.Path, additive: true);
        Log("TriggerNextStep");
        CallLater(nameof(LoadNextScene), PauseBeforeHub);
    }

    void LoadNextScene()
    {
        if (loadNextCalled) return;
        if (AppFlowManager.Instance is not { IsLoading: false } flow)
        {
            // A request would be refused now, and the child would stay here for good.
            CallLater(nameof(LoadNextScene), PauseWhileBusy);
            return;
        }
        PAOAppFlowUtils.LoadZuzerovavev([GameObject.Scene.Path]);
        flow.ResetStack();
        loadNextCalled = true;
    }
}
