namespace Pao.Goos;

/// <summary>Breaks a wall when the sturdy goo comes running from afar. Otherwise it only bumps her head.</summary>
public sealed class RunUpScript : Component
{
    const float Fast = 2.5f, Enough = 4, Fading = 0.9f, Push = 500;

    public required WallBreakerScript2 wall;
    public required Clip bonk;

    GameObject? sturdy;
    float run;

    protected override void Start() => sturdy = World.Scenes.Find(GooKind.Sturdy);

    protected override void FixedUpdate()
    {
        if (sturdy == null) return;
        float speed = Vector2.Dot(sturdy.Need<Rigidbody2D>().Velocity, Vector2.Normalize((Position - sturdy.Position).ToVector2()));
        run = speed > Fast ? run + speed * Time.FixedStep : run * Fading;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (goo.Tag != "Goo" || wall.IsBroken) return;
        // Also when she pushes a friend before her.
        if (run > Enough)
        {
            sturdy.Send(Messages.PlaySound, "WallDestroyed");
            wall.Explode();
            return;
        }
        Sound.Play(bonk);
        wall.breakableWallStage1.ShakeRotation(4, 0.5f);
        if (goo == sturdy) goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * Push);
    }
}
