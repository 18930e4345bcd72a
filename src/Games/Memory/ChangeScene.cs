namespace Pao.Games.Memory;

public sealed class ChangeScene : Component
{
    public SceneReference ChangeTo = new();

    public void LoadScene() => GameFlow.GoTo(ChangeTo);
}
