using Mox.Kaprio;

namespace Pao.Tests;

public sealed class ScreenTransitionTests
{
    [Theory]
    [InlineData(0, false, "RR")]
    [InlineData(0.5f, false, "GR")]
    [InlineData(0.5f, true, "RG")]
    [InlineData(1, false, "GG")]
    public void The_mask_covers_the_world_but_not_the_screens_canvas(float value, bool invert, string expected)
    {
        var mask = new Texture(2, 1);
        mask.SetPixels([0, 0, 0, 255, 255, 255, 255, 255]);
        ScreenTransitionImageEffect effect = null!;
        using Stage stage = Stage.Open(scene =>
        {
            effect = scene.AddCamera(Color.Blue).GameObject.Add(new ScreenTransitionImageEffect
            {
                maskTexture = mask,
                maskValue = value,
                maskInvert = invert,
                maskColor = Color.Lime,
            });
            scene.AddCard(Color.Red, width: 20, height: 6);
            scene.AddRect(scene.AddScreen(), "button", new(100)).GameObject.Add<Image>();
        });

        Picture picture = stage.Shoot();
        Assert.Equal(expected, $"{Letter(picture.At(200, 540))}{Letter(picture.At(1700, 540))}");
        Assert.Equal(Color.White, picture.At(960, 540));

        effect.Enabled = false;
        picture = stage.Shoot();
        Assert.Equal((Color.Red, Color.Blue), (picture.At(200, 540), picture.At(200, 1000)));

        static char Letter(Color color) => color == Color.Red ? 'R' : color == Color.Lime ? 'G' : '?';
    }
}
