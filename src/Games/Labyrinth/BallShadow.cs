namespace Pao.Games.Labyrinth;

/// <summary>Lies on the page under the ball.</summary>
public sealed class BallShadow : Component
{
    public required GameObject ball;

    protected override void LateUpdate()
    {
        Position = ball.Position with { Y = Position.Y };
        Need<SpriteRenderer>().Enabled = ball.Position.Y > 0 && ball.Need<MeshRenderer>().Enabled;
    }
}
