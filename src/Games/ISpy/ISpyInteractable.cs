namespace Pao.Games.ISpy;

/// <summary>
/// Somebody or something in the picture that answers taps. With two sounds it is switched on and off, and may go on sounding meanwhile;
/// with one it does the same each time.
/// </summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class ISpyInteractable : Component
{
    /// <summary>One for each step. Without any it is silent.</summary>
    public Clip[] interactableAudio = [];

    /// <summary>Its steps can be seen, and not only heard.</summary>
    public bool hasAnimation = true;

    /// <summary>It happens only once in each visit.</summary>
    public bool notRepeatable;

    bool animationFinished = true;

    AudioSource Audio => field ??= Need<AudioSource>();

    public int index { get; private set; }

    bool hasAudio => interactableAudio.Length > 0;

    public bool IsFree => index == 0 && animationFinished;

    public void PlayInteraction()
    {
        Audio.Stop();
        if (hasAudio) Audio.PlayOneShot(interactableAudio[index]);
        if (hasAnimation) Need<Animator>().Play(index == 0 ? "0" : "1", 0.1f);
        animationFinished = !hasAnimation;
        if (index == 0)
        {
            if (hasAudio) CallLater(nameof(PlayLoopable), interactableAudio[0].Length);
            if (notRepeatable) Need<TouchArea>().Enabled = false;
        }
        index = index + 1 < interactableAudio.Length ? index + 1 : 0;
    }

    /// <summary>Something of its own accord, when nobody has touched it.</summary>
    public void PlayRandom()
    {
        animationFinished = false;
        Need<Animator>().Play("Random", 0.1f);
    }

    /// <summary>It sounds for as long as it is on.</summary>
    public void PlayLoopable()
    {
        if (index == 1 && Audio.Clip is not null) Audio.Play();
    }

    public void AnimationFinished() => animationFinished = true;

    /// <summary>Back as it was, without a sound. The next visit finds it touchable again.</summary>
    public void ResetInteractable()
    {
        Audio.Mute = true;
        if (index == 1) PlayInteraction();
        index = 0;
        Need<TouchArea>().Enabled = false;
    }

    protected override void OnEnable()
    {
        Need<TouchArea>().Enabled = true;
        Audio.Mute = false;
        animationFinished = true;
    }
}

/// <summary>Now and then somebody who is free does something by themselves.</summary>
public sealed class ISpyRandomEvents : Component
{
    const float Pause = 18, TryAgain = 15;

    ISpyInteractable[] random_eventObject = [];
    float timer;

    protected override void Start() => random_eventObject = [.. GameObject.GetAllInChildren<ISpyInteractable>()];

    protected override void Update()
    {
        timer += Time.Delta;
        if (timer > Pause) RandomEvent();
    }

    void RandomEvent()
    {
        ISpyInteractable chosen = Chance.Pick(random_eventObject);
        timer = chosen.IsFree ? 0 : TryAgain;
        if (chosen.IsFree) chosen.PlayRandom();
    }
}
