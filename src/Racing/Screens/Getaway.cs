using Mox.Kaprio.App;

namespace Pao.Racing;

/// <summary>Lets everything tiptoe out of the kitchen as soon as somebody can see it.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class Getaway : Component
{
    public float duration;

    /// <summary>Says what has happened.</summary>
    public required AudioSource voice;

    protected override void Start() => StartRoutine(SneakOut());

    IEnumerator<Wait> SneakOut()
    {
        while (AppFlowManager.Instance is { IsLoading: true }) yield return Wait.Frame;
        Need<AnimationPlayer>().Play();
        voice.Play();
        yield return Wait.Seconds(duration);
        GameObject.GetInParents<SceneBehaviour>()!.PressButton();
    }
}
