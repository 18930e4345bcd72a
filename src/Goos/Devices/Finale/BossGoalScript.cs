namespace Pao.Goos;

/// <summary>In a finale's bath: has a fanfare of its own ready for when all lie in it.</summary>
public sealed class BossGoalScript : Component
{
    public GoalScript goal = null!;
    public ParticleSystem foam = null!;
    public Clip? fanfare;

    protected override void Update()
    {
        if (!goal.IsFinished) return;
        Sound.Play(fanfare);
        foam.Emit(40);
        Enabled = false;
    }
}
