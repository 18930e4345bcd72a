namespace Pao.Rooms.Props;

/// <summary>
/// Lets a finger push the view along a room that is wider than the screen. The view glides on, slows down softly before the room's end
/// and never shows what is beyond it.
/// </summary>
/// <remarks>It sits on the room's drawing, so pushing works on every prop too, unless the prop takes drags itself.</remarks>
public sealed class RoomView : Component, IBeginDrag, IDrag, IEndDrag, IGoesSideways, IHearsTouches
{
    /// <summary>In world units: where the view begins to slow down, before the end.</summary>
    const float Cushion = 0.7f;

    /// <summary>The part of the cushion that only shows while a finger pulls.</summary>
    const float Spring = 1.1f;

    /// <summary>How fast gliding and springing back end.</summary>
    const float Friction = 3.5f, Pull = 9;

    /// <summary>Near the screen's sides a finger that carries something takes the view along, this fast at most.</summary>
    const float Side = 220, Walk = 5;

    public required Camera camera;

    /// <summary>Half the width of the room, in world units.</summary>
    public float reach;

    bool isHeld;
    float wanted, speed;

    /// <summary>How far the view may go from the room's middle.</summary>
    float End => Math.Max(0, reach - camera.OrthographicSize * camera.Aspect);

    float RestingEnd => End - Cushion + Cushion * Spring;

    float UnitsPerPoint => camera.OrthographicSize * 2 / Screen.Height;

    protected override void Awake()
    {
        wanted = camera.Position.X;
        TouchArea area = GameObject.GetOrAdd<TouchArea>();
        area.Area = Need<Artwork>().Area;
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        isHeld = true;
        speed = 0;
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        float before = wanted;
        wanted = Math.Clamp(wanted - gesture.Delta.X * UnitsPerPoint, -End - Cushion, End + Cushion);
        if (Time.Delta > 0) speed = MathHelper.Lerp(speed, (wanted - before) / Time.Delta, 0.35f);
    }

    void IEndDrag.OnEndDrag(Gesture gesture) => isHeld = false;

    protected override void Update()
    {
        if (camera == null)
        {
            // In the hub's strip the room has lost its own camera, and the strip takes the finger.
            Enabled = false;
            return;
        }
        if (!isHeld) Glide();
        camera.Position = camera.Position with { X = Soften(wanted) };
    }

    void IHearsTouches.OnDrag(Gesture gesture)
    {
        if (isHeld || !gesture.HasLeft) return;
        float x = gesture.Position.X, beyond = Math.Max(0, x - Screen.Width + Side) - Math.Max(0, Side - x);
        if (beyond != 0) speed = Math.Clamp(beyond / Side, -1, 1) * Walk;
    }

    void Glide()
    {
        wanted += speed * Time.Delta;
        float beyond = wanted - Math.Clamp(wanted, -RestingEnd, RestingEnd);
        speed *= MathF.Exp(-Time.Delta * (beyond == 0 ? Friction : Friction * 4));
        wanted -= beyond * (1 - MathF.Exp(-Time.Delta * Pull));
    }

    /// <summary>The nearer to the end, the less a push moves the view.</summary>
    float Soften(float x)
    {
        float free = Math.Max(0, End - Cushion), over = Math.Abs(x) - free;
        return over <= 0 ? x : Math.Sign(x) * (End - (End - free) * MathF.Exp(-over / Cushion));
    }
}
