using Mox.Kaprio;

namespace Pao.Tests;

public sealed class ViewAndUiTests : IDisposable
{
    readonly Stage stage = Stage.Open(scene => scene.Add(new Camera { OrthographicSize = 5 }).LocalPosition = new Vector3(0, 0, -10));

    public void Dispose() => stage.Dispose();

    /// <summary>The view is 17.78 wide and 13.33 on a narrow screen; the thing is 2 wide.</summary>
    [Theory]
    [InlineData(ETrackMode.AreaPartiallyInView, ECameraTestType.NarrowScreen, 7.6f, true)]
    [InlineData(ETrackMode.AreaPartiallyInView, ECameraTestType.NarrowScreen, 7.7f, false)]
    [InlineData(ETrackMode.AreaPartiallyInView, ECameraTestType.RealScreen, 9.8f, true)]
    [InlineData(ETrackMode.AreaFullyInView, ECameraTestType.NarrowScreen, 5.6f, true)]
    [InlineData(ETrackMode.AreaFullyInView, ECameraTestType.NarrowScreen, 5.7f, false)]
    [InlineData(ETrackMode.AreaFullyInView, ECameraTestType.RealScreen, 7.8f, true)]
    public void A_thing_is_in_view_by_its_area_and_the_screen(ETrackMode mode, ECameraTestType screen, float x, bool isIn)
    {
        var thing = new GameObject("thing") { LocalPosition = new Vector3(x, 0, 0) };
        thing.Add(new BoxCollider2D { Size = new Vector2(2) });
        var trigger = thing.Add(new TriggerOnMainCameraViewCollider { _trackMode = mode, _cameraTestType = screen });
        stage.Frame();
        Assert.Equal(isIn, trigger.InView);
    }

    [Fact]
    public void Scrolled_into_view_and_out_it_tells_once_each()
    {
        Canvas canvas = new GameObject("canvas").Add<Canvas>();
        var heard = new List<string>();
        canvas.GameObject.Add(new TriggerOnMainCameraViewRectTransform { _trackMode = ETrackMode.AreaPartiallyInView }, t =>
        {
            t.OnEnterView.AddListener(() => heard.Add("enter"));
            t.OnLeaveView.AddListener(() => heard.Add("leave"));
        });
        canvas.Position = new Vector3(50, 0, 0);
        stage.Frame(2);
        Assert.Empty(heard);
        Camera.Main!.Position += new Vector3(50, 0, 0);
        stage.Frame(3);
        Camera.Main.Position = new Vector3(0, 0, -10);
        stage.Frame(3);
        Assert.Equal(["enter", "leave"], heard);
        Camera.Main.IsOrthographic = false;
        stage.Frame();
        Assert.Contains("only implemented for orthographic camera", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void A_round_button_misses_taps_in_its_corners()
    {
        var button = new GameObject("button", new GameObject("canvas").Add<Canvas>().GameObject);
        button.Add<RectTransform>(r => r.SizeDelta = new Vector2(400));
        button.Add<Image>();
        CircleCollider2D circle = button.Add(new CircleCollider2D { Radius = 200 });
        button.Add(new FilterCanvasRaycastsWithCollider { _collider = circle });
        int clicks = 0;
        button.Add<Button>().OnClick.AddListener(() => clicks++);
        stage.Tap(960 + 180, 540 + 180);
        Assert.Equal(0, clicks);
        stage.Tap(960 + 180, 540);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Only_canvases_in_the_scroll_window_are_on()
    {
        var window = new GameObject("window", new GameObject("canvas").Add<Canvas>().GameObject);
        window.Add<RectTransform>(r => r.SizeDelta = new Vector2(500));
        var content = new GameObject("content", window);
        content.Add<RectTransform>();
        Canvas[] pages = [.. Enumerable.Range(-1, 3).Select(i =>
        {
            var page = new GameObject("page", content);
            page.Add<RectTransform>(r => (r.SizeDelta, r.AnchoredPosition) = (new Vector2(500), new Vector2(i * 500, 0)));
            return page.Add<Canvas>();
        })];
        content.Add<CanvasScrollHider>();
        stage.Frame();
        Assert.Equal([false, true, false], pages.Select(page => page.Enabled));
        content.Rect!.AnchoredPosition = new Vector2(-500, 0);
        stage.Frame();
        Assert.Equal([false, false, true], pages.Select(page => page.Enabled));
    }

    [Fact]
    public void A_scroll_view_snaps_a_child_to_where_its_content_was()
    {
        ScrollView view = new GameObject("view", new GameObject("canvas").Add<Canvas>().GameObject).Add<ScrollView>();
        view.Content = new GameObject("content", view.GameObject).Add<RectTransform>();
        new GameObject("first", view.Content.GameObject).Add<RectTransform>();
        new GameObject("second", view.Content.GameObject).Add<RectTransform>().AnchoredPosition = new Vector2(300, -40);
        view.ScrollTo(1);
        Assert.Equal(new Vector2(-300, 40), view.Content.AnchoredPosition, (a, b) => Vector2.Distance(a, b) < 0.01f);

        // In a grid its place is known only after the frame.
        view.Content.GameObject.Add(new GridLayout { Columns = 1 });
        new GameObject("third", view.Content.GameObject).Add<RectTransform>();
        view.ScrollTo(2);
        Vector2 place = view.Content.AnchoredPosition;
        stage.Frame();
        view.ScrollTo(2);
        Assert.Equal(place, view.Content.AnchoredPosition);
    }

    [Fact]
    public void Retry_reloads_its_own_scene_and_the_menu_icon_changes()
    {
        stage.Load(scene =>
        {
            GameObject button = scene.Add("retry");
            button.Add<RetryButton>();
            button.Add(new UIMenuButton { iconMenu = scene.Add("menu"), iconClose = scene.Add("close") });
        }, "Assets/Own.scena");
        UIMenuButton menu = World.Scenes.Find<UIMenuButton>()!;
        menu.ToggleIcon();
        Assert.Equal((false, true), (menu.iconMenu.IsActive, menu.iconClose.IsActive));
        menu.ToggleIcon();
        Assert.Equal((true, false), (menu.iconMenu.IsActive, menu.iconClose.IsActive));
        // The stage's list doesn't know the scene, so asking for it is what there is to see.
        menu.Need<Button>().OnClick.Invoke();
        Assert.Contains("There is no scene 'Assets/Own.scena'", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void A_curve_swings_around_its_start_value()
    {
        var curve = new MultiDimentionalAnimationCurve(new Vector3(2)) { StartValue = new Vector3(1) };
        Assert.Equal([new Vector3(0), new Vector3(1), new Vector3(2)], [curve.ValueAt(0), curve.ValueAt(0.5f), curve.ValueAt(1)]);
    }
}
