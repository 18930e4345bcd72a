namespace Pao.Goos;

/// <summary>His eyes blink and wonder by themselves, until he is told to look as he always does.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class GrumloEyeScript : Component
{
    public const string Blinking = "GrumloBlink", Angry = "grumlo_angry";

    const float Beat = 0.5f, Lazy = 0.93f;

    public required GameObject defaultEyes, angryEyes;

    bool isActive = true;

    AnimationPlayer Moves => field ??= Need<AnimationPlayer>();

    public void Blink()
    {
        if (isActive && !Moves.IsPlaying) Moves.Play(Blinking);
    }

    public void GetAngry() => Moves.Play(Angry);

    public void LockDefaultEyes()
    {
        isActive = false;
        Moves.Stop();
        (angryEyes.IsActive, defaultEyes.IsActive) = (false, true);
    }

    protected override void Start() => CallRepeatedly(nameof(LookAbout), Beat, Beat);

    void LookAbout()
    {
        if (isActive && !Moves.IsPlaying && Chance.Float() > Lazy && idleAnimations.Length > 0) Moves.Play(Chance.Pick(idleAnimations));
    }

    // No scene sets this.
    public string[] idleAnimations = [Blinking, Blinking, Blinking, "squint", "marvel"];
}

/// <summary>Whoever sits on him can make him growl.</summary>
public sealed class GrumloRelayScript : Component
{
    public required GrumloScript grumloScript;

    public void Growl() => grumloScript.Growl();
}
