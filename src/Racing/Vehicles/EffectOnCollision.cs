namespace Pao.Racing;

/// <summary>Dust and a thud where its body hits something hard.</summary>
public sealed class EffectOnCollision : Component
{
    const float Pause = 0.25f;

    public bool disableEffects;

    /// <summary>Some ground has one of its own.</summary>
    public GameObject? collisionEffectPrefab;

    /// <summary>Softer hits make none.</summary>
    public float effectMinimumForce = 5;

    double next;

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        // What comes along the ground does not hit it.
        float speed = MathF.Abs(Vector2.Dot(collision.RelativeVelocity, collision.Normal));
        if (disableEffects || speed <= effectMinimumForce || Time.Now < next) return;
        next = Time.Now + Pause;
        GameObject? effect = collision.Other.GameObject.Get<EffectOnCollisionOverrideEffect>()?.collisionEffect ?? collisionEffectPrefab;
        foreach (Vector2 point in collision.Points) effect.ShowEffect(new Vector3(point, 0));
    }
}
