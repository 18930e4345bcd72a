/*
 * Checks the triangles that images produce and the touches they accept, under partial filling,
 * clipping, stretched borders and fading groups. The tests mostly ask a graphic for its Shape()
 * and examine vertices and indices, so nothing has to be drawn. Covers turns such a shape into a
 * yes or no for a single point. IsHit goes through a camera instead and takes screen points, where
 * 100 units make one world unit.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Tests;

public sealed class GraphicTests
{
    /// <summary>
    /// Which points of a 100 x 100 picture show, of one in the middle of each quarter: lower left, lower right, upper right, upper left.
    /// </summary>
    [Theory]
    [InlineData(FillMethod.Horizontal, FillOrigin.Left, true, 0.5, "X--X")]
    [InlineData(FillMethod.Horizontal, FillOrigin.Right, true, 0.5, "-XX-")]
    [InlineData(FillMethod.Vertical, FillOrigin.Bottom, true, 0.5, "XX--")]
    [InlineData(FillMethod.Vertical, FillOrigin.Top, true, 0.5, "--XX")]
    [InlineData(FillMethod.Radial360, FillOrigin.Bottom, true, 0.25, "X---")]
    [InlineData(FillMethod.Radial360, FillOrigin.Bottom, false, 0.25, "-X--")]
    [InlineData(FillMethod.Radial360, FillOrigin.Right, true, 0.5, "XX--")]
    [InlineData(FillMethod.Radial360, FillOrigin.Top, false, 0.75, "XX-X")]
    [InlineData(FillMethod.Radial360, FillOrigin.Left, true, 1, "XXXX")]
    [InlineData(FillMethod.Radial180, FillOrigin.Bottom, true, 0.5, "X--X")]
    [InlineData(FillMethod.Radial180, FillOrigin.Left, false, 0.5, "XX--")]
    [InlineData(FillMethod.Radial90, FillOrigin.BottomLeft, true, 0.6, "X-XX")]
    [InlineData(FillMethod.Radial90, FillOrigin.TopRight, false, 0.4, "---X")]
    [InlineData(FillMethod.Radial90, FillOrigin.TopRight, true, 1, "XXXX")]
    public void A_filled_image_shows_a_part(FillMethod method, FillOrigin origin, bool clockwise, float amount, string expected)
    {
        using Stage stage = Stage.Open(scene => scene.Add(new Image
        {
            FillMethod = method,
            FillOrigin = origin,
            FillClockwise = clockwise,
            FillAmount = amount,
        }));
        // The image has no canvas above it, so its shape is in plain units from -50 to 50.
        GraphicShape shape = World.Scenes.Find<Image>()!.Shape();

        // The heights are 24 and not 25 to keep the points off the diagonals, where triangles may
        // meet and Covers sees nothing. For Radial90 from BottomLeft at 0.6, the sweep is 54
        // degrees from straight up: the upper right point at about 45 is in, the lower right one
        // at about 71 is out.
        string shown = string.Concat(new Vector2[]
            { new(-25, -24), new(25, -24), new(25, 24), new(-25, 24) }.Select(p => Covers(shape, p) ? 'X' : '-'));
        Assert.Equal(expected, shown);
        // A part must show its own piece of the picture, not the whole picture squeezed. Texture
        // coordinates therefore follow from the position alone, with y turned over: (-50, 50)
        // gives (0, 0).
        foreach (VertexPositionColorTexture v in shape.Vertices)
            Assert.Equal(new Vector2(v.Position.X / 100 + 0.5f, 0.5f - v.Position.Y / 100), v.TextureCoordinate,
                (a, b) => Vector2.Distance(a, b) < 0.001f);
    }

    [Fact]
    public void A_clip_area_cuts_also_a_turned_picture_and_what_is_touched()
    {
        Image image = null!;
        Camera camera = null!;
        using Stage stage = Stage.Open(scene =>
        {
            camera = scene.Add<Camera>(c => c.GameObject.LocalPosition = new(0, 0, -10));
            Canvas canvas = scene.Add<Canvas>();
            GameObject window = scene.Add("window", canvas.GameObject);
            // In world units the window reaches 0.5 to the sides and 0.2 up and down.
            window.Add<ClipArea>().GameObject.Rect!.Size = new(100, 40);
            image = scene.Add("picture", window).Add<Image>();
            image.GameObject.LocalAngle = 45;
        });
        GraphicShape shape = image.Shape();
        Assert.True(Covers(shape, new(0.4f, 0.19f)));
        Assert.False(Covers(shape, new(0, 0.21f)));
        // Turned by 45 degrees, the picture holds the points with |x| + |y| below 0.707. This one
        // adds up to 0.705, so only the clip area at 0.2 can remove it.
        Assert.False(Covers(shape, new(0.49f, 0.215f)));
        // 15 units above the middle of the screen are 0.15 and inside the window; 25 are 0.25 and
        // outside, though still on the picture.
        Assert.True(image.IsHit(camera, new(960, 555)));
        Assert.False(image.IsHit(camera, new(960, 565)));

        // Two world units up, the picture is wholly outside the window and has no triangles left.
        image.GameObject.LocalPosition = new(0, 200, 0);
        Assert.Equal(0, image.Shape().Indices.Length);
    }

    [Fact]
    public void Borders_keep_their_size_while_the_middle_stretches()
    {
        using Stage stage = Stage.Open(scene => scene.Add<Image>(image =>
        {
            // The source is the right half of the texture, so u runs from 0.5 to 1. The shape is
            // worked out without a texture.
            image.Sprite = new Sprite { Texture = null!, Size = new(0.5f), Source = new(0.5f, 0, 0.5f, 1) };
            image.Borders = new Edges(10);
            image.Rect.Size = new(300, 100);
        }));
        foreach (VertexPositionColorTexture v in World.Scenes.Find<Image>()!.Shape().Vertices)
        {
            float fromLeft = v.Position.X + 150;
            // Vertices at 0, 10, 290 and 300 get 0.5, 0.6, 0.9 and 1. One inside the stretched
            // middle would fail: at 150 the formula gives -0.5.
            float expected = fromLeft <= 10 ? 0.5f + fromLeft / 100 : 1 - (300 - fromLeft) / 100;
            Assert.Equal(expected, v.TextureCoordinate.X, 0.001);
        }
    }

    [Fact]
    public void Groups_fade_what_they_hold_and_let_fingers_through()
    {
        Camera camera = null!;
        CanvasGroup outer = null!, inner = null!;
        Image image = null!;
        using Stage stage = Stage.Open(scene =>
        {
            camera = scene.Add<Camera>(c => c.GameObject.LocalPosition = new(0, 0, -10));
            outer = scene.Add<Canvas>().GameObject.Add(new CanvasGroup { Alpha = 0.5f });
            inner = scene.Add("inner", outer.GameObject).Add(new CanvasGroup { Alpha = 0.5f });
            image = scene.Add("picture", inner.GameObject).Add<Image>();
        });
        // Nested groups multiply: 0.5 x 0.5 x 255 is about 64. With the outer group ignored, only
        // one 0.5 is left, about 128.
        Assert.Equal(64, image.Shape().Vertices[0].Color.A, 1f);
        inner.IgnoresOuterGroups = true;
        Assert.Equal(128, image.Shape().Vertices[0].Color.A, 1f);

        outer.BlocksTouches = false;
        // The inner group still ignores the outer one here, so the outer BlocksTouches has no
        // effect until the next line restores the link.
        Assert.True(image.IsHit(camera, new(960, 540)));
        inner.IgnoresOuterGroups = false;
        Assert.False(image.IsHit(camera, new(960, 540)));
    }

    /// <summary>
    /// A point is covered if it lies on the same side of a triangle's three edges. Both windings
    /// count, points exactly on an edge don't, and a shape without indices covers nothing.
    /// </summary>
    static bool Covers(GraphicShape shape, Vector2 point)
    {
        for (int i = 0; i < shape.Indices.Length; i += 3)
        {
            float a = Side(0, 1), b = Side(1, 2), c = Side(2, 0);
            if (a > 0 && b > 0 && c > 0 || a < 0 && b < 0 && c < 0) return true;

            float Side(int from, int to)
            {
                Vector3 start = shape.Vertices[shape.Indices[i + from]].Position, end = shape.Vertices[shape.Indices[i + to]].Position;
                // Cross product of the edge and the way to the point, positive if the point is to
                // the left: from (0, 0) to (1, 0), the point (0, 1) gives 1.
                return (end.X - start.X) * (point.Y - start.Y) - (end.Y - start.Y) * (point.X - start.X);
            }
        }
        return false;
    }
}
