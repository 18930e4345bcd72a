namespace Pao.Goos;

/// <summary>A shut door that kicks the bouncy goo away.</summary>
public sealed class SpringStuff : Component
{
    const float Kick = 14;

    public Collider2D door = null!;
    public GameObject look = null!;
    public Clip? sound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (door.IsTrigger || other.GameObject.Name != GooKind.Bouncy || other.Body is not { } body) return;
        Vector3 across = Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix);
        float side = MathF.Sign(Vector3.Dot(other.GameObject.Position - Position, across));
        other.GameObject.Send(Messages.LoseTouch);
        body.Velocity = (across * side * Kick).ToVector2();
        Sound.Play(sound);
        look.PunchScale(new Vector3(0, 0.5f, 0), 0.6f);
    }
}
