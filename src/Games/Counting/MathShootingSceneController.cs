namespace Pao.Games.Counting;

public sealed class MathShootingSceneController : Component
{
    public required GameObject game, outro;

    public void StartOutro()
    {
        outro.IsActive = true;
        game.IsActive = false;
    }
}
