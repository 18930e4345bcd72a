/*
 * Checks Spline, which turns points into a line addressed by a fraction of its length from 0 to 1,
 * and the PathLine, PathFollower and MoveAlong that use such lines in a scene. The first three
 * tests need no stage, while the last one lets time pass while its line moves.
 */
namespace Pao.Tests;

public sealed class SplineTests
{
    static readonly Vector3[] Hill = [new(0, 0, 0), new(1, 4, 0), new(9, 4, 0), new(10, 0, 0)];

    /// <summary>
    /// Compares by distance, as results on a curve are not exact.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual, float by = 0.01f) =>
        Assert.True((expected - actual).Length() < by, $"{actual}, not {expected}");

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void Runs_evenly_through_its_points(bool isSmooth, bool isClosed)
    {
        var line = new Spline(Hill, isSmooth, isClosed);
        foreach (Vector3 point in Hill) Near(point, line.PositionAt(line.Nearest(point)));
        Near(isClosed ? Hill[0] : Hill[^1], line.PositionAt(1));
        for (int i = 0; i < 100; i++)
        {
            float step = Vector3.Distance(line.PositionAt(i / 100f), line.PositionAt((i + 1) / 100f));
            // The straight distance between two places 1/100 apart cannot exceed the way along the
            // line, but is shorter across a bend. So the upper limit is tight and the lower one
            // loose.
            Assert.InRange(step, line.Length * 0.007f, line.Length * 0.0101f);
        }
    }

    [Fact]
    public void Tells_where_it_leads_and_which_side_is_up()
    {
        var line = new Spline(Hill);
        Near(Vector3.UnitX, line.DirectionAt(0.5f));
        Near(Vector3.UnitY, line.UpAt(0.5f));
        Assert.True(line.DirectionAt(0).Y > 0.8f && line.DirectionAt(1).Y < -0.8f);
        // A line straight into the depth still needs an up of its own, here Y.
        Near(Vector3.UnitY, new Spline([Vector3.Zero, Vector3.UnitZ]).UpAt(0.5f));
    }

    [Fact]
    public void A_drag_along_a_winding_line_does_not_leap_across()
    {
        var hairpin = new Spline([new(0, 0, 0), new(10, 0, 0), new(10, 1, 0), new(0, 1, 0)], isSmooth: false);
        var finger = new Vector3(2, 0.9f, 0);
        // The line is 10 + 1 + 10 = 21 long. The finger is closest to the way back, 10 + 1 + 8 =
        // 19 along.
        Assert.Equal(19 / 21f, hairpin.Nearest(finger), 0.001f);
        // From 0.12 with a reach of 0.1, the search covers 0.02 to 0.22, all on the first leg.
        // There the closest place is 2 along, though the other leg is nearer.
        Assert.Equal(2 / 21f, hairpin.Nearest(finger, from: 0.12f, reach: 0.1f), 0.001f);
    }

    [Fact]
    public void Followers_and_tweens_stay_on_a_line_that_moves()
    {
        using Stage stage = Stage.Open(_ => { });
        PathLine track = new GameObject("track")
            .Add(new PathLine { Points = [new(0, 0, 0), new(0, 4, 0)], IsSmooth = false });
        PathFollower train = new GameObject("train").Add(new PathFollower { Line = track, Fraction = 0.5f, TurnsWithLine = true });
        var bird = new GameObject("bird") { LocalPosition = new(-4, 0, 0) };
        bird.MoveAlong(track, 1, Ease.Linear, fromHere: true);
        stage.Wait(0.25f);
        // The way to the line counts too: 4 to its start and 4 along it make 8, of which a quarter
        // is 2.
        Near(new(-2, 0, 0), bird.Position, 0.05f);
        track.LocalPosition = new(10, 0, 0);
        stage.Wait(0.75f);
        Near(new(10, 4, 0), bird.Position);
        // The follower is taken along to X 10 without being told, halfway up the line, and turned
        // by 90 degrees because the line leads upwards.
        Near(new(10, 2, 0), train.Position);
        Assert.Equal(90, train.GameObject.Angle, 0.01f);
    }
}
