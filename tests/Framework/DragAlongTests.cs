using Mox.Kaprio;

namespace Pao.Tests;

/// <summary>A straight line from the middle of the screen 8 units to the right.</summary>
public sealed class DragAlongTests : IDisposable
{
    readonly Stage stage;
    readonly List<float> progress = [];
    DragAlong marker = null!;

    public DragAlongTests() => stage = Stage.Open(scene =>
    {
        scene.Add<Camera>().LocalPosition = new Vector3(0, 0, -10);
        PathLine line = scene.Add(new PathLine { Points = [Vector3.Zero, new Vector3(8, 0, 0)], IsSmooth = false });
        GameObject piece = scene.Add("marker", scene.Add<Canvas>().GameObject);
        piece.Add<Image>();
        marker = piece.Add(new DragAlong { _splineContainer = line });
        marker.DragProgressReached.AddListener(progress.Add);
    });

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_follows_the_finger_and_tells_of_each_move_once()
    {
        var events = new List<string>();
        marker.OnDragStart.AddListener(_ => events.Add("start"));
        marker.OnDragEnd.AddListener(_ => events.Add("end"));
        stage.Press(960, 540);
        stage.MoveTo(1360, 700);
        stage.Wait(0.5f);
        Assert.Equal(4, marker.Position.X, 0.02f);
        Assert.Equal(0, marker.Position.Y, 0.001f);
        Assert.Equal([0.5f], progress);
        marker.GameObject.IsActive = false;
        stage.Release();
        Assert.Equal(["start", "end"], events);
    }

    [Fact]
    public void It_goes_on_with_the_first_finger_when_another_one_slid_over_it()
    {
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        first.Press(new(960, 540));
        first.MoveTo(new(1060, 540));
        second.Press(new(1060, 540));
        second.MoveTo(new(1100, 540));
        second.Release();
        first.MoveTo(new(1360, 540));
        stage.Wait(0.5f);
        Assert.Equal(4, MathF.Round(marker.Position.X, 1));
    }

    [Fact]
    public void It_stays_with_the_finger_that_took_it_last()
    {
        int ends = 0;
        marker.OnDragEnd.AddListener(_ => ends++);
        ScriptedFinger first = stage.Finger(), second = stage.Finger(1);
        first.Press(new(960, 540));
        first.MoveTo(new(1060, 540));
        second.Press(new(1060, 540));
        second.MoveTo(new(1160, 540));
        first.MoveTo(new(1700, 540));
        first.Release();
        second.MoveTo(new(1360, 540));
        stage.Wait(0.5f);
        Assert.Equal((4, 0), (MathF.Round(marker.Position.X, 1), ends));
        second.Release();
        Assert.Equal(1, ends);
    }

    [Fact]
    public void Forced_on_it_never_goes_back_and_half_the_line_at_most()
    {
        marker._forcedProgressing = true;
        stage.Press(960, 540);
        stage.MoveTo(1760, 540);
        stage.Wait(0.2f);
        Assert.Equal(0.5f, progress[0], 0.003f);
        Assert.Equal(1, progress[^1]);
        stage.MoveTo(1000, 540);
        stage.Wait(0.2f);
        Assert.Equal(8, marker.Position.X, 0.001f);
        stage.Release();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void With_a_largest_step_it_creeps_after_the_finger(bool forced)
    {
        (marker._limitMaxStep, marker.MaxStep, marker._forcedProgressing) = (true, 0.04f, forced);
        stage.Press(960, 540);
        stage.MoveTo(1360, 540);
        stage.Wait(1);
        Assert.InRange(marker.Position.X, 1.5f, 2.5f);
        stage.Wait(2);
        Assert.Equal(4, marker.Position.X, 0.02f);
        stage.Release();
    }

    [Fact]
    public void It_finds_its_line_where_the_room_was_carried()
    {
        foreach (GameObject root in marker.GameObject.Scene.Roots) root.Position += new Vector3(50, 0, 0);
        stage.Press(960, 540);
        stage.MoveTo(1160, 540);
        stage.Wait(0.1f);
        Assert.Equal(52, marker.Position.X, 0.02f);
        stage.Release();
    }
}
