namespace Pao.Goos;

/// <summary>Blows goos away, round after round, and draws breath between. That is when to pass.</summary>
public sealed class BlowerScript : Component
{
    public required GameObject wind, calm, blowing;
    public required ParticleSystem breath;
    public required Clip puff;
    public required TimerScript timer;

    bool hasStopped;

    public void Activate()
    {
        if (hasStopped) return;
        Blow(true);
        Sound.Play(puff);
        breath.Emit(26);
    }

    public void Deactivate()
    {
        if (!hasStopped) Blow(false);
    }

    /// <summary>For good.</summary>
    public void Stop()
    {
        hasStopped = true;
        timer.Deactivate();
        Blow(false);
    }

    protected override void Awake() => wind.IsActive = false;

    void Blow(bool isBlowing) => (wind.IsActive, blowing.IsActive, calm.IsActive) = (isBlowing, isBlowing, !isBlowing);
}
