namespace Pao.Engine;

/// <summary>Swings around a value and comes to rest on it, however often it is started anew.</summary>
sealed class WobbleTween(
    EngineObject owner, PlaceProperty property, Axis axes, Vector3 amount, float seconds, Func<float, float, Vector3> wave)
    : PlaceTween(owner, property, axes, seconds, Engine.Ease.Linear)
{
    /// <summary>A knock that dies away. By the share of the time and the seconds.</summary>
    public static readonly Func<float, float, Vector3> Punch =
        (share, _) => new Vector3(float.Exp2(-10 * share) * MathF.Sin(share * MathF.Tau / 0.3f));

    /// <summary>A tremble, different in each axis.</summary>
    public static readonly Func<float, float, Vector3> Shake = (share, seconds) =>
        (1 - share) * new Vector3(MathF.Sin(seconds * 83), MathF.Sin(seconds * 71 + 2), MathF.Sin(seconds * 77));

    readonly float seconds = seconds;
    Vector3 rest, gap;

    public override Vector3 Rest => rest;

    /// <summary>Puts the size back: else a thing that is grabbed while it giggles would stay a little too large.</summary>
    public override void Stop()
    {
        if (HasBegun && !IsOver && !Target.IsDestroyed && IsInCharge) Write(rest);
        base.Stop();
    }

    private protected override float Distance => amount.Length();

    private protected override void Begin()
    {
        rest = Previous?.Rest ?? Current;
        gap = Current - rest;
    }

    private protected override void Apply(float share) =>
        Write(share == 1 ? rest : rest + gap * float.Exp2(-10 * share) + amount * wave(share, share * seconds));

    private protected override bool IsRepeatOf(Tween other) => false;
}
