namespace Pao.Games.JuiceBar;

public sealed class NextGame : Component
{
    public SceneReference scene = new();
    public int level;

    public void Begin() => GameFlow.GoTo(scene, level);
}
