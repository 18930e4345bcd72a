using System.Runtime.CompilerServices;

namespace Pao.Tests;

public sealed class RenderTextureTests
{
    [Fact]
    public void Strokes_stay_and_can_be_erased()
    {
        using var host = new PictureHost(192, 108);
        var sheet = new RenderTexture(64, 32);

        sheet.Paint(painter => painter.Quad(null, new RectF(0, 0, 32, 8), RectF.Whole, Matrix.Identity, Color.Red));
        sheet.Paint(painter =>
            painter.Quad(null, new RectF(16, 0, 8, 8), RectF.Whole, Matrix.Identity, Color.White, new Material(BlendMode.Erase)));
        Picture picture = sheet.Take();

        // Painting counts from the lower left, pixels from the upper left.
        Assert.Equal((Color.Red, default), (picture.Pixel(4, 28), picture.Pixel(4, 4)));
        Assert.Equal((default, Color.Red), (picture.Pixel(20, 28), picture.Pixel(28, 28)));
    }

    [Fact]
    public void Collecting_a_forgotten_one_needs_no_frame()
    {
        using var host = new PictureHost(32, 32);
        Paint();
        GC.Collect();
        var collector = new Thread(GC.WaitForPendingFinalizers);
        collector.Start();
        Assert.True(collector.Join(TimeSpan.FromSeconds(20)));

        [MethodImpl(MethodImplOptions.NoInlining)]
        static void Paint() => new RenderTexture(8, 8).Clear();
    }

    [Fact]
    public void A_part_of_a_texture_is_copied_upright()
    {
        using var host = new PictureHost(192, 108);
        var from = new RenderTexture(16, 16);
        var to = new RenderTexture(8, 8);
        from.Paint(painter => painter.Quad(null, new RectF(0, 8, 8, 8), RectF.Whole, Matrix.Identity, Color.Red));

        to.Blit(from, source: new RectF(0, 0, 0.5f, 1));
        Picture picture = to.Take();

        Assert.Equal((Color.Red, default), (picture.Pixel(4, 1), picture.Pixel(4, 6)));
    }

    [Fact]
    public void A_camera_can_draw_on_a_texture_that_others_show()
    {
        var screen = new RenderTexture(32, 32);
        using Stage stage = Stage.Open(scene =>
        {
            Camera small = scene.AddCamera(Color.Blue), main = scene.AddCamera();
            (small.Target, small.Aspect, small.Layers, main.Layers) = (screen, 1, 0b10, 0b01);
            scene.AddCard(Color.Red, y: 2.7f, width: 20, height: 5.4f).GameObject.Layer = 1;
            scene.AddCard(Color.White).Sprite = new Sprite { Texture = screen, Size = new(4, 4) };
        });

        Picture picture = stage.Shoot();

        Assert.Equal((Color.Red, Color.Blue), (picture.At(960, 640), picture.At(960, 440)));
    }

    [Fact]
    public void The_shown_picture_can_be_taken_after_rendering()
    {
        PictureTaker taker = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera(Color.Lime);
            taker = scene.Add<PictureTaker>();
        });

        stage.Shoot(192, 192);

        Assert.Equal((192, 108), (taker.Taken!.Width, taker.Taken.Height));
        Assert.Equal(Color.Lime, taker.Taken.Pixel(0, 0));
    }

    sealed class PictureTaker : Component
    {
        public Picture? Taken;

        protected override void OnAfterRender() => Taken = Screen.Take();
    }
}
