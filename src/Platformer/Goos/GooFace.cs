namespace Pao.Platformer;

/// <summary>Gives a blob somebody to be: looks after fingers, gapes when it is carried, screws up its eyes in narrow places, beams when it has arrived.</summary>
/// <remarks>Stands on the goo's child "Eyes". Each face of <c>goos.svg</c> has the same pieces.</remarks>
public sealed class GooFace : Component
{
    /// <summary>How much of its width or height may be missing before it squeezes its eyes shut.</summary>
    const float Narrow = 0.87f;

    const float Size = 1.2f, Look = 0.07f, Fast = 5, Shut = 0.12f;

    /// <summary>Seconds until its skin lies smooth.</summary>
    const float Settled = 0.5f;

    public GameObject open = null!, pupils = null!, shut = null!, happy = null!, squeezed = null!, smile = null!, wow = null!, hat = null!;
    public MeshRenderer skin = null!;
    public TouchHandleScript handle = null!;
    public Rigidbody2D body = null!;

    Vector3 home;
    Vector2 rest, sway;
    float blink;

    public bool IsGlad { get; set; }

    protected override void Start()
    {
        (home, blink) = (pupils.LocalPosition, Chance.Float(1, 5));
        CallLater(nameof(NoteRest), Settled);
    }

    void NoteRest() => rest = Measure().Size;

    protected override void LateUpdate()
    {
        (Vector2 size, Vector2 crown) = Measure();
        Vector2 stretch = rest == Vector2.Zero ? Vector2.One : Vector2.Clamp(size / rest, new Vector2(0.6f), new Vector2(1.3f));
        LocalScale = Vector3.Lerp(LocalScale, new Vector3(stretch * Size, 1), 0.3f);
        // The hat sways behind, as everything on a jelly.
        hat.LocalPosition = new Vector3(crown, 0);
        sway = Vector2.Lerp(sway, body.Velocity, 0.08f);
        hat.LocalAngle = Math.Clamp(sway.X * 5, -40, 40);

        if ((blink -= Time.Delta) < -Shut) blink = Chance.Float(2, 6);
        Show(IsGlad ? happy : MathF.Min(stretch.X, stretch.Y) < Narrow ? squeezed : blink < 0 ? shut : open, open, shut, happy, squeezed);
        Show(handle.TouchActive || body.Velocity.Length() > Fast ? wow : smile, smile, wow);

        Vector2 way = Input.Touches is [var finger, ..] ? Camera.Main!.ScreenToWorld(finger.Position, 20).ToVector2() - Position.ToVector2() : body.Velocity;
        if (way.Length() > 1) way.Normalize();
        pupils.LocalPosition = Vector3.Lerp(pupils.LocalPosition, home + new Vector3(way * Look, 0), 0.2f);
    }

    static void Show(GameObject one, params ReadOnlySpan<GameObject> of)
    {
        foreach (GameObject piece in of) piece.IsActive = piece == one;
    }

    /// <summary>The skin's width and height, and the top of the head.</summary>
    (Vector2 Size, Vector2 Crown) Measure()
    {
        Vector2 least = new(float.MaxValue), most = new(float.MinValue), crown = new(float.MaxValue, 0);
        foreach (Vector3 vertex in skin.Mesh!.Vertices.AsSpan(1))
        {
            Vector2 point = vertex.ToVector2();
            (least, most) = (Vector2.Min(least, point), Vector2.Max(most, point));
            if (point.Y > 0 && MathF.Abs(point.X) < MathF.Abs(crown.X)) crown = point;
        }
        return (most - least, crown);
    }
}
