namespace Pao.Tests;

public sealed class PaintingTests
{
    static readonly Texture halfTransparent = Fill(4, 4, (x, _) => x < 2 ? Color.White : default);

    [Fact]
    public void Later_orders_then_later_siblings_are_in_front()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddCard(Color.Red).SortingOrder = 1;
            scene.AddCard(Color.Lime, x: 1);
            scene.AddCard(Color.Blue, x: 2);
        });

        Picture picture = stage.Shoot();

        Assert.Equal(Color.Red, picture.At(1100, 540));
        Assert.Equal(Color.Blue, picture.At(1250, 540));
    }

    [Theory]
    [InlineData(192, 108, 0, 0)]
    [InlineData(192, 192, 0, 42)]
    [InlineData(300, 108, 54, 0)]
    public void The_picture_keeps_its_shape_in_any_window(int width, int height, int barX, int barY)
    {
        using Stage stage = Stage.Open(scene => scene.AddCamera(Color.Lime));

        Picture picture = stage.Shoot(width, height);

        Assert.Equal(Color.Lime, picture.Pixel(barX + 1, barY + 1));
        Assert.Equal(Color.Lime, picture.Pixel(width - barX - 2, height - barY - 2));
        if (barX + barY > 0) Assert.Equal(Color.Black, picture.Pixel(Math.Max(0, barX - 2), Math.Max(0, barY - 2)));
        Assert.Equal(new Vector2(0, Screen.Height), Screen.FromWindow(new(barX, barY)));
    }

    [Fact]
    public void What_shares_texture_and_material_is_drawn_in_one_go()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            for (int i = 0; i < 2000; i++) scene.AddCard(Color.White, x: i % 8 - 4);
            scene.AddCard(Color.White, x: 100);
            scene.AddCard(Color.White).Material = new Material(BlendMode.Additive);
        });

        stage.Shoot();

        Assert.Equal(2, Graphics.DrawCalls);
    }

    [Fact]
    public void Masks_show_and_hide_by_the_shape_of_their_sprite()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.Add(new SpriteMask { Sprite = new Sprite { Texture = halfTransparent, Size = new(4, 4) } });
            scene.AddCard(Color.Red, y: 1, height: 2).Mask = MaskMode.VisibleInside;
            scene.AddCard(Color.Red, y: -1, height: 2).Mask = MaskMode.VisibleOutside;
        });

        Picture picture = stage.Shoot();

        Assert.Equal((Color.Red, Color.Black), (picture.At(860, 640), picture.At(1060, 640)));
        Assert.Equal((Color.Black, Color.Red), (picture.At(860, 440), picture.At(1060, 440)));
    }

    [Fact]
    public void Shaders_change_only_the_object_that_owns_the_material()
    {
        var shared = new Material(Shader.Whiten) { ["Amount"] = new(0) };
        SpriteRenderer changed = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddCard(Color.Red, x: -3).Material = shared;
            (changed = scene.AddCard(Color.Red, x: 3)).Material = shared;
        });
        changed.OwnMaterial["Amount"] = new(0.5f);

        Picture picture = stage.Shoot();

        Assert.Equal(Color.Red, picture.At(660, 540));
        Assert.InRange(picture.At(1260, 540).G, 126, 129);
    }

    /// <summary>Every shader has to compile, plain and while its picture fades into another.</summary>
    [Fact]
    public void All_shaders_paint()
    {
        Shader[] shaders = [.. typeof(Shader).GetFields().Where(field => field.IsStatic).Select(field => (Shader)field.GetValue(null)!)];
        var fading = new PageTexture(new Picture(1, 1, () => [255, 0, 0, 255]), Task.CompletedTask);
        fading.StartFade(Texture.White);
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            for (int i = 0; i < shaders.Length; i++)
                foreach (Texture texture in new[] { Texture.White, fading })
                {
                    SpriteRenderer card = scene.AddCard(Color.White, x: i - 5, y: texture == fading ? 2 : -2, width: 1);
                    (card.Sprite, card.Material) = (new Sprite { Texture = texture, Size = new(1, 1) }, new Material(shaders[i]));
                }
        });

        Picture picture = stage.Shoot();

        for (int i = 0; i < shaders.Length; i++)
        {
            Assert.InRange(picture.At(960 + (i - 5) * 100, 340).R, 250, 255);
            Assert.InRange(picture.At(960 + (i - 5) * 100, 740).R, 75, 255);
        }
    }

    [Fact]
    public void A_drawing_that_rested_is_seen_again_as_it_was()
    {
        string file = Pictures.Svg("""
            <path d="M0 0H1920V540H0Z" fill="#FF0000"/><path d="M0 540H1920V1080H0Z" fill="#0000FF"/>
            <g id="ball"><circle cx="960" cy="200" r="100" fill="#00FF00"/></g>
            """);
        Artwork drawing = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            drawing = scene.Draw(file, isSeenLater: true);
        });
        byte[] before = stage.Shoot().Pixels;
        drawing.Rest();
        Picture after = stage.Shoot();
        Assert.Equal(before, after.Pixels);
        Assert.True(after.At(100, 1000).R > 200 && after.At(100, 100).B > 200 && after.At(960, 880).G > 200);
    }

    [Fact]
    public void Near_solid_things_hide_what_is_behind_them_whatever_the_order()
    {
        var solid = new Material { IsSolid = true };
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera().IsOrthographic = false;
            scene.Add(new MeshRenderer { Mesh = Mesh.Box(new(2)), Color = Color.Red, Material = solid });
            scene.Add(new MeshRenderer { Mesh = Mesh.Sphere(3), Color = Color.Blue, Material = solid }).Position =
                new(0, 0, 5);
            scene.AddCard(Color.Lime, y: 1.5f, width: 1, height: 1).Position += new Vector3(0, 0, 1);
        });

        Picture picture = stage.Shoot();

        Assert.Equal(Color.Red, picture.At(960, 540));
        Assert.Equal(Color.Blue, picture.At(1130, 540));
        Assert.Equal(Color.Lime, picture.At(960, 700));
    }

    [Fact]
    public void Lines_keep_their_width_around_corners()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            LineRenderer line = scene.Add(new LineRenderer { Width = 1 });
            line.Points.AddRange([new(-4, -2, 0), new(4, -2, 0), new(4, 3, 0)]);
        });

        Picture picture = stage.Shoot();

        Assert.Equal((Color.White, Color.Black), (picture.At(960, 300), picture.At(960, 260)));
        Assert.Equal((Color.White, Color.Black), (picture.At(1390, 310), picture.At(1430, 310)));
        Assert.Equal((Color.White, Color.Black), (picture.At(1320, 600), picture.At(1290, 600)));
    }

    [Fact]
    public void Words_can_stand_in_the_world()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.Add(new Label { Text = "Å", FontSize = 600, Wraps = false }).LocalScale =
                new(1 / Screen.UnitsPerWorldUnit);
        });

        Picture picture = stage.Shoot();
        var lit = Enumerable.Range(0, 108)
            .Where(row => Enumerable.Range(0, 192).Any(column => picture.Pixel(column, row).R > 200)).ToArray();

        Assert.True(lit.Length > 40, "The letter is as tall as its font.");
        Assert.Contains(lit, row => row + 1 < lit[^1] && !lit.Contains(row + 1));
    }

    static Texture Fill(int width, int height, Func<int, int, Color> color)
    {
        var texture = new Texture(width, height);
        texture.SetPixels([.. Enumerable.Range(0, width * height).Select(i => color(i % width, i / width))
            .SelectMany(c => new[] { c.R, c.G, c.B, c.A })]);
        return texture;
    }
}
