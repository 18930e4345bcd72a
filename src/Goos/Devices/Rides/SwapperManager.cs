namespace Pao.Goos;

/// <summary>Two seats, by which goos swap at once. While only one is taken, the other one beckons.</summary>
public class SwapperManager : Component
{
    const float Rest = 2, Beckoning = 1.4f;

    public Swapper[] swappers = [];
    public Clip? sound;

    /// <summary>They fall asleep after the first swap, so that nobody swaps back.</summary>
    public bool isOneUseOnly;

    bool recentlyTransported;

    public bool IsAsleep => isOneUseOnly && recentlyTransported;

    public void StartMovement()
    {
        if (recentlyTransported || swappers[0].target is not { } first || swappers[1].target is not { } second || first == second) return;
        recentlyTransported = true;
        if (isOneUseOnly) FallAsleep();
        else CallLater(nameof(Cooldown), Rest);
        Sound.Play(sound);
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.LoseTouch);
        Swap(first, second);
    }

    protected override void Start() => CallRepeatedly(nameof(Beckon), Beckoning, Beckoning);

    protected virtual void Swap(GameObject first, GameObject second) =>
        (first.Position, second.Position) = (swappers[1].Position, swappers[0].Position);

    void Beckon()
    {
        if (recentlyTransported) return;
        Swapper[] free = [.. swappers.Where(seat => seat.target is null)];
        if (free.Length == 1) free[0].look.PunchScale(0.12f, 0.7f);
    }

    void FallAsleep()
    {
        foreach (Swapper seat in swappers) seat.look.FadeTo(0.35f, Rest);
    }

    void Cooldown() => recentlyTransported = false;
}

/// <summary>Carries them round on a carousel.</summary>
public sealed class MechanicalSwapperManager : SwapperManager
{
    /// <summary>Physics steps that it needs for half a turn.</summary>
    const int Steps = 45;

    /// <summary>Turns with the goos.</summary>
    public required GameObject caruselPivot;

    protected override void Swap(GameObject first, GameObject second) => StartRoutine(Turn(first, second));

    IEnumerator<Wait> Turn(GameObject first, GameObject second)
    {
        Vector2 middle = ((swappers[0].Position + swappers[1].Position) / 2).ToVector2();
        Vector2 arm = swappers[0].Position.ToVector2() - middle;
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.DisableTouch);
        for (int step = 1; step <= Steps; step++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * step / Steps);
            Vector2 turned = new(arm.X * cos - arm.Y * sin, arm.X * sin + arm.Y * cos);
            (first.Position, second.Position) = (new Vector3(middle + turned, 0), new Vector3(middle - turned, 0));
            caruselPivot.LocalAngle += 180f / Steps;
            foreach (Swapper seat in swappers) seat.look.LocalAngle -= 180f / Steps;
            yield return Wait.FixedStep;
        }
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.EnableTouch);
    }
}
