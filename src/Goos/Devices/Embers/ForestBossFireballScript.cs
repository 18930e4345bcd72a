namespace Pao.Goos;

/// <summary>
/// Lights what can burn, tickles all other goos a few steps back, and ends on walls. Gooey leaves nothing of it but smoke.
/// </summary>
public sealed class ForestBossFireballScript : Component
{
    const float Fading = 0.2f, SmokeSeconds = 2;

    /// <summary>What is left of it, to be copied.</summary>
    public required GameObject smokeEffect;

    bool hasHit;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject hit = other.GameObject;
        if (hasHit) return;
        if (hit.Name == GooKind.Gooey) Smoke();
        else if (hit.Name == IgniterScript2.Point && hit.Parent is { } owner)
        {
            owner.Send(Messages.Activate);
            owner.Send(Messages.StartBurntimer);
            End();
        }
        else if (hit.Tag == "Goo")
        {
            hit.Send(Messages.NudgeRaw, Vector2.Normalize((hit.Position - Position).ToVector2()) * forceMultiplier);
            End();
        }
        else if (!other.IsTrigger && (hit.Layer == GooLayers.Wall || hit.Tag is "Boulder" or "Bush" or "Wall")) End();
    }

    void End()
    {
        hasHit = true;
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
        GameObject.ScaleTo(0, Fading);
        GameObject.Destroy(Fading);
    }

    void Smoke()
    {
        hasHit = true;
        GameObject smoke = smokeEffect.Copy(GameObject.Parent, Position);
        smoke.IsActive = true;
        smoke.Need<ParticleSystem>().Emit(9);
        smoke.Destroy(SmokeSeconds);
    }

    // No scene sets this.
    public float forceMultiplier = 900;
}
