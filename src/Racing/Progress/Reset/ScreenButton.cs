namespace Pao.Racing;

/// <summary>Leads to another screen once its answer has been seen.</summary>
[Requires(typeof(AudioSource))]
public class ScreenButton : Component
{
    const float TimeToAnswer = 2;

    /// <summary>A template.</summary>
    public required GameObject targetScene;

    public GameObject? pressEffectPrefab;
    public Clip? pressAudio;

    SceneBehaviour myScene = null!;
    bool isPressed;

    public void PressButton()
    {
        if (isPressed || myScene.isHidden) return;
        isPressed = true;
        Need<AudioSource>().PlayOneShot(pressAudio);
        myScene.DisablePlayerInput();
        GameObject.PunchScale(0.25f, 0.8f);
        pressEffectPrefab.ShowEffect(Position, GameObject);
        CallLater(nameof(Leave), TimeToAnswer);
    }

    protected virtual void Leave() => myScene.StartSceneTransition(targetScene);

    protected override void Awake() => myScene = GameObject.GetInParents<SceneBehaviour>()!;
}
