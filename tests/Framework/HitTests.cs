using Mox.Kaprio;

namespace Pao.Tests;

public sealed class HitTests
{
    [Fact]
    public void A_touch_hits_a_canvas_only_on_its_own_pieces()
    {
        Canvas left = null!, right = null!;
        using Stage stage = Stage.Open(scene =>
        {
            left = AddCanvas(scene, 200);
            right = AddCanvas(scene, 1000);
        });
        var onLeft = new Touch(0, TouchPhase.Ended, new Vector2(250, 550));
        var between = new Touch(1, TouchPhase.Began, new Vector2(700, 550));
        Assert.True(onLeft.HitCanvasUI(left));
        Assert.False(onLeft.HitCanvasUI(right));
        Assert.False(between.HitCanvasUI(left));
        Assert.True(new Gesture { Position = new Vector2(1050, 550) }.DidHitCanvasUI(right));

        var hits = new List<PickHit>();
        left.Raycast(onLeft, hits);
        right.Raycast(onLeft, hits);
        Assert.Equal(["front", "back"], hits.Select(hit => hit.GameObject.Name));
    }

    [Fact]
    public void A_tracker_knows_of_a_drag_while_it_lasts()
    {
        DragTracker tracker = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            tracker = scene.AddPatch("strip", 0, 0, 1920, 1080).Add<DragTracker>();
        });
        stage.Press(500, 500);
        Assert.False(tracker.IsBeingDragged);
        stage.MoveTo(900, 500, 0.2f);
        Assert.True(tracker.IsBeingDragged);
        stage.Release();
        Assert.False(tracker.IsBeingDragged);
    }

    static Canvas AddCanvas(SceneBuilder scene, float x)
    {
        Canvas canvas = scene.Add("canvas").Add<Canvas>(canvas => canvas.Kind = CanvasKind.Screen);
        foreach (string name in (string[])["back", "front"])
            scene.Add(name, canvas.GameObject).Add<Image>().Rect.Pin(0, 0, new Vector2(x, 500));
        return canvas;
    }
}
