namespace Pao.Games.UpsideDown;

/// <summary>The row of stars, and the dark that falls at the end.</summary>
static class Lamps
{
    const int Count = 7;

    const float Apart = 180, Middle = 1180;

    /// <summary>Their threads come from above the screen.</summary>
    const float Above = 10;

    static readonly Color unlit = new(86, 66, 104), dark = new(91, 47, 69, 0);

    static readonly Animation shine = new Animation("shine").Loop().Rotate("", (0, -7), (0.6f, 7), (1.2f, -7))
        .Scale("", (0, 1), (0.3f, 1.14f), (0.6f, 1), (1.2f, 1));

    public static SceneFadeInOut Add(SceneBuilder scene, GameKit kit, Things things)
    {
        GameObject screen = scene.Add("score", kit.GameObject);
        screen.Add<Canvas>(c => c.TakesTouches = false);
        screen.Add(new EndlessRunnerUI { initColor = unlit, UIScoresImages = [.. Enumerable.Range(0, Count).Select(AddLamp)] });

        Image cover = scene.Add("dark", screen).Add(new Image { Enabled = false, Color = dark });
        cover.Rect.Size = Screen.Size;
        return screen.Add(new SceneFadeInOut { Enabled = false, fadeOutUIImage = cover });

        Image AddLamp(int i)
        {
            Image lamp = scene.Add("lamp", screen).Add(new Image { Sprite = things.Picture("lamp") });
            lamp.SetNativeSize();
            lamp.Rect.Pin(0.5f, 1, new Vector2(Middle - Screen.Width / 2 + (i - (Count - 1) / 2f) * Apart, Above));
            lamp.GameObject.Add<Animator>(a => a.State(shine.Name, shine));
            return lamp;
        }
    }
}
