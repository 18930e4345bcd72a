namespace Pao.Racing;

/// <summary>Quacks at every hard landing.</summary>
public sealed class Duck : Component
{
    const float Hard = 3.5f, Pause = 0.5f;

    public required Clip quack;

    Rigidbody2D? body;
    float fall, quiet;

    public void Quack()
    {
        quiet = 0;
        Sound.Play(quack);
        GameObject.StopTweens();
        LocalScale = Vector3.One;
        GameObject.PunchScale(new Vector3(0.2f, -0.3f, 0), 0.5f);
    }

    protected override void Start() => body = GameObject.GetInParents<Rigidbody2D>();

    protected override void FixedUpdate()
    {
        if (body == null) return;
        quiet += Time.FixedStep;
        if (body.Velocity.Y - fall > Hard && quiet > Pause) Quack();
        fall = body.Velocity.Y;
    }
}
