namespace Pao.Racing;

/// <summary>Leads to another screen once its answer has been seen.</summary>
[Requires(typeof(AudioSource))]
public class ScreenButton : Component
{
    const float TimeToAnswer = 2;

    /// <summary>A template.</summary>
    public required GameObject targetScene;

    public required GameObject pressEffectPrefab;
    public required Clip pressAudio;

    bool isPressed;

    SceneBehaviour Scene => field ??= GameObject.GetInParents<SceneBehaviour>()!;

    public void PressButton()
    {
        if (isPressed || Scene.isHidden) return;
        isPressed = true;
        Need<AudioSource>().PlayOneShot(pressAudio);
        Scene.DisablePlayerInput();
        GameObject.PunchScale(0.25f, 0.8f);
        pressEffectPrefab.ShowEffect(Position, GameObject);
        CallLater(nameof(Leave), TimeToAnswer);
    }

    protected virtual void Leave() => Scene.StartSceneTransition(targetScene);
}
