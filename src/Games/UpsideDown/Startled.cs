namespace Pao.Games.UpsideDown;

/// <summary>Jumps out of the way, head over heels, when somebody runs into it.</summary>
public sealed class Startled : Component
{
    const float Height = 2.4f, Up = 0.3f;

    public required GameObject figure;

    public void Fall() => figure.MoveTo(Vector3.Zero, Up, Ease.InQuad, Space.Local);

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        figure.MoveTo(new Vector3(0.6f, Height, 0), Up, Ease.OutQuad, Space.Local).Then(this, nameof(Fall));
        figure.RotateTo(-360, 2 * Up, Ease.Linear);
    }
}
