namespace Pao.Rooms.Hall;

/// <summary>A phone at which another animal answers each time.</summary>
[Requires(typeof(Animator))]
public sealed class PhoneController : Component
{
    /// <summary>What the animator can play, and what it sounds like, in the same order.</summary>
    public required List<string> triggerNames;
    public required List<AudioSource> animalSounds;

    AudioSource currSound = null!;
    int triggerNum;
    bool isAnimating;

    Animator Animator => field ??= Need<Animator>();

    public void OnPhoneTapped()
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(triggerNames[triggerNum]);
        currSound = animalSounds[triggerNum];
        currSound.Play();
        triggerNum = (triggerNum + 1) % triggerNames.Count;
    }

    /// <summary>Each animation calls it at its end.</summary>
    public void ResetPhone() => isAnimating = false;

    protected override void Awake() => currSound = animalSounds[0];

    protected override void OnDisable()
    {
        isAnimating = false;
        currSound.Stop();
    }
}
