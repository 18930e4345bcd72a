/*
 * Tries the components that follow, point at or stretch towards a target, a train on a path, and a
 * camera whose size depends on the shape of the screen. Each test sets up its objects, lets frames
 * pass and compares positions, angles, scales or sizes. The shared target has three different
 * coordinates, so a mixed-up axis shows in the result.
 */
namespace Pao.Tests;

public sealed class PlacePropTests : IDisposable
{
    readonly Stage stage = Stage.Open(_ => { });
    readonly GameObject target = new("target") { Position = new Vector3(3, 4, 5) };

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(Axis.X | Axis.Z, 3, 1, 5)]
    [InlineData(Axis.None, 1, 1, 1)]
    [InlineData(Axis.All, 3, 4, 5)]
    public void It_follows_on_the_chosen_axes(Axis axis, float x, float y, float z)
    {
        // Starts at 1 on all axes, so an axis that is not chosen can be recognised: X and Z alone
        // give (3, 1, 5).
        var shadow = new GameObject("shadow") { Position = Vector3.One };
        shadow.Add(new FollowTarget { target = target, axis = axis });
        stage.Frame();
        Assert.Equal(new Vector3(x, y, z), shadow.Position);
    }

    [Fact]
    public void A_soft_follower_arrives_in_its_time_without_swinging_beyond()
    {
        var duck = new GameObject("duck");
        duck.Add(new SmoothFollowTarget { target = target, smoothTime = 0.5f });
        var ways = new List<float>();
        for (int i = 0; i < 90; i++)
        {
            stage.Frame();
            ways.Add(duck.Position.X);
        }
        // The sorted list equals the unsorted one only if X never falls, so a swing back would be
        // noticed here.
        Assert.Equal(ways.Order(), ways);
        Assert.InRange(ways[5], 0.01f, 0.5f);
        // The ranges enclose the curve: a slow start after 6 frames, at least half of the way
        // after 31, and close to 3 but not beyond it after 90.
        Assert.InRange(ways[30], 1.5f, 2.4f);
        Assert.InRange(ways[^1], 2.9f, 3);
    }

    [Fact]
    public void A_rubber_band_turns_and_stretches_towards_its_end()
    {
        // The end lies straight above the band, at 90 degrees, and the offset of -45 leaves 45.
        // Its distance of 4 stretches Y to 2, while X and Z keep 1.
        target.Position = new Vector3(0, 4, 0);
        var band = new GameObject("band");
        band.Add(new RotateRelativeTo { other = target, offsetDegrees = -45 });
        ScaleRelativeTo stretch = band.Add(new ScaleRelativeTo { other = target });
        stage.Wait(0.05f);
        Assert.Equal(45, band.Angle, 0.01f);
        Assert.Equal(new Vector3(1, 2, 1), band.LocalScale);
        // With scaling off, the target can move twice as far away and the stretch of 2 must
        // remain.
        stretch.scale = false;
        target.Position *= 2;
        stage.Wait(0.05f);
        Assert.Equal(2, band.LocalScale.Y);
    }

    [Fact]
    public void A_train_goes_round_from_the_start_of_its_line()
    {
        PathLine line = new GameObject("line").Add(new PathLine { Points = [Vector3.Zero, new Vector3(10, 0, 0)] });
        MoveAlongPath train = new GameObject("train").Add(new MoveAlongPath { path = line, speed = 0.7f });
        float before = 0;
        // The position is remembered in the step of the loop, which continue also runs, so before
        // holds the X of the previous frame.
        for (int i = 0; i < 200; i++, before = train.Position.X)
        {
            stage.Frame();
            if (train.Position.X >= before) continue;
            // A falling X means that the train has begun a new round, and it must stand exactly at
            // the start without carrying over the rest of its step.
            Assert.Equal(0, train.Position.X);
            return;
        }
        Assert.Fail("It never came to the end.");
    }

    /// <summary>
    /// The size changes between 1.48 and 1.49 from the 4:3 entry to the 3:2 one. Of the two 3:2
    /// entries the first wins, giving 2 and not 3. At 1.7 no entry applies and the camera has 5.4,
    /// which is not in the list; at 2 the wide entry gives 4.
    /// </summary>
    [Theory]
    [InlineData(1.48f, 1)]
    [InlineData(1.49f, 2)]
    [InlineData(1.69f, 2)]
    [InlineData(1.7f, 5.4f)]
    [InlineData(2, 4)]
    public void A_camera_sees_more_or_less_by_the_shape_of_the_screen(float aspect, float size)
    {
        Camera camera = new GameObject("camera").Add(new Camera { Aspect = aspect });
        camera.GameObject.Add(new CameraProjectionSizeByAspect
        {
            aspectsToOverride =
            [
                new(CameraProjectionSizeByAspect.Aspect._4_3, 1), new(CameraProjectionSizeByAspect.Aspect._3_2, 2),
                new(CameraProjectionSizeByAspect.Aspect._3_2, 3), new(CameraProjectionSizeByAspect.Aspect.wide, 4),
            ],
        });
        stage.Frame();
        Assert.Equal(size, camera.OrthographicSize);
    }
}
