namespace Pao.Rooms.Props;

/// <summary>
/// Something round that can be taken, thrown and bounced around the room. A tap makes it jump. When it has been left alone for a while,
/// it hops back to where it belongs.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(CircleCollider2D)), Requires(typeof(TouchArea)), Requires(typeof(Noises))]
public sealed class Throwable : Component, IPointerClick, IBeginDrag, IDrag, IEndDrag
{
    const float FastestThrow = 13, HardHit = 1.2f, WayHome = 0.8f;

    static readonly PhysicsMaterial2D rubber = new(Friction: 0.6f, Bounce: 0.62f);

    /// <summary>Seconds that it stays away when nobody plays with it.</summary>
    public float patience = 7;

    /// <summary>The sounds of a hit and of coming home.</summary>
    public string hit = "", landing = "";

    Vector3 home;
    Vector2 speed;
    bool isHeld;
    float grace;
    Tween? wayHome;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    Renderer Picture => field ??= Need<Renderer>();

    public bool IsHome => Body.Kind == BodyKind.Static;

    /// <summary>For scenes: the size of a piece gives the size of its collider.</summary>
    public static Throwable Make(GameObject piece, string hit, string landing)
    {
        piece.GetOrAdd<Rigidbody2D>().Kind = BodyKind.Static;
        CircleCollider2D circle = piece.GetOrAdd<CircleCollider2D>();
        (circle.Radius, circle.Material, circle.IsTrigger) = (0.26f, rubber, true);
        return piece.Add(new Throwable { hit = hit, landing = landing });
    }

    void IPointerClick.OnPointerClick(Gesture gesture)
    {
        Need<Noises>().Play(hit);
        if (isHeld) return;
        Leave(BodyKind.Dynamic);
        Body.Velocity = new Vector2(Chance.Float() * 5 - 3, 6);
        Body.AngularVelocity = Chance.Next(-300, 300);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        isHeld = true;
        speed = Vector2.Zero;
        Leave(BodyKind.Kinematic);
        Need<Noises>().Play(landing);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (Time.Delta == 0) return;
        Vector3 to = gesture.WorldPoint(Camera.Main!.DistanceTo(Position)), way = to - Position;
        speed = Vector2.Lerp(speed, new Vector2(way.X, way.Y) / Time.Delta, 0.3f);
        Position = to;
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (!isHeld) return;
        isHeld = false;
        Leave(BodyKind.Dynamic);
        Body.Velocity = speed.Length() > FastestThrow ? Vector2.Normalize(speed) * FastestThrow : speed;
        Body.AngularVelocity = -speed.X * 60;
    }

    protected override void Awake()
    {
        home = LocalPosition;
        Body.GravityScale = 1.7f;
    }

    /// <summary>Whoever comes back to the room finds it where it belongs.</summary>
    protected override void OnDisable()
    {
        isHeld = false;
        if (IsHome) return;
        wayHome?.Stop();
        LocalPosition = home;
        GameObject.LocalAngle = 0;
        Rest();
    }

    protected override void Update()
    {
        if (Body.Kind != BodyKind.Dynamic) return;
        grace -= Time.Delta;
        if (grace <= 0) GoHome();
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!isHeld && collision.RelativeVelocity.Length() > HardHit) Need<Noises>().Play(hit);
    }

    void Leave(BodyKind kind)
    {
        wayHome?.Stop();
        wayHome = null;
        grace = patience;
        Picture.SortingOrder = 1;
        // What lies at home is no obstacle: another one would get stuck on it.
        Need<CircleCollider2D>().IsTrigger = false;
        Body.Kind = kind;
    }

    void GoHome()
    {
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = Vector2.Zero;
        Body.AngularVelocity = 0;
        Vector3 start = LocalPosition, top = new((start.X + home.X) / 2, Math.Max(start.Y, home.Y) + 1.5f, 0);
        GameObject.RotateTo(0, WayHome);
        wayHome = GameObject.MoveAlong([top, home], WayHome, Ease.InOutSine, Space.Local).Then(Arrive);
    }

    void Arrive()
    {
        Rest();
        Need<Noises>().Play(landing);
    }

    void Rest()
    {
        wayHome = null;
        Body.Kind = BodyKind.Static;
        Need<CircleCollider2D>().IsTrigger = true;
        Picture.SortingOrder = 0;
    }
}
