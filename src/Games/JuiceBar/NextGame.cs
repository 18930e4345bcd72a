namespace Pao.Games.JuiceBar;

public sealed class NextGame : Component
{
    public required SceneReference scene;
    public int level;

    public void Begin() => GameFlow.GoTo(scene, level);
}
