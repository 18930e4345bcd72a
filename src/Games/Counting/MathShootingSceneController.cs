namespace Pao.Games.Counting;

public sealed class MathShootingSceneController : Component
{
    public GameObject game = null!, outro = null!;

    public void StartOutro()
    {
        outro.IsActive = true;
        game.IsActive = false;
    }
}
