namespace Pao.Goos;

/// <summary>Sleepy embers. Whoever steps on them is puffed far away; the bouncy one only hops.</summary>
public sealed class FireRingScript : Component
{
    /// <summary>Seconds in which bouncy can cross before they puff again.</summary>
    const float OutOfBreath = 1.5f;

    /// <summary>The circle of small flames that shoots up.</summary>
    public required GameObject flames;

    public required GameObject look;
    public required Clip puff;

    double calmUntil;

    protected override void Awake() => flames.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        bool hops = goo.Name == GooKind.Bouncy;
        if (goo.Tag != "Goo" || hops && Time.Now < calmUntil) return;
        Sound.Play(puff);
        look.PunchScale(0.3f, 0.5f);
        flames.IsActive = true;
        flames.ScaleFrom(0.4f, 0.25f, Ease.OutBack);
        CancelCalls(nameof(CalmDown));
        CallLater(nameof(CalmDown), lifetime);

        Vector2 away = (goo.Position - Position).ToVector2();
        if (away != Vector2.Zero) away.Normalize();
        if (hops)
        {
            calmUntil = Time.Now + OutOfBreath;
            goo.Send(Messages.Jump);
            other.Body?.AddForce(away * bouncyForceMultiplier);
        }
        else goo.Send(Messages.NudgeRaw, away * otherGooForceMultiplier);
    }

    void CalmDown() => flames.IsActive = false;

    // No scene sets these.
    public float lifetime = 0.6f, bouncyForceMultiplier = 60, otherGooForceMultiplier = 2600;
}
