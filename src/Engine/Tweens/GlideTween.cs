namespace Pao.Engine;

enum Glide { To, By, Times, From }

/// <summary>Goes from one value to another.</summary>
sealed class GlideTween : PlaceTween
{
    readonly Glide way;
    readonly Vector3 value;
    Vector3 from, to;

    public GlideTween(EngineObject owner, PlaceProperty property, Axis axes, Glide way, Vector3 value, float seconds, Ease? ease)
        : base(owner, property, axes, seconds, ease)
    {
        (this.way, this.value) = (way, value);
        if (way != Glide.From) return;
        // It jumps to its start at once, also when it is delayed, and returns to where the object belongs.
        to = FindPrevious()?.Rest ?? Current;
        from = value;
        Write(value);
    }

    public override Vector3 Rest => TurnsBack ? from : to;

    private protected override float Distance => (to - from).Length();

    private protected override void Begin()
    {
        if (way == Glide.From) return;
        from = Current;
        // A wobble that is cut short must not shift the goal.
        Vector3 basis = Previous is WobbleTween ? Previous.Rest : from;
        to = way switch { Glide.By => basis + value, Glide.Times => basis * value, _ => value };
        if (way == Glide.To && Property.Part == PlacePart.Rotation) from = to - ShortestTurn(to - from);
    }

    private protected override void Apply(float share) => Write(share == 1 ? to : from + (to - from) * share);

    private protected override bool IsRepeatOf(Tween other) =>
        base.IsRepeatOf(other) && other is GlideTween glide && glide.way == way && glide.value == value;

    static Vector3 ShortestTurn(Vector3 turn) =>
        new(MathF.IEEERemainder(turn.X, 360), MathF.IEEERemainder(turn.Y, 360), MathF.IEEERemainder(turn.Z, 360));
}
