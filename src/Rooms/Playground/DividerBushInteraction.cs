namespace Pao.Rooms.Playground;

/// <summary>Plays one animation after the other, called "0", "1" and so on, each to its end.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource)), Requires(typeof(TouchButton))]
public sealed class DividerBushInteraction : Component
{
    public required Animation[] animations;

    int index;

    public void PlayAnimation()
    {
        Need<Animator>().Play($"{index}");
        StartRoutine(Lock(animations[index].Length + 0.1f));
        index = (index + 1) % animations.Length;
    }

    /// <summary>Called by the animations.</summary>
    public void PlayAudio(Clip? audio) => Need<AudioSource>().PlayOneShot(audio);

    protected override void OnEnable() => Need<TouchButton>().Interactable = true;

    protected override void OnDisable()
    {
        StopAllRoutines();
        index = 0;
    }

    IEnumerator<Wait> Lock(float seconds)
    {
        TouchButton button = Need<TouchButton>();
        button.Interactable = false;
        yield return Wait.Seconds(seconds);
        button.Interactable = true;
    }
}
