using FlashCap;
using FlashCap.Utilities;
using SkiaSharp;

namespace Pao.Tests;

public sealed class DesktopCameraTests
{
    static readonly VideoCharacteristics[] offers =
    [
        Offer(PixelFormats.YUYV, 640, 480, 30), Offer(PixelFormats.JPEG, 640, 480, 60),
        Offer(PixelFormats.YUYV, 1280, 720, 10), Offer(PixelFormats.JPEG, 1280, 720, 30),
        Offer(PixelFormats.JPEG, 1920, 1080, 30), Offer(PixelFormats.Unknown, 1280, 720, 30),
    ];

    [Theory]
    [InlineData(640, 480, 30, "YUYV 640 30")]
    [InlineData(1280, 720, 30, "JPEG 1280 30")]
    [InlineData(1280, 720, 10, "YUYV 1280 10")]
    [InlineData(4000, 3000, 15, "JPEG 1920 30")]
    public void The_nearest_format_is_chosen(int width, int height, int rate, string expected)
    {
        var choice = DesktopCameras.Choose(offers, width, height, rate);
        Assert.Equal(expected, $"{choice.PixelFormat} {choice.Width} {choice.FramesPerSecond.Numerator}");
    }

    [Fact]
    public void With_two_cameras_there_is_one_to_switch_to()
    {
        IReadOnlyList<CameraDevice> found = new DesktopCameras().List(() => [new Plugged("lid"), new Plugged("desk")]);
        Assert.Equal([true, false], found.Select(camera => camera.IsFront));
    }

    [Fact]
    public void The_one_that_looks_at_the_child_is_a_mirror_and_the_other_one_is_none()
    {
        var cameras = new DesktopCameras();
        foreach (CameraDevice device in cameras.List(() => [new Plugged("lid"), new Plugged("desk")]))
        {
            var camera = (DesktopCamera)cameras.Open(device, 640, 480, 30);
            camera.Receive(Bitmap(2, 1, [0, 0, 255, 0, 255, 0, 0, 0]));
            byte[] rgba = [];
            Assert.True(camera.TakeFrame(ref rgba, out _));
            Assert.Equal((device.Name, device.IsFront ? "green" : "red"), (device.Name, rgba[0] == 0 ? "green" : "red"));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Plain_pictures_are_unpacked_upright_whichever_row_comes_first(bool lowestFirst)
    {
        // Two by two pixels of blue, green and red, with padded rows: red and green above blue and white.
        byte[] upper = [0, 0, 255, 0, 255, 0, 0, 0], lower = [255, 0, 0, 255, 255, 255, 0, 0];
        byte[] file = lowestFirst ? Bitmap(2, 2, [.. lower, .. upper]) : Bitmap(2, -2, [.. upper, .. lower]);

        byte[] rgba = [];
        Assert.True(CameraPictures.Unpack(file, ref rgba, out int width, out int height));
        Assert.Equal((2, 2), (width, height));
        Assert.Equal([255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 255, 255, 255, 255], rgba);
    }

    [Fact]
    public void A_mirror_swaps_left_and_right_and_keeps_the_rows()
    {
        byte[] pixels = [1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4];
        CameraPictures.Mirror(pixels, width: 2);
        Assert.Equal([2, 2, 2, 2, 1, 1, 1, 1, 4, 4, 4, 4, 3, 3, 3, 3], pixels);
    }

    [Fact]
    public void Packed_pictures_are_unpacked_and_broken_ones_left_out()
    {
        using var picture = new SKBitmap(16, 8);
        picture.Erase(SKColors.Red);
        byte[] file = picture.Encode(SKEncodedImageFormat.Jpeg, 95).ToArray(), rgba = [];
        Assert.True(CameraPictures.Unpack(file, ref rgba, out int width, out _));
        Assert.True(width == 16 && rgba[0] > 240 && rgba[1] < 15 && rgba[3] == 255);
        Assert.False(CameraPictures.Unpack("no picture"u8, ref rgba, out _, out _));
    }

    static byte[] Bitmap(byte width, int height, byte[] rows)
    {
        var head = new byte[54];
        "BM"u8.CopyTo(head);
        (head[10], head[18], head[28]) = (54, width, 24);
        BitConverter.GetBytes(height).CopyTo(head, 22);
        return [.. head, .. rows];
    }

    static VideoCharacteristics Offer(PixelFormats format, int width, int height, int rate) =>
        new(format, width, height, new Fraction(rate, 1));

    sealed class Plugged(string name) : CaptureDeviceDescriptor(name, name, offers, new DefaultBufferPool())
    {
        public override object Identity => Name;

        public override DeviceTypes DeviceType => DeviceTypes.V4L2;

        protected override Task<CaptureDevice> OnOpenWithFrameProcessorAsync(
            VideoCharacteristics characteristics, TranscodeFormats transcodeFormat, FrameProcessor frameProcessor, CancellationToken ct) =>
            throw new NotSupportedException();
    }
}
