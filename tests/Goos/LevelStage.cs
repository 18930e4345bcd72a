using Pao.Goos;

namespace Pao.Tests;

static class LevelStage
{
    /// <summary>One of the goos' levels, without the app around it.</summary>
    public static Stage Open(string level)
    {
        var stage = new Stage();
        World.Scenes.Load(new LevelScene(level));
        stage.Frame();
        return stage;
    }
}
