namespace Pao.Goos;

/// <summary>A bank of fog that gives way to whoever comes, and creeps back.</summary>
public sealed class FogScript : Touchy
{
    const float Thin = 0.12f, Patience = 3.5f;

    public required Clip breath;

    protected override void Touch()
    {
        Sound.Play(breath);
        Look.FadeTo(Thin, 0.5f);
        Look.ScaleTo(LevelPlan.Scale.X * 1.15f, 0.6f);
        CancelCalls(nameof(CreepBack));
        CallLater(nameof(CreepBack), Patience);
    }

    void CreepBack()
    {
        Look.FadeTo(1, 1.5f);
        Look.ScaleTo(LevelPlan.Scale.X, 1.5f);
    }
}
