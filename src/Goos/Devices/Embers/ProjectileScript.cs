namespace Pao.Goos;

/// <summary>Flies where it is thrown, turning, and is soon gone.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ProjectileScript : Component
{
    /// <summary>Whom it is meant for, whatever it hits.</summary>
    public GameObject? target { get; private set; }

    public void SetTarget(GameObject target) => this.target = target;

    public void Fire(Vector2 point)
    {
        Vector2 way = point - Position.ToVector2();
        if (way != Vector2.Zero) Need<Rigidbody2D>().Velocity = Vector2.Normalize(way) * speed;
        GameObject.RotateBy(turns * lifetime, lifetime, Ease.Linear);
        GameObject.Destroy(lifetime);
    }

    // No scene sets these.
    public float speed = 9, lifetime = 5, turns = 300;
}
