namespace Pao.Shell.Games;

/// <summary>Bites off a piece each second. When all is eaten it sits on the plate, round and content.</summary>
sealed class PieMouse : Component
{
    public required FillingClock clock;
    public required GameObject eating, full;
    public required Clip squeak;

    float seen;

    public void Tap()
    {
        Sound.Play(squeak);
        (full.IsActive ? full : eating).PunchScale(new Vector3(0.3f), 0.6f);
    }

    protected override void Update()
    {
        if (clock.CurrentGameTime == seen) return;
        seen = clock.CurrentGameTime;
        bool isFull = seen < 0;
        if (isFull != full.IsActive) (isFull ? full : eating).ScaleFrom(0.3f, 0.6f, Ease.OutElastic);
        (full.IsActive, eating.IsActive) = (isFull, !isFull);
        if (!isFull) eating.PunchRotation(-12, 0.4f);
    }
}
