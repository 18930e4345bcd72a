namespace Pao.Engine;

/// <summary>A finger that follows a script in simulated time, for tests and tools. Places are <see cref="Screen"/> points.</summary>
/// <param name="playFrame">Plays one frame of a sixtieth of a second.</param>
public sealed class ScriptedFinger(Action playFrame, int number = 0)
{
    const int FramesPerSecond = 60;
    const float TapSeconds = 0.1f;

    static readonly Vector2 tapSlide = new(4, -3);

    static readonly float[] fractions = [0.5f, 0.35f, 0.65f, 0.2f, 0.8f, 0.05f, 0.95f];

    public Vector2 Position { get; private set; }

    public void Press(Vector2 at)
    {
        Position = at;
        Report(TouchPhase.Began);
    }

    /// <summary>Glides there; in no time it jumps.</summary>
    public void MoveTo(Vector2 to, float seconds = 0)
    {
        Vector2 from = Position;
        int frames = Math.Max(1, (int)MathF.Round(seconds * FramesPerSecond));
        for (int i = 1; i <= frames; i++)
        {
            Position = Vector2.Lerp(from, to, (float)i / frames);
            Report(TouchPhase.Moved);
        }
    }

    public void Release() => Report(TouchPhase.Ended);

    /// <summary>Touches as a child does: for a tenth of a second, and the finger slides a little.</summary>
    public void Tap(Vector2 at)
    {
        Press(at);
        MoveTo(at + tapSlide, TapSeconds);
        Release();
    }

    /// <summary>Taps an object where it can be hit. It is an error when it is hidden behind others.</summary>
    public void Tap(GameObject piece) => Tap(PlaceOf(piece));

    public void Drag(Vector2 from, Vector2 to, float seconds)
    {
        Press(from);
        MoveTo(to, seconds);
        Release();
    }

    /// <summary>A point of the screen where a finger hits the object, as near to its middle as others in front leave it.</summary>
    public static Vector2 PlaceOf(GameObject piece) => FindPlace(piece, out GameObject? inFront) ?? throw new InvalidOperationException(
        inFront is null ? $"No finger can hit {piece}." : $"{inFront} lies in front of {piece}.");

    /// <summary>As <see cref="PlaceOf"/>, or null. It lies outside the screen only if all of the object does.</summary>
    /// <param name="inFront">What is hit instead.</param>
    public static Vector2? FindPlace(GameObject piece, out GameObject? inFront)
    {
        inFront = null;
        Vector2? outside = null;
        foreach (Camera camera in Camera.All)
            foreach (ITouchable touchable in piece.GetAllInChildren<ITouchable>())
            {
                if (touchable.ScreenArea(camera) is not { } area) continue;
                foreach (float y in fractions)
                    foreach (float x in fractions)
                    {
                        Vector2 point = area.Min + new Vector2(x, y) * area.Size;
                        if (outside is not null && !Screen.Bounds.Contains(point)) continue;
                        GameObject? found = Picking.At(point);
                        if (found is null || !found.IsWithin(piece)) inFront ??= found;
                        else if (Screen.Bounds.Contains(point)) return point;
                        else outside = point;
                    }
            }
        return outside;
    }

    void Report(TouchPhase phase)
    {
        Input.Push(number, phase, Position);
        playFrame();
    }
}
