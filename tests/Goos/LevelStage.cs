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

    /// <summary>By a finger that is patient, or not.</summary>
    public static void Drag(Stage stage, GameObject goo, Vector3 to, float seconds = 2)
    {
        stage.Drag(OnScreen(goo.Position), OnScreen(to), seconds);

        static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place).ToVector2();
    }
}
