using Mox.Kaprio;
using static Mox.Kaprio.ImageDataHandler;

namespace Pao.Tests;

public sealed class ImageFileTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string usualFolder = DataFolder.Path;
    readonly PictureHost host = new(960, 540);
    readonly List<(string? Path, SavingResult Result)> saved = [];
    readonly Stage stage;
    GameObject card = null!, button = null!;

    public ImageFileTests()
    {
        DataFolder.Path = folder.Path;
        OnImageSaved += Note;
        stage = Stage.Open(scene =>
        {
            scene.Add<ImageDataHandler>();
            scene.AddCamera(Color.Blue);
            card = scene.AddCard(Color.Red, x: 2, y: 1, width: 3, height: 2).GameObject;
            button = scene.AddRect(scene.AddScreen(), "button", new(200, 100), x: -500, y: 300).GameObject;
            button.Add(new Image { Color = Color.Lime });
        });
        stage.World.Frame(Stage.FrameTime);
        host.Draw();
    }

    static ImageDataHandler Handler => ImageDataHandler.Instance!;

    public void Dispose()
    {
        OnImageSaved -= Note;
        stage.Dispose();
        host.Dispose();
        DataFolder.Path = usualFolder;
        folder.Dispose();
    }

    [Fact]
    public void What_an_object_covers_of_the_screen_is_saved_and_can_be_shown_again()
    {
        Handler.SaveImageToAppDir(button, "photo", ImageFormat.Png);
        Assert.Equal((DataFolder.File("photo.png"), SavingResult.SUCCESS), Assert.Single(saved));

        RawImage frame = new GameObject("frame").Add<RawImage>();
        Handler.LoadImageFile(frame.GameObject, saved[0].Path!);
        Picture photo = frame.Picture!.Take();
        Assert.Equal((200, 100), (photo.Width, photo.Height));
        Assert.Equal([Color.Lime, Color.Lime], [photo.Pixel(1, 1), photo.Pixel(198, 98)]);
    }

    [Fact]
    public void A_renderer_is_copied_without_the_canvases_over_it()
    {
        button.Rect!.AnchoredPosition = new Vector2(200, 100);
        stage.World.Frame(Stage.FrameTime);
        host.Draw();
        CopyImageToTexture2D(card, out Texture? copy, GOsDataSourceType.IsRendererTransform);
        Picture picture = copy!.Take();
        Assert.Equal((300, 200), (picture.Width, picture.Height));
        Assert.Equal([Color.Red, Color.Red], [picture.Pixel(1, 1), picture.Pixel(298, 198)]);

        // What stands half outside gives the part that is on the screen.
        card.Position = new Vector3(9.6f, 5.4f, 0);
        CopyImageToTexture2D(card, out copy, GOsDataSourceType.IsRendererTransform);
        Assert.Equal((150, 100), (copy!.Width, copy.Height));
    }

    [Fact]
    public void An_area_of_a_render_texture_counts_from_its_top_and_ends_at_its_edge()
    {
        var sheet = new RenderTexture(256, 256);
        sheet.Paint(painter => painter.Quad(null, new RectF(10, 186, 100, 50), RectF.Whole, Matrix.Identity, Color.Red));

        CopyImageToTexture2D(null, out Texture? copy, GOsDataSourceType.IsRenderTexture, sheet, new LimitingArea(10, 20, 109, 69));
        Assert.Equal((100, 50), (copy!.Width, copy.Height));
        Assert.All(copy.Take().Pixels.Chunk(4), pixel => Assert.Equal([255, 0, 0, 255], pixel));

        CopyImageToTexture2D(null, out copy, GOsDataSourceType.IsRenderTexture, sheet, new LimitingArea(new RectF(0, 0, 256, 256)));
        Assert.Equal((256, 256), (copy!.Width, copy.Height));
        Assert.Equal(Color.Black, copy.Take().Pixel(0, 0));
    }

    [Fact]
    public void Photos_are_saved_small_whatever_quality_is_asked_for()
    {
        Texture texture = Texture.White;
        Handler.SaveImageToAppDirEx(null, "photo", ImageFormat.Jpg, 100, GOsDataSourceType.IsTexture2D, texture, null);
        Assert.Equal(Images.ToJpeg(texture.Take(), 75), File.ReadAllBytes(saved[0].Path!));
    }

    [Fact]
    public void What_cannot_be_saved_is_reported_as_a_failure_once()
    {
        Directory.CreateDirectory(DataFolder.File("taken.png"));
        Handler.SaveImageToAppDir(card, "not on a canvas", ImageFormat.Png);
        Handler.SaveImageToAppDir(button, "taken", ImageFormat.Png);
        Handler.SaveImageToAppDir(button, "strange", (ImageFormat)7);

        Assert.Equal(["not on a canvas", null, null], saved.Select(one => one.Path));
        Assert.All(saved, one => Assert.Equal(SavingResult.UNKNOWN_FAIL, one.Result));
        Assert.Equal(3, stage.TakeErrors().Length);
        Assert.Empty(Directory.GetFiles(folder.Path, "*" + SafeFile.UnfinishedEnding));
    }

    /// <summary>For an old computer a large photo may be too much for a moment.</summary>
    [Fact]
    public void What_memory_was_too_short_for_is_written_later_and_holds_up_no_other()
    {
        int tries = 0;
        PictureKeeper.Hold(folder.File("large.jpg"), () => ++tries == 1 ? throw new OutOfMemoryException() : [1]);
        PictureKeeper.Hold(folder.File("small.jpg"), () => [2]);
        Assert.Throws<OutOfMemoryException>(() => PictureKeeper.Write(folder.File("large.jpg")));
        PictureKeeper.TryAgainLater();
        stage.Wait(11);
        Assert.Equal([1], File.ReadAllBytes(folder.File("large.jpg")));
        Assert.Equal([2], File.ReadAllBytes(folder.File("small.jpg")));
    }

    [Fact]
    public void A_new_picture_is_the_newest_whatever_the_clock_says()
    {
        string old = folder.File("old.jpg");
        File.WriteAllBytes(old, []);
        File.SetLastWriteTimeUtc(old, DateTime.UtcNow.AddYears(20));
        Handler.SaveImageToAppDir(button, "new", ImageFormat.Jpg);
        Assert.True(File.GetLastWriteTimeUtc(saved[0].Path!) > File.GetLastWriteTimeUtc(old));
    }

    [Fact]
    public void A_missing_file_leaves_the_picture_that_is_shown()
    {
        RawImage frame = new GameObject("frame").Add(new RawImage { Picture = Texture.White });
        Handler.LoadImageFile(folder.File("missing.png"), frame);
        Assert.Same(Texture.White, frame.Picture);
        Assert.Contains("missing.png", Assert.Single(stage.TakeErrors()));
        Assert.Throws<NotImplementedException>(() => Handler.LoadImageFile(card, "missing.png"));
    }

    void Note(string? path, SavingResult result) => saved.Add((path, result));
}
