namespace Pao.Goos;

/// <summary>The first goo that comes by sets something in motion, or so many signals at once.</summary>
public sealed class PlayAnimationOnEnter : Component
{
    public AnimationPlayer? animated;

    /// <summary>Moves instead, and growls.</summary>
    public GameObject? grumlo;

    public string animationName = "";
    public Clip? sound;
    public int requiredNumberOfActivations;

    int activationCount;

    public bool HasPlayed { get; private set; }

    public SceneEvent OnPlay { get; } = new();

    public void Activate()
    {
        activationCount++;
        if (activationCount == requiredNumberOfActivations) PlayAnimation();
    }

    public void Deactivate() => activationCount--;

    public void PlayAnimation()
    {
        if (HasPlayed) return;
        HasPlayed = true;
        if (animated != null) animated.Play(animationName);
        grumlo.Send(Messages.PlayMoveAnimation, animationName);
        Sound.Play(sound);
        OnPlay.Invoke();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (GooKind.IsName(other.GameObject.Name)) PlayAnimation();
    }
}

public static class DoormatBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle. To the riddle, whoever has been there has done "<paramref name="mark"/> crossed".</param>
        public PlayAnimationOnEnter Doormat(string mark, AnimationPlayer animated, string animation, string sound)
        {
            GameObject mat = level.Thing("doormat", mark);
            level.Area(mat);
            var script = mat.Add<PlayAnimationOnEnter>(p =>
                (p.animated, p.animationName, p.sound) = (animated, animation, level.Sound(sound)));
            level.Riddle.When(mark, null, (now, _) => now.Do(mark + " crossed"));
            level.Riddle.Sign(mark + " crossed", () => script.HasPlayed);
            return script;
        }
    }
}
