namespace Pao.Tests;

public sealed class ArtworkTests
{
    static readonly string file = Pictures.Svg("""
        <rect width="1920" height="1080" fill="#FFF7E6"/>
        <g id="box" data-pivot="300,700"><rect x="200" y="500" width="200" height="200" fill="#DE5B47"/>
            <g id="lid" data-pivot="200,500"><rect x="200" y="400" width="200" height="100" fill="#DE5B47"/></g>
            <g id="surprise" display="none"><rect x="200" y="300" width="200" height="100" fill="#DE5B47"/></g></g>
        <g id="layer-far" data-depth="0.5"><rect x="1500" y="0" width="420" height="200" fill="#DE5B47"/></g>
        """);

    [Fact]
    public void Pieces_stand_at_their_pivots_and_move_with_their_parents()
    {
        Artwork room = null!;
        using Stage stage = Stage.Open(scene => room = scene.Draw(file));
        GameObject box = room.Piece("box"), lid = room.Piece("lid");

        Assert.Equal((-6.6f, -1.6f), (MathF.Round(box.Position.X, 3), MathF.Round(box.Position.Y, 3)));
        box.Position += Vector3.UnitX;
        BoundingBox seen = lid.Need<SpriteRenderer>().Bounds;

        Assert.Equal(-6.6f, lid.Position.X, 0.001);
        Assert.InRange(seen.Min.X, -6.7, -6.5);
        Assert.InRange(seen.Max.Y, 1.3, 1.5);
        Assert.False(room.Piece("surprise").IsActive);
    }

    [Fact]
    public void A_copy_knows_its_own_pieces()
    {
        Artwork nuli = null!;
        using Stage stage = Stage.Open(scene => nuli = scene.Draw(file));

        Artwork twin = nuli.GameObject.Copy().Need<Artwork>();

        Assert.True(twin.Piece("lid").IsWithin(twin.GameObject));
        Assert.Equal((nuli.Area, nuli.Palette), (twin.Area, twin.Palette));
    }

    [Fact]
    public void Far_layers_follow_the_camera_but_stay_in_their_scene()
    {
        Camera camera = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Draw(file);
            camera = scene.AddCamera();
        });
        camera.Position += new Vector3(4, 0, 0);

        Picture picture = stage.Shoot();

        // The camera went 400 units right, the layer 200 after it; its last 200 would lie in the neighbouring scene.
        Assert.InRange(picture.At(1250, 1000).B, 200, 255);
        Assert.InRange(picture.At(1350, 1000).B, 40, 100);
        Assert.Equal(Color.Black, picture.At(1600, 1000));
    }

    [Fact]
    public void A_new_palette_fades_in_within_seconds_also_on_pieces_that_move()
    {
        Artwork room = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            room = scene.Draw(file);
        });
        Color day = stage.Shoot().At(300, 500);
        using var host = new PictureHost(192, 108);

        room.Repaint("night");
        room.Piece("box").Position = Vector3.Zero;
        var colors = new HashSet<int>();
        Color now = day;
        for (int i = 0; i < 2000 && colors.Count < 20; i++)
        {
            stage.World.Frame(Stage.FrameTime);
            host.Draw();
            stage.World.EndFrame();
            colors.Add((now = host.Take().At(960, 600)).R);
            Thread.Sleep(1);
        }
        stage.Wait(1.1f);
        Color night = stage.Shoot().At(960, 600);

        Assert.True(night.R < day.R - 40, $"{day} should darken, not stay {night}");
        Assert.True(colors.Count >= 20, "It should change step by step.");
    }

    [Fact]
    public void What_nobody_has_painted_yet_fades_in_before_what_is_seen_later()
    {
        using var host = new PictureHost(192, 108);
        using var stage = new Stage(loadsInBackground: true);
        using var end = new ManualResetEventSlim();
        Task<bool> others = Studio.Paint(() => end.Wait(TimeSpan.FromMinutes(1)));
        SceneLoad load = stage.Load(scene =>
        {
            scene.AddCamera();
            scene.Draw(Pictures.Svg($"""<rect id="{Guid.NewGuid()}" width="1920" height="1080" fill="#FFF7E6"/>"""), isSeenLater: true);
        });
        var shades = new HashSet<int>();
        for (int i = 0; i < 5000 && shades.Count < 10; i++)
        {
            stage.World.Frame(Stage.FrameTime);
            host.Draw();
            stage.World.EndFrame();
            if (load.IsDone) shades.Add(host.Take().At(960, 600).R);
            Thread.Sleep(1);
        }
        Assert.False(others.IsCompleted);
        end.Set();
        Assert.True(SpinWait.SpinUntil(() => others.IsCompleted, TimeSpan.FromMinutes(1)));
        Assert.Contains(0, shades);
        Assert.True(shades.Count >= 10, "It should appear step by step.");
    }

    [Fact]
    public void What_is_off_gets_ready_for_another_palette_and_appears_in_it()
    {
        Artwork room = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            room = scene.Draw(file);
        });
        Color day = stage.Shoot().At(300, 500);
        room.GameObject.IsActive = false;
        room.Repaint("night");
        IEnumerator<Wait> steps = room.GetReady();
        while (steps.MoveNext()) Thread.Sleep(1);
        Assert.True(room.IsReady);
        room.GameObject.IsActive = true;
        Assert.True(stage.Shoot().At(300, 500).R < day.R - 40);
    }
}
