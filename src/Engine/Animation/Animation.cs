namespace Pao.Engine;

/// <summary>
/// A movement of an object and its pieces, written as keys over time:
/// <code>
/// static readonly Animation Throw = new Animation("throw")
///     .Rotate("arm", (0, 0), (0.3f, 70, Ease.OutBack), (0.5f, -20), (0.9f, 0))
///     .Move("", (0, 0, 0), (0.3f, 0, -0.2f), (0.5f, 0, 0))
///     .Show("ball", (0, true), (0.5f, false))
///     .At(0.5f, nameof(Thrower.LetGo));
/// </code>
/// Pieces are named, or given by a path like "arm/hand"; "" is the object itself. Places, angles and sizes are changes to how the
/// piece was drawn. An animation touches only what it names.
/// </summary>
public sealed class Animation(string name)
{
    readonly List<Track> tracks = [];
    readonly List<AnimationEvent> events = [];
    float? length;
    float lastKey;

    public string Name => name;

    /// <summary>In seconds: up to the last key or event, unless <see cref="Lasts"/> says otherwise.</summary>
    public float Length => length ?? lastKey;

    public bool IsLooping { get; private set; }

    internal IReadOnlyList<Track> Tracks => tracks;

    internal IReadOnlyList<AnimationEvent> Events => events;

    public Animation Loop()
    {
        IsLooping = true;
        return this;
    }

    public Animation Lasts(float seconds)
    {
        length = seconds;
        return this;
    }

    /// <summary>Shifts the piece.</summary>
    public Animation Move(string piece, params MoveKey[] keys) =>
        Move(piece, Axis.X, Array.ConvertAll(keys, key => new Key<float>(key.Time, key.X, key.Ease)))
            .Move(piece, Axis.Y, Array.ConvertAll(keys, key => new Key<float>(key.Time, key.Y, key.Ease)));

    public Animation Move(string piece, Axis axis, params Key<float>[] keys) => Add(piece, PlaceChannel.Of(PlacePart.Position, axis), keys);

    /// <summary>Turns the piece around its pivot, in degrees.</summary>
    public Animation Rotate(string piece, params Key<float>[] keys) => Rotate(piece, Axis.Z, keys);

    public Animation Rotate(string piece, Axis axis, params Key<float>[] keys) =>
        Add(piece, PlaceChannel.Of(PlacePart.Rotation, axis), keys);

    /// <summary>1 is the size it was drawn in.</summary>
    public Animation Scale(string piece, params Key<float>[] keys) => Scale(piece, Axis.X, keys).Scale(piece, Axis.Y, keys);

    public Animation Scale(string piece, Axis axis, params Key<float>[] keys) => Add(piece, PlaceChannel.Of(PlacePart.Scale, axis), keys);

    /// <summary>Switches the piece on and off.</summary>
    public Animation Show(string piece, params Key<bool>[] keys) => Add(piece, ActiveChannel.Instance, keys);

    /// <summary>Shows one of two pieces: the first, from the first time on the other in its place, and so on by turns.</summary>
    public Animation Swap(string piece, string other, params float[] times) =>
        Show(piece, Turns(true, times)).Show(other, Turns(false, times));

    public Animation Tint(string piece, params Key<Color>[] keys) => Add(piece, ColorChannel.Instance, keys);

    /// <summary>From 0, unseen, to 1.</summary>
    public Animation Fade(string piece, params Key<float>[] keys) => Add(piece, AlphaChannel.Instance, keys);

    public Animation Swap(string piece, params Key<Sprite?>[] keys) => Add(piece, SpriteChannel.Instance, keys);

    /// <summary>A field or property of a component: <c>.Set&lt;Lamp&gt;("bulb", nameof(Lamp.Glow), (0, 0), (0.5f, 1))</c></summary>
    public Animation Set<TComponent>(string piece, string member, params Key<float>[] keys) where TComponent : Component =>
        Add(piece, new MemberChannel<TComponent, float>(member, MathHelper.Lerp), keys);

    public Animation Set<TComponent>(string piece, string member, params Key<bool>[] keys) where TComponent : Component =>
        Add(piece, new MemberChannel<TComponent, bool>(member, null), keys);

    /// <summary>Calls a method of the animated object by name. However slow a frame is, none is left out.</summary>
    public Animation At(float time, string method, object? argument = null)
    {
        events.Add(new AnimationEvent(time, method, argument));
        events.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        lastKey = Math.Max(lastKey, time);
        return this;
    }

    public override string ToString() => name;

    static Key<bool>[] Turns(bool isFirst, float[] times) =>
        [(0, isFirst), .. times.Select((time, i) => new Key<bool>(time, isFirst == (i % 2 == 1)))];

    Animation Add<T>(string piece, Channel<T> channel, Key<T>[] keys)
    {
        if (keys.Length == 0) throw new ArgumentException($"Animation '{name}' has no keys for '{piece}'.");
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].Time < keys[i - 1].Time)
                throw new ArgumentException($"Animation '{name}': the keys of '{piece}' are not in the order of their times.");
        // What moves again later goes on where it was.
        int earlier = tracks.FindIndex(track => track.Piece == piece && track.Channel == channel && ((Track<T>)track).End <= keys[0].Time);
        if (earlier < 0) tracks.Add(new Track<T>(piece, channel, keys));
        else tracks[earlier] = ((Track<T>)tracks[earlier]).Then(keys);
        lastKey = Math.Max(lastKey, keys[^1].Time);
        return this;
    }
}

/// <summary>A call at a time of an animation.</summary>
readonly record struct AnimationEvent(float Time, string Method, object? Argument);
