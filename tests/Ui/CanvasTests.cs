/*
 * Checks where canvases lie, how large they are and in what order their pictures are drawn. A test
 * builds its scene in the callback of Stage.Open, changes some objects and reads back rectangles,
 * sort keys or hits, with stage.Frame() in between where the result needs an update. World.Scenes
 * and Camera.All are static, so the tests look things up there instead of being handed them. The
 * expected numbers rest on 100 design units to a world unit for world canvases and on 1920 x 1080
 * units for the screen.
 */
namespace Pao.Tests;

public sealed class CanvasTests
{
    [Fact]
    public void Design_units_and_the_screens_size_hold_for_every_kind_before_it_ever_wakes()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<Camera>(camera => camera.GameObject.LocalPosition = new(3, 0, -10));
            foreach (CanvasKind kind in Enum.GetValues<CanvasKind>())
            {
                Canvas canvas = scene.Add<Canvas>(c => c.Kind = kind);
                canvas.GameObject.Name = kind.ToString();
                // Switched off while the scene is still being built, so the rectangles below come
                // from canvases that haven't woken.
                canvas.GameObject.IsActive = false;
            }
        });

        AssertNear(new(-9.6f, -5.4f, 19.2f, 10.8f), RectOf("World"));
        AssertNear(new(0, 0, 1920, 1080), RectOf("Screen"));
        // Asleep, the camera canvas lies around the origin like a world canvas. Once active, its
        // left edge is the camera's 3 minus half the width, 9.6, which gives -6.6 without a frame
        // in between.
        AssertNear(new(-9.6f, -5.4f, 19.2f, 10.8f), RectOf("Camera"));
        Find("Camera").IsActive = true;
        AssertNear(new(-6.6f, -5.4f, 19.2f, 10.8f), RectOf("Camera"));

        // Asking for a Canvas as well keeps out a root that only shares the name, as Single throws
        // on a second match.
        GameObject Find(string name) => World.Scenes.All[0].Roots.Single(root => root.Name == name && root.Get<Canvas>() is not null);
        RectF RectOf(string name) => Find(name).Rect!.WorldRect;
    }

    [Fact]
    public void A_canvas_follows_its_camera_until_it_hangs_in_another_one_and_then_keeps_its_size()
    {
        Camera camera = null!;
        Canvas strip = null!, page = null!;
        using Stage stage = Stage.Open(scene =>
        {
            camera = scene.Add<Camera>(c => c.GameObject.LocalPosition = new(0, 0, -10));
            strip = scene.Add<Canvas>();
            page = scene.Add<Canvas>(c => c.Kind = CanvasKind.Camera);
            page.GameObject.Add<CanvasScaler>(s => s.ReferenceSize = new(960, 540));
        });
        Assert.Equal(new Vector2(960, 540), page.GameObject.Rect!.Size);
        // The camera sees 19.2 x 10.8 world units, so a reference width of 960 needs 19.2 / 960 =
        // 0.02 a unit.
        Assert.Equal(0.02f, page.ScaleFactor, 0.0001);

        camera.Position = new(5, 1, -10);
        // The orthographic size is half the height seen: 2.7 gives a view of 9.6 x 5.4, and around
        // (5, 1) its lower left corner is (5 - 4.8, 1 - 2.7).
        camera.OrthographicSize = 2.7f;
        stage.Frame();
        AssertNear(new(0.2f, -1.7f, 9.6f, 5.4f), page.GameObject.Rect.WorldRect);

        page.Need<CanvasScaler>().Enabled = false;
        // The page now inherits the strip's scale of 0.01, so its own must be 1: 960 units become
        // 9.6 and the left edge is 30 - 4.8 = 25.2, wherever the camera is.
        page.LocalScale = Vector3.One;
        page.GameObject.SetParent(strip.GameObject, keepWorldPlace: false);
        page.Position = new(30, 0, 0);
        stage.Frame();
        Assert.False(page.IsRoot);
        AssertNear(new(25.2f, -2.7f, 9.6f, 5.4f), page.GameObject.Rect.WorldRect);
    }

    [Fact]
    public void Pages_that_are_off_can_be_laid_side_by_side_in_a_strip_that_then_fits_them()
    {
        GameObject strip = null!, sky = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            sky = scene.Add<Canvas>().GameObject;
            strip = scene.AddRect(sky, "strip", new(100), 50, 20).GameObject;
        });
        stage.Load(scene =>
        {
            for (int i = 0; i < 3; i++)
            {
                Canvas page = scene.Add<Canvas>(c => c.Kind = i == 0 ? CanvasKind.World : CanvasKind.Camera);
                // The size set here lasts for the world page alone, 1000 units or 10 wide. The two
                // camera pages still measure 19.2 below, not 15 and 20.
                page.GameObject.Rect!.Size = new(1000 + i * 500, 1080);
                scene.AddRect(page.GameObject, "sun", new(100)).Pin(1, 1);
            }
        }, "Assets/Pages.scena", additive: true);

        float edge = 0;
        // ToArray takes the pages down first, because SetParent moves them out of the roots that
        // the query walks.
        foreach (GameObject page in World.Scenes.Get("Pages")!.Roots.Where(root => root.Get<Canvas>() is not null).ToArray())
        {
            page.IsActive = false;
            page.LocalScale = Vector3.One;
            page.SetParent(strip, keepWorldPlace: false);
            // Read only after the scale and the parent are set, as both decide the width in world
            // units.
            float width = page.Rect!.WorldRect.Width;
            page.Position = new(edge + width / 2, 1, 0);
            edge += width;
        }
        Assert.Equal(["0 to 10", "10 to 29.2", "29.2 to 48.4"], Spans());

        // Stretches the strip over its pages, which meanwhile hang elsewhere.
        GameObject[] pages = [.. strip.Children];
        // Goes through the copied array, since the strip's children change with each new parent.
        // Setting Parent keeps the place in the world, unlike SetParent with keepWorldPlace false.
        foreach (GameObject page in pages) page.Parent = sky;
        strip.Rect!.Size = new(4840, 1080);
        strip.Position = new(24.2f, 1, 0);
        foreach (GameObject page in pages) page.Parent = strip;
        AssertNear(new(0, -4.4f, 48.4f, 10.8f), strip.Rect.WorldRect);
        Assert.Equal(["0 to 10", "10 to 29.2", "29.2 to 48.4"], Spans());
        // The sun is 1 x 1 in the upper right corner of the second page, whose right edge is 29.2
        // and top 6.4, so its middle is half a unit inside both.
        Assert.Equal(new Vector2(28.7f, 5.9f), pages[1].Children[0].Rect!.WorldRect.Center, (a, b) => Vector2.Distance(a, b) < 0.001f);

        string[] Spans() => [.. strip.Children.Select(page => page.Rect!.WorldRect)
            .Select(r => FormattableString.Invariant($"{r.X:0.##} to {r.Right:0.##}"))];
    }

    [Fact]
    public void Layer_and_order_come_from_the_nearest_canvas_with_its_own_sorting_then_the_hierarchy_decides()
    {
        Image back = null!, raised = null!, front = null!;
        Camera camera = null!;
        using Stage stage = Stage.Open(scene =>
        {
            camera = scene.Add<Camera>();
            Canvas page = scene.Add<Canvas>(c => c.SortingOrder = 3);
            back = scene.Add("back", page.GameObject).Add<Image>();
            Canvas inner = scene.Add("inner", page.GameObject).Add<Canvas>(c => (c.OverrideSorting, c.SortingOrder) = (true, 4));
            raised = scene.Add("raised", inner.GameObject).Add<Image>();
            front = scene.Add("front", page.GameObject).Add<Image>();
            // Depth must not count: front keeps its place in the order although it is moved 500
            // along z.
            front.GameObject.LocalPosition = new(0, 0, 500);
        });
        Assert.Equal([back, front, raised], InOrder());

        // Canvas is the nearest one above the picture, here inner. Without its own sorting raised
        // falls back to the page's order 3 and stands between back and front, as in the hierarchy.
        raised.Canvas!.OverrideSorting = false;
        Assert.Equal([back, raised, front], InOrder());

        raised.Canvas.Enabled = false;
        Assert.False(raised.IsShownBy(camera));
        Assert.True(front.IsShownBy(camera));

        // The pictures go in with an order no assertion expects, so equal keys, which OrderBy
        // leaves as they came, would fail.
        Image[] InOrder() => [.. new[] { front, raised, back }.OrderBy(image => image.SortKey(camera))];
    }

    [Fact]
    public void Only_the_screens_own_camera_shows_a_screen_canvas()
    {
        Image image = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<Camera>();
            Canvas canvas = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen);
            image = scene.Add("picture", canvas.GameObject).Add<Image>();
            image.Rect.Pin(1, 0);
        });
        // Fails if the scene's own camera shows the picture too, as Single wants exactly one
        // match.
        Camera screen = Assert.Single(Camera.All, image.IsShownBy);
        Assert.Same(screen, Camera.All[^1]);
        Assert.NotSame(screen, Camera.Main);
        Assert.True(image.IsHit(screen, new(1910, 10)));
        // The picture is 100 wide and pinned to the lower right corner, so it starts at x = 1820.
        Assert.False(image.IsHit(screen, new(1810, 10)));

        image.Canvas!.GameObject.IsActive = false;
        stage.Frame();
        Assert.Single(Camera.All);
    }

    static void AssertNear(RectF expected, RectF actual)
    {
        // Adds up the errors of two opposite corners, so a wrong place and a wrong size both
        // count.
        float distance = Vector2.Distance(expected.Min, actual.Min) + Vector2.Distance(expected.Max, actual.Max);
        Assert.True(distance < 0.01f, $"expected {expected}, but it is {actual}");
    }
}
