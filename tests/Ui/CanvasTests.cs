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
                canvas.GameObject.IsActive = false;
            }
        });

        AssertNear(new(-9.6f, -5.4f, 19.2f, 10.8f), RectOf("World"));
        AssertNear(new(0, 0, 1920, 1080), RectOf("Screen"));
        AssertNear(new(-9.6f, -5.4f, 19.2f, 10.8f), RectOf("Camera"));
        Find("Camera").IsActive = true;
        AssertNear(new(-6.6f, -5.4f, 19.2f, 10.8f), RectOf("Camera"));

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
        Assert.Equal(0.02f, page.ScaleFactor, 0.0001);

        camera.Position = new(5, 1, -10);
        camera.OrthographicSize = 2.7f;
        stage.Frame();
        AssertNear(new(0.2f, -1.7f, 9.6f, 5.4f), page.GameObject.Rect.WorldRect);

        page.Get<CanvasScaler>()!.Enabled = false;
        page.LocalScale = Vector3.One;
        page.GameObject.SetParent(strip.GameObject, keepWorldPlace: false);
        page.Position = new(30, 0, 0);
        stage.Frame();
        Assert.False(page.IsRoot);
        AssertNear(new(25.2f, -2.7f, 9.6f, 5.4f), page.GameObject.Rect.WorldRect);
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
            front.GameObject.LocalPosition = new(0, 0, 500);
        });
        Assert.Equal([back, front, raised], InOrder());

        raised.Canvas!.OverrideSorting = false;
        Assert.Equal([back, raised, front], InOrder());

        raised.Canvas.Enabled = false;
        Assert.False(raised.IsShownBy(camera));
        Assert.True(front.IsShownBy(camera));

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
        Camera screen = Assert.Single(Camera.All, image.IsShownBy);
        Assert.Same(screen, Camera.All[^1]);
        Assert.NotSame(screen, Camera.Main);
        Assert.True(image.IsHit(screen, new(1910, 10)));
        Assert.False(image.IsHit(screen, new(1810, 10)));

        image.Canvas!.GameObject.IsActive = false;
        stage.Frame();
        Assert.Single(Camera.All);
    }

    static void AssertNear(RectF expected, RectF actual)
    {
        float distance = Vector2.Distance(expected.Min, actual.Min) + Vector2.Distance(expected.Max, actual.Max);
        Assert.True(distance < 0.01f, $"expected {expected}, but it is {actual}");
    }
}
