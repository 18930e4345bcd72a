/*
 * Runs a mushroom that blocks the way until the sticky goo has pulled it off. Her entering the
 * trigger stores her body and her distance at that moment; what she gains beyond it is the
 * stretch. FixedUpdate turns the stretch into a force on her and Update into a lean of the look,
 * until the stretch passes detachDistance and Detach ends it for good. Other goos only get a
 * disgusted shake.
 */
namespace Pao.Goos;

/// <summary>As fat as a sofa, and in the way. It sticks to the sticky goo until she has tugged it off its stalk.</summary>
public sealed class MushroomScript : Component
{
    /// <summary>How it pulls back with each unit that she gets away.</summary>
    const float Pull = 90;

    public required GameObject look;
    public required Collider2D solid;
    public required ParticleSystem disappearPsys;
    public required Clip shakeSound, detachSound;

    /// <summary>
    /// Once set it stays set, so she remains caught, even if she leaves the trigger, until the
    /// mushroom comes off.
    /// </summary>
    Rigidbody2D? sticky;
    float near;
    double lastNudge = double.MinValue;

    public bool detached { get; private set; }

    /// <summary>She has hold of it.</summary>
    public void Stick()
    {
        if (detached || World.Scenes.Find(GooKind.Sticky) is not { } goo) return;
        sticky = goo.Need<Rigidbody2D>();
        // Measured from centre to centre, so the pull starts at nothing wherever she touched it.
        // Caught at 3, she feels it from 3 on and tears it off beyond 4.3.
        near = DistanceTo(sticky);
        Sound.Play(shakeSound);
        goo.Send(Messages.PlaySound, "ButtonPressed");
        look.PunchScale(0.12f, 0.5f);
    }

    public void Shake()
    {
        if (detached) return;
        Sound.Play(shakeSound);
        look.ShakeRotation(8, 0.5f);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        // While she is caught, this also keeps the others from disgusting it.
        if (detached || other.GameObject.Tag != "Goo" || sticky is not null) return;
        if (other.GameObject.Name == GooKind.Sticky) Stick();
        else Disgust(other.GameObject);
    }

    protected override void FixedUpdate()
    {
        if (detached || sticky is null) return;
        float stretch = DistanceTo(sticky) - near;
        if (stretch > detachDistance) StartRoutine(Detach());
        else if (stretch > 0) sticky.AddForce(Vector2.Normalize(Place - sticky.Position.ToVector2()) * (Pull * stretch));
    }

    protected override void Update()
    {
        if (detached || sticky is null) return;
        float stretch = Math.Clamp(DistanceTo(sticky) - near, 0, detachDistance);
        Vector2 way = Vector2.Normalize(sticky.Position.ToVector2() - Place);
        look.Position = Position + new Vector3(way * stretch * 0.35f, 0);
    }

    IEnumerator<Wait> Detach()
    {
        // The way is free at once, while the look still needs 0.9 seconds to tumble and fade.
        detached = solid.IsTrigger = true;
        Sound.Play(detachSound);
        disappearPsys.Emit(16);
        Vector2 way = Vector2.Normalize(sticky!.Position.ToVector2() - Place);
        look.RotateBy(160, 0.9f, Ease.OutCubic);
        look.MoveBy(new Vector3(way * 3, 0), 0.9f, Ease.OutCubic);
        foreach (SpriteRenderer part in look.GetAllInChildren<SpriteRenderer>()) part.GameObject.FadeTo(0, 0.9f, Ease.InCubic);
        yield return Wait.Seconds(1);
        look.IsActive = false;
    }

    void Disgust(GameObject goo)
    {
        if (Time.Now - lastNudge < 1) return;
        lastNudge = Time.Now;
        goo.Send(Messages.PlaySound, "Disgust");
        look.ShakeRotation(8, 0.5f);
    }

    Vector2 Place => Position.ToVector2();

    float DistanceTo(Rigidbody2D body) => Vector2.Distance(body.Position.ToVector2(), Place);

    // No scene sets this.

    /// <summary>How far she gets until it gives way.</summary>
    public float detachDistance = 1.3f;
}
