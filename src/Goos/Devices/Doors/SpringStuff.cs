namespace Pao.Goos;

/// <summary>A shut door that kicks the bouncy goo away.</summary>
public sealed class SpringStuff : Component
{
    /// <summary>Says whether it is shut. Null where the door tells it by <see cref="closed"/>.</summary>
    public Collider2D? door;

    public bool closed = true;

    /// <summary>That he flies along if it leads away from the door.</summary>
    public JumptrackScript? track;

    public required GameObject look;
    public required Clip sound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!closed || door is { IsTrigger: true } || other.GameObject.Name != GooKind.Bouncy || other.Body is not { } body) return;
        Vector3 across = Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix);
        float side = MathF.Sign(Vector3.Dot(other.GameObject.Position - Position, across));
        other.GameObject.Send(Messages.LoseTouch);
        body.Velocity = (across * side * springPower).ToVector2();
        track?.Hit1();
        Sound.Play(sound);
        look.PunchScale(new Vector3(0, 0.5f, 0), 0.6f);
    }

    // No scene sets this.

    /// <summary>In units a second.</summary>
    public float springPower = 14;
}
