namespace Pao.Goos;

/// <summary>A hole that nobody gets past, until a stone is pushed against it and tumbles in.</summary>
public sealed class FillDitch : Component
{
    public required Collider2D myCollider;
    public required GameObject spriteOpen, spriteFull;
    public required ParticleSystem puffEffect;
    public required Clip fillSound;

    GameObject? boulder;

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (boulder is not null || collision.OtherBody is not { } body || body.GameObject.Tag != "Boulder") return;
        boulder = body.GameObject;
        myCollider.Enabled = false;
        body.Velocity = Vector2.Normalize((Position - boulder.Position).ToVector2()) * pushPower;
        puffEffect.Emit(14);
        Sound.Play(fillSound);
        StartRoutine(Fill(boulder));
    }

    IEnumerator<Wait> Fill(GameObject boulder)
    {
        yield return Wait.For(BoulderFall.Sink(boulder));
        (spriteOpen.IsActive, spriteFull.IsActive) = (false, true);
        spriteFull.PunchScale(0.15f, 0.6f);
    }

    // No scene sets this.

    /// <summary>In units a second.</summary>
    public float pushPower = 9;
}
