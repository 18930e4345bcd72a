/*
 * Checks, with and without perspective, that a moved and turned camera converts a screen point to
 * the world and back, and that its matrices draw the point at that same place.
 */
namespace Pao.Tests;

public sealed class CameraTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Screen_and_world_points_agree_with_what_is_drawn(bool orthographic)
    {
        using Stage stage = Stage.Open(_ => { });
        Camera camera = new GameObject("camera")
            { Position = new(1, 2, -10), LocalAngle = 20 }.Add(new Camera { IsOrthographic = orthographic });
        var screen = new Vector2(480, 810);

        Vector3 world = camera.ScreenToWorld(screen, 10);
        Vector3 back = camera.WorldToScreen(world);
        Vector4 clip = Vector4.Transform(new Vector4(world, 1), camera.View * camera.Projection);

        Assert.Equal(0, world.Z, 0.001);
        Assert.Equal((480, 810, 10), (MathF.Round(back.X, 1), MathF.Round(back.Y, 1), MathF.Round(back.Z, 2)));
        // On a screen of 1920 by 1080, 480 / 1920 × 2 − 1 is −0.5 and 810 / 1080 × 2 − 1 is 0.5,
        // so screen Y grows upwards as clip space does.
        Assert.Equal((-0.5f, 0.5f), (MathF.Round(clip.X / clip.W, 3), MathF.Round(clip.Y / clip.W, 3)));
        Assert.InRange(clip.Z / clip.W, 0, 1);
    }
}
