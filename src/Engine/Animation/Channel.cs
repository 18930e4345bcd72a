namespace Pao.Engine;

/// <summary>Something that an animation can change. Equal ones change the same thing.</summary>
abstract record Channel
{
    /// <summary>Null when the piece lacks what the channel changes.</summary>
    public abstract Slot? Bind(GameObject piece, int layers);
}

abstract record Channel<T> : Channel
{
    /// <summary>It jumps from key to key.</summary>
    public virtual bool IsStepped => false;

    public abstract T Blend(T from, T to, float share);

    /// <summary>The same as the first, but as near to the second as it can be said: a full turn is no turn.</summary>
    public virtual T Near(T from, T to) => from;
}

/// <summary>One axis of a position, rotation or scale, as a change to how the piece was drawn.</summary>
sealed record PlaceChannel(PlacePart Part, Axis Axis) : Channel<float>
{
    static readonly PlaceChannel[] all =
        [.. from part in Enum.GetValues<PlacePart>() from axis in (Axis[])[Axis.X, Axis.Y, Axis.Z] select new PlaceChannel(part, axis)];

    public static PlaceChannel Of(PlacePart part, Axis axis) => Array.Find(all, channel => channel.Part == part && channel.Axis == axis)
        ?? throw new ArgumentException($"An animation changes one axis at a time, not {axis}.");

    public override float Blend(float from, float to, float share) => from + (to - from) * share;

    public override float Near(float from, float to) =>
        Part == PlacePart.Rotation ? to + MathF.IEEERemainder(from - to, 360) : from;

    public override Slot Bind(GameObject piece, int layers)
    {
        PosePart pose = Pose.Of(piece)[Part];
        return new Slot<float>(this, layers,
            () => Axis switch { Axis.X => pose.Change.X, Axis.Y => pose.Change.Y, _ => pose.Change.Z },
            value => pose.Change = pose.Change.With(Axis, new Vector3(value)),
            Part == PlacePart.Scale ? 1 : 0);
    }
}

sealed record ActiveChannel : Channel<bool>
{
    public static readonly ActiveChannel Instance = new();

    public override bool IsStepped => true;

    public override bool Blend(bool from, bool to, float share) => share > 0 ? to : from;

    public override Slot Bind(GameObject piece, int layers) =>
        new Slot<bool>(this, layers, () => piece.IsActive, value => piece.IsActive = value);
}

sealed record ColorChannel : Channel<Color>
{
    public static readonly ColorChannel Instance = new();

    public override Color Blend(Color from, Color to, float share) => Color.Lerp(from, to, share);

    public override Slot? Bind(GameObject piece, int layers) => piece.Get<IColored>() is { } colored
        ? new Slot<Color>(this, layers, () => colored.Color, value => colored.Color = value)
        : null;
}

sealed record AlphaChannel : Channel<float>
{
    public static readonly AlphaChannel Instance = new();

    public override float Blend(float from, float to, float share) => from + (to - from) * share;

    public override Slot? Bind(GameObject piece, int layers) => piece.Get<IColored>() is { } colored
        ? new Slot<float>(this, layers, () => colored.Color.A / 255f, value =>
            colored.Color = colored.Color with { A = (byte)(value * 255) })
        : null;
}

sealed record SpriteChannel : Channel<Sprite?>
{
    public static readonly SpriteChannel Instance = new();

    public override bool IsStepped => true;

    public override Sprite? Blend(Sprite? from, Sprite? to, float share) => share > 0 ? to : from;

    public override Slot? Bind(GameObject piece, int layers) => piece.Get<IPictured>() is { } pictured
        ? new Slot<Sprite?>(this, layers, () => pictured.Sprite, value => pictured.Sprite = value)
        : null;
}
