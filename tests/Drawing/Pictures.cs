namespace Pao.Tests;

/// <summary>What picture tests share: a host that draws, and simple things to draw.</summary>
static class Pictures
{
    /// <summary>Runs a frame and draws it.</summary>
    public static Picture Shoot(this Stage stage, int width = 192, int height = 108)
    {
        using var host = new PictureHost(width, height);
        stage.World.Frame(Stage.FrameTime);
        host.Draw();
        stage.World.EndFrame();
        return host.Take();
    }

    /// <summary>A drawing of the screen's size, as a file.</summary>
    public static string Svg(string shapes)
    {
        string path = DataFolder.File($"{Guid.NewGuid()}.svg");
        File.WriteAllText(path, $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1920 1080">{shapes}</svg>""");
        return path;
    }

    /// <summary>The colour at a screen point.</summary>
    public static Color At(this Picture picture, float x, float y) =>
        picture.Pixel((int)(x / Screen.Width * picture.Width), (int)((1 - y / Screen.Height) * picture.Height));

    /// <summary>Counted from the upper left.</summary>
    public static Color Pixel(this Picture picture, int column, int row)
    {
        ReadOnlySpan<byte> pixel = picture.Pixels.AsSpan((row * picture.Width + column) * 4, 4);
        return new Color(pixel[0], pixel[1], pixel[2], pixel[3]);
    }

    public static Camera AddCamera(this SceneBuilder scene, Color? background = null)
    {
        GameObject camera = scene.Add("camera");
        camera.Position = new(0, 0, -10);
        return camera.Add(new Camera { Background = background ?? Color.Black });
    }

    /// <summary>A plain rectangle; place and size in world units.</summary>
    public static SpriteRenderer AddCard(this SceneBuilder scene, Color color, float x = 0, float y = 0, float width = 4, float height = 4)
    {
        GameObject card = scene.Add("card");
        card.Position = new(x, y, 0);
        return card.Add(new SpriteRenderer { Sprite = new Sprite { Texture = Texture.White, Size = new(width, height) }, Color = color });
    }
}
