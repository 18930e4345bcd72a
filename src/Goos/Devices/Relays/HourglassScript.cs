namespace Pao.Goos;

/// <summary>A step turns it over. Its targets are on while the sand runs.</summary>
public sealed class HourglassScript : Component
{
    const float TurnTime = 0.5f;

    public required TimerScript timer;

    /// <summary>The sand above and below; each stands on its own end of the glass.</summary>
    public required GameObject glass, above, below;

    public required Clip turnSound, tick;

    public bool IsRunning { get; private set; }

    public void Activate()
    {
        if (!IsRunning) StartRoutine(Run());
    }

    /// <summary>The sand runs on.</summary>
    public void Deactivate()
    {
    }

    protected override void Start() => Fill(0);

    IEnumerator<Wait> Run()
    {
        IsRunning = true;
        Sound.Play(turnSound);
        timer.Activate();
        glass.RotateTo(180, TurnTime, Ease.OutBack);
        yield return Wait.Seconds(TurnTime);
        glass.RotateTo(0, 0); // it looks the same from both ends
        for (float rest = sandTime - TurnTime, wait = 0; rest > 0; rest -= Time.Delta, wait -= Time.Delta)
        {
            if (wait <= 0)
            {
                Sound.Play(tick);
                wait = 1;
            }
            Fill(rest / (sandTime - TurnTime));
            yield return Wait.Frame;
        }
        Fill(0);
        IsRunning = false;
    }

    void Fill(float share) =>
        (above.LocalScale, below.LocalScale) = (new Vector3(1, share, 1), new Vector3(1, 1 - share, 1));

    // No scene sets this.
    public float sandTime = 9;
}
