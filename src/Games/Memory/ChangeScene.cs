namespace Pao.Games.Memory;

public sealed class ChangeScene : Component
{
    public required SceneReference ChangeTo;

    public void LoadScene() => GameFlow.GoTo(ChangeTo);
}
