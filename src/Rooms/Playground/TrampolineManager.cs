using static Pao.Rooms.Playground.PlaygroundInteractionCounter;

namespace Pao.Rooms.Playground;

/// <summary>What falls on it bounces, and a tap throws everything on it into the air.</summary>
public sealed class TrampolineManager : Component
{
    const float bounceAnimVelocityThreshold = 2, maxMagnitude = 10, bounceImpulseMagnitude = 0.4f;
    const float boostAmount = 13, xVelocityFloor = 0.8f, minBoostAngle = 85, maxBoostAngle = 95;

    /// <summary>What comes down more slowly lies still. The mat is so springy that else it would tremble for ever.</summary>
    const float settlingSpeed = 2.4f;

    /// <summary>How deep the mat gives way, in units of the drawing.</summary>
    const float maxTrampolineDepth = -70;

    public required ItemsFromBox itemSpawner;
    public required GameObject trampolineMat;
    public required Clip trampolineSound, impulseSound;

    /// <summary>What is in it counts as lying on the mat.</summary>
    public required BoxCollider2D bounceZone;

    PlaygroundInteractionCounter? counter;
    float matHeight;

    AudioSource AudioSource => field ??= GameObject.GetInParents<AudioSource>()!;

    public void BounceItemsOnTrampoline()
    {
        RectF zone = bounceZone.Bounds;
        foreach (GameObject toy in itemSpawner.GetActiveItems())
            if (zone.Contains(new Vector2(toy.Position.X, toy.Position.Y)))
                Boost(toy);
        DoBounceAnimation(bounceImpulseMagnitude);
        AudioSource.PlayOneShot(impulseSound);
        counter?.AddInteractionCount(InteractionSource.TRAMPOLINE);
    }

    protected override void Start()
    {
        counter = Find();
        matHeight = trampolineMat.LocalPosition.Y;
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        float speed = collision.RelativeVelocity.Length();
        if (speed < settlingSpeed && collision.OtherBody is { } body) body.Velocity = body.Velocity with { Y = 0 };
        if (speed < bounceAnimVelocityThreshold) return;
        float strength = Math.Clamp(speed / maxMagnitude, 0, 1);
        DoBounceAnimation(strength);
        AudioSource.PlayOneShot(trampolineSound, strength);
    }

    void Boost(GameObject toy)
    {
        toy.Need<TrampolineItem>().ResetYAxisVelocity();
        Rigidbody2D body = toy.Need<Rigidbody2D>();
        float angle = MathHelper.ToRadians(Chance.Float(minBoostAngle, maxBoostAngle));
        Vector2 direction = body.Velocity.X < xVelocityFloor
            ? new Vector2(MathF.Cos(angle), MathF.Sin(angle))
            : Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitY, GameObject.WorldMatrix));
        body.AddImpulse(direction * boostAmount * body.Mass);
    }

    void DoBounceAnimation(float strength)
    {
        trampolineMat.LocalPosition =
            trampolineMat.LocalPosition with { Y = matHeight + maxTrampolineDepth * strength / Screen.UnitsPerWorldUnit };
        trampolineMat.MoveTo(Axis.Y, matHeight, 0.3f, Ease.OutBack, Space.Local);
    }
}
