using Mox.Kaprio;

namespace Pao.Tests;

public sealed class GeometryTests
{
    public static TheoryData<RectF, RectF, RectF> Pairs => new()
    {
        { new(0, 0, 2, 2), new(1, 1, 2, 2), new(1, 1, 1, 1) },
        { new(0, 0, 4, 4), new(1, 1, 2, 1), new(1, 1, 2, 1) },
        { new(0, 0, 1, 1), new(1, 0, 1, 1), default },
        { new(0, 0, 1, 1), new(0, -3, 1, 1), default },
    };

    [Theory]
    [MemberData(nameof(Pairs))]
    public void Rectangles_meet_only_where_they_share_an_area(RectF a, RectF b, RectF overlap)
    {
        Assert.Equal(overlap != default, GeomHelpers.IntersectRects(a, b, out RectF found));
        Assert.Equal(overlap, found);
        Assert.Equal(overlap != default, b.IntersectsWith(a));
    }

    [Fact]
    public void An_area_holds_all_rectangles()
    {
        RectF[] rects = [new(0, 0, 1, 1), new(2, -1, 1, 1)];
        Assert.Equal(new RectF(0, -1, 3, 2), TransformUtils.SeekArea(rects));
        Assert.Equal(new Vector2(1.5f, 0), TransformUtils.SeekCenter(rects));
        Assert.Equal(default, TransformUtils.SeekArea(Array.Empty<RectF>()));
    }

    [Fact]
    public void A_container_covers_its_children_and_leaves_them_in_place()
    {
        using Stage stage = Stage.Open(_ => { });
        GameObject strip = new("strip") { LocalScale = new Vector3(0.01f), Position = new Vector3(7, 8, 9) };
        RectTransform container = strip.Add<RectTransform>(rect => rect.Pivot = new Vector2(0.25f, 0.5f));
        GameObject big = Child(new RectF(0, 0, 2, 2)), small = Child(new RectF(3, 1, 1, 1));

        container.ResizeToChildren();
        AssertClose(new RectF(0, 0, 4, 2), container.WorldRect);
        AssertClose(new RectF(0, 0, 2, 2), big.Rect!.WorldRect);
        AssertClose(new RectF(3, 1, 1, 1), small.Rect!.WorldRect);
        Assert.Equal(9, strip.Position.Z, 4);
        Assert.Equal(80_000, container.AreaSize(), 0);

        GameObject Child(RectF area)
        {
            GameObject child = new("child", strip);
            child.Add<RectTransform>().SizeDelta = area.Size * 100;
            child.Position = new Vector3(area.Center, 9);
            return child;
        }
    }

    [Fact]
    public void An_orthographic_camera_tells_what_it_sees()
    {
        using Stage stage = Stage.Open(scene => scene.AddCamera());
        Camera camera = Camera.Main!;
        camera.Position = new Vector3(10, 0, -10);
        camera.OrthographicSize = 4.5f;
        AssertClose(new RectF(2, -4.5f, 16, 9), camera.GetOrthoGraphicViewWorldRect());
        camera.IsOrthographic = false;
        Assert.Throws<Exception>(() => camera.GetOrthoGraphicViewWorldRect());
    }

    [Fact]
    public void Drawings_keep_their_share_of_a_canvas()
    {
        using Stage stage = Stage.Open(_ => { });
        Canvas canvas = new GameObject("canvas").Add<Canvas>();
        canvas.GameObject.Rect!.SizeDelta = new Vector2(1000, 769.5f);
        Assert.True(SVGUtils.TryGetSize(new Vector2(300, 150), canvas, out Vector2 size));
        Assert.Equal(new Vector2(150, 75), size);
        Assert.False(SVGUtils.TryGetSize(new Vector2(300, 150), null, out size));
        Assert.Equal(Vector2.Zero, size);

        Canvas inner = new GameObject("inner", canvas.GameObject).Add<Canvas>();
        Assert.Same(canvas, SVGUtils.FindScreenCanvas(new GameObject("image", inner.GameObject).Add<Image>()));
    }

    static void AssertClose(RectF expected, RectF actual)
    {
        Assert.True(Vector2.Distance(expected.Min, actual.Min) < 1e-4f && Vector2.Distance(expected.Max, actual.Max) < 1e-4f,
            $"{expected} expected, but it is {actual}");
    }
}
