/*
 * Lets a ball press a track into a snowy ground, lifts it away and lets new snow fall. The results
 * are read from the drawn picture, with a camera that looks straight down on the ground.
 */
namespace Pao.Tests;

public sealed class SnowTrackTests
{
    [Fact]
    public void A_ball_leaves_a_track_that_new_snow_covers()
    {
        using var host = new PictureHost(960, 540);
        GameObject ball = null!;
        DrawTracks snow = null!;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject camera = scene.AddCamera(Color.Black).GameObject;
            (camera.Position, camera.Rotation) = (new Vector3(0, 10, 0), Angles.Euler(90, 0, 0));
            ball = scene.Add("ball");
            ball.Position = new Vector3(2, 0.5f, 3);
            snow = scene.Add(new MeshRenderer { Mesh = Mesh.Ground(10, 10, 10), Material = new Material(SnowShaders.Snow) })
                .GameObject.Add(new DrawWithMouse { target = ball });
        });
        // One unit of ground is 100 in the picture, counted from its centre, so the ball at x 2
        // and z 3 is looked up at (1160, 840).
        Color At(float x, float y)
        {
            host.Draw();
            return host.Take().At(960 + x * 100, 540 + y * 100);
        }

        stage.Frame(20);
        // These two points mirror the ball's place, so a track with a flipped axis would be
        // caught.
        Assert.Equal(Color.White, At(-2, 3));
        Assert.Equal(Color.White, At(2, -3));
        Color hollow = At(2, 3);
        Assert.InRange(hollow.R, 100, 200);
        Color map = host.Take().At(0.2f * 256, Screen.Height - 0.7f * 256);
        Assert.True(map.R > 200 && map.G < 50, $"The map shows the track: {map}");

        // At a height of 1.5 the ball no longer touches the snow: the new place stays white and
        // the old track keeps its shade.
        ball.Position = new Vector3(-2, 1.5f, 3);
        stage.Frame(20);
        Assert.Equal((Color.White, hollow), (At(-2, 3), At(2, 3)));

        snow.GameObject.Add<SnowNoise>();
        stage.Frame(200);
        // The track must have become lighter by at least 3 but not yet be white, as the snow
        // covers it little by little.
        Assert.InRange(At(2, 3).R, hollow.R + 3, 254);
    }
}
