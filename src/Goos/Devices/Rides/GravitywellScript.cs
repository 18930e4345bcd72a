namespace Pao.Goos;

/// <summary>Drags everybody into its middle. There lies the plug that stops it.</summary>
public sealed class GravitywellScript : Component
{
    const float Plug = 0.9f, Turn = 130;

    public float forceMultiplier = 1;

    /// <summary>It pulls harder from afar, as a rubber band does.</summary>
    public bool growsWithDistance;

    public bool justGoos = true;

    /// <summary>What it pulls to, if that isn't its own middle.</summary>
    public GameObject? targetPointObject;

    public required GameObject look, plug;
    public required Clip gurgle;

    public bool HasStopped { get; private set; }

    /// <summary>Somebody sits on the plug.</summary>
    public void Activate()
    {
        if (HasStopped) return;
        HasStopped = true;
        Sound.Play(gurgle);
        plug.PunchScale(-0.2f, 0.6f);
        look.FadeTo(0.25f, 1.5f);
    }

    protected override void Update()
    {
        if (!HasStopped) look.LocalAngle -= Turn * Time.Delta;
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (HasStopped || justGoos && other.GameObject.Tag != "Goo" || other.Body is not { } body) return;
        Vector2 way = ((targetPointObject ?? GameObject).Position - other.GameObject.Position).ToVector2();
        if (growsWithDistance) body.AddForce(way * forceMultiplier);
        else if (way.Length() < Plug) Activate();
        else body.AddForce(Vector2.Normalize(way) * forceMultiplier);
    }
}
