namespace Pao.Goos;

/// <summary>Flies where it is thrown, turning, and is soon gone.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ProjectileScript : Component
{
    public float speed = 9, lifetime = 5, turns = 300;

    public void Fire(Vector2 point)
    {
        Vector2 way = point - Position.ToVector2();
        if (way != Vector2.Zero) Need<Rigidbody2D>().Velocity = Vector2.Normalize(way) * speed;
        GameObject.RotateBy(turns * lifetime, lifetime, Ease.Linear);
        GameObject.Destroy(lifetime);
    }
}

/// <summary>A spark that goes out on the gooey goo, with a hiss.</summary>
public sealed class Fireballscript : Component
{
    public Clip? extinguishSound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Gooey) return;
        Sound.Play(extinguishSound);
        other.GameObject.Send(Messages.PlaySound, "PutFireOut");
        GameObject.Destroy();
    }
}

/// <summary>Lights what can burn, tickles all other goos a few steps back, and ends on walls.</summary>
public sealed class ForestBossFireballScript : Component
{
    const float Fading = 0.2f;

    public float forceMultiplier = 900;

    bool hasHit;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject hit = other.GameObject;
        if (hasHit || hit.Name == GooKind.Gooey) return;
        if (hit.Name == IgniterScript2.Point && hit.Parent is { } owner) owner.Send(Messages.Activate);
        else if (hit.Tag == "Goo") hit.Send(Messages.NudgeRaw, Vector2.Normalize((hit.Position - Position).ToVector2()) * forceMultiplier);
        else if (other.IsTrigger || hit.Layer != GooLayers.Wall && hit.Layer != GooLayers.Boulder) return;
        hasHit = true;
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
        GameObject.ScaleTo(0, Fading);
        GameObject.Destroy(Fading);
    }
}
