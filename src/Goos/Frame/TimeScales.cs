namespace Pao.Goos;

/// <summary>How fast the game's clock goes: 1 is as usual, 0 stands still. It is as usual again when this goes.</summary>
public sealed class SetTimeScale : Component
{
    public void SetScale(float scale) => Time.Scale = scale;

    protected override void OnDestroy() => SetScale(1);
}

/// <summary>The clock goes at another pace as soon as somebody comes here.</summary>
public sealed class SetTimeScaleOnTriggerEnter : Component
{
    public float timeScale = 1;
    public string visitorTag = "MenuButton";

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != visitorTag) return;
        Log.Info($"timeScale {timeScale}");
        Time.Scale = timeScale;
    }
}

/// <summary>Stops many animations at once, and lets them go on.</summary>
public sealed class SetAnimatorEnabled : Component
{
    public AnimationPlayer[] animators = [];

    public void SetAnimators(bool areOn)
    {
        foreach (AnimationPlayer animator in animators)
            if (animator != null) animator.Enabled = areOn;
    }
}
