/*
 * Checks scroll views by dragging with a simulated finger, alone, nested in one another and tied
 * to a bar. AddView builds the view and its content, and the stage then plays touches and time.
 * Scroll positions run from 0 to 1 over the part of the content that doesn't fit, so a drag
 * changes them by its length divided by content size minus view size. Ranges leave room for the
 * start of a drag and for slowing down.
 */
namespace Pao.Tests;

public sealed class ScrollViewTests
{
    [Fact]
    public void It_follows_the_finger_glides_on_and_comes_back_from_beyond_its_edge()
    {
        ScrollView view = null!;
        using Stage stage = Stage.Open(scene => view = AddView(scene, scene.AddScreen(), "view", new(1000, 300), new(3000, 300)));
        Assert.Equal(0, view.ScrollPosition.X);

        stage.Press(1300, 540);
        stage.MoveTo(900, 540, 0.2f);
        float held = view.ScrollPosition.X;
        // The finger moves 400 of the 2000 units that can scroll, so 0.2 is the most it can reach.
        Assert.InRange(held, 0.15f, 0.2f);
        stage.Release();
        stage.Wait(0.5f);
        Assert.InRange(view.ScrollPosition.X, held + 0.1f, 0.9f);

        view.ScrollPosition = Vector2.Zero;
        stage.Press(700, 540);
        stage.MoveTo(1300, 540, 0.2f);
        // The view's left edge is 960 - 500 = 460. Pulled 600 past the beginning, the content
        // follows by half of that at most, and returns after the release.
        Assert.InRange(view.Content.WorldRect.X - 460, 50, 300);
        stage.Release();
        stage.Wait(2);
        Assert.Equal(460, view.Content.WorldRect.X, 0.1);
    }

    [Fact]
    public void A_drag_across_its_direction_moves_the_view_around_it()
    {
        ScrollView rows = null!, row = null!;
        int taps = 0;
        using Stage stage = Stage.Open(scene =>
        {
            rows = AddView(scene, scene.AddScreen(), "rows", new(1000, 800), new(1000, 2000));
            (rows.Horizontal, rows.Inertia) = (false, false);
            row = AddView(scene, rows.Content.GameObject, "row", new(1000, 300), new(3000, 300));
            (row.Vertical, row.Inertia) = (false, false);
            row.Content.GameObject.Add<Image>();
            row.Content.GameObject.Add<Button>(b => b.OnClick.Add(row, r => r.Velocity = Vector2.Zero));
        });
        row.Content.Need<Button>().OnClick.AddListener(() => taps++);
        rows.ScrollTo(row.GameObject.Rect!);
        Assert.Equal(0.5f, rows.ScrollPosition.Y, 0.001);

        stage.Drag(new(960, 540), new(960, 780));
        stage.Wait(1);
        // 240 of 1200 units are 0.2, so about 0.3 is left of 0.5. Dragging up lowers the value, as
        // 0 is the bottom.
        Assert.InRange(rows.ScrollPosition.Y, 0.28f, 0.37f);
        Assert.Equal(0, row.ScrollPosition.X);
        rows.ScrollTo(row.GameObject.Rect!);
        stage.Drag(new(1260, 540), new(960, 540));
        Assert.InRange(row.ScrollPosition.X, 0.1f, 0.16f);
        // The sideways drag leaves the outer view in place, and neither drag counts as a tap on
        // the button below the finger.
        Assert.Equal((0.5f, 0), (rows.ScrollPosition.Y, taps));
    }

    [Fact]
    public void A_bar_and_its_view_move_each_other()
    {
        ScrollView view = null!;
        Scrollbar bar = null!;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject screen = scene.AddScreen();
            view = AddView(scene, screen, "view", new(1000, 300), new(4000, 300));
            RectTransform line = scene.AddRect(screen, "bar", new(1000, 150), 0, -400);
            line.GameObject.Add<TouchPane>();
            RectTransform handle = scene.AddRect(line.GameObject, "handle", Vector2.Zero);
            (handle.AnchorMin, handle.AnchorMax) = (Vector2.Zero, Vector2.One);
            view.HorizontalBar = bar = line.GameObject.Add(new Scrollbar { Handle = handle });
        });
        stage.Frame();
        // A quarter of the content is visible, so the handle takes a quarter of the bar's 1000
        // units.
        Assert.Equal(250, bar.Handle!.Size.X, 0.1);

        // The handle starts at 460 to 710, so the finger lands on it. It has 750 units to travel,
        // and 375 make 0.5.
        stage.Drag(new(500, 140), new(875, 140));
        Assert.Equal(0.5f, view.ScrollPosition.X, 0.01);
        view.ScrollPosition = Vector2.One;
        stage.Frame();
        Assert.Equal(1, bar.Value, 0.001);
        bar.Value = 0.25f;
        stage.Frame();
        Assert.Equal(0.25f, view.ScrollPosition.X, 0.001);

        view.Velocity = new(-1000, 0);
        stage.Wait(0.5f);
        // Half a second at 1000 units would cover 500 of 3000, from 0.25 to 0.417 at most; slowing
        // down makes it less.
        Assert.InRange(bar.Value, 0.33f, 0.42f);
    }

    static ScrollView AddView(SceneBuilder scene, GameObject parent, string name, Vector2 size, Vector2 contentSize)
    {
        RectTransform frame = scene.AddRect(parent, name, size);
        // The offset puts the left edges of content and view together: (3000 - 1000) / 2 = 1000.
        // Vertically the content stays centred.
        RectTransform content = scene.AddRect(frame.GameObject, "content", contentSize, (contentSize.X - size.X) / 2);
        return frame.GameObject.Add(new ScrollView { Content = content });
    }
}
