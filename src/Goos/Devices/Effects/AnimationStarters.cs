namespace Pao.Goos;

/// <summary>Now and then one of several moves.</summary>
public sealed class PlayRandomAnimation : Component
{
    public required AnimationPlayer[] animations;

    int frame;

    protected override void Update()
    {
        if (++frame % frameInterval != 0) return;
        AnimationPlayer chosen = Chance.Pick<AnimationPlayer>(animations);
        if (playRandomMainMenuIdleAnimation) chosen.Play(chosen.Name.ToLowerInvariant() + "_movement", fade: 0.3f);
        else if (!chosen.IsPlaying) chosen.Play();
    }

    // No scene sets these.

    /// <summary>In frames.</summary>
    public int frameInterval = 100;

    /// <summary>The one that is called after whoever makes it: "hill_movement". It glides over from what was before.</summary>
    public bool playRandomMainMenuIdleAnimation;
}

/// <summary>Passes its time with one thing after another, and begins with the same one whenever it comes back.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class PlayNextAnimation : Component
{
    const int FrameInterval = 100;

    public required string[] animationClips;
    public string openingAnimation = "";

    string next = "";
    int frame;

    protected override void OnEnable() => next = openingAnimation;

    protected override void Update()
    {
        var player = Need<AnimationPlayer>();
        if (++frame % FrameInterval != 0 || player.IsPlaying) return;
        player.Play(next);
        next = Chance.Pick<string>(animationClips);
    }
}
