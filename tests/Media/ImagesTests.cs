namespace Pao.Tests;

public sealed class ImagesTests
{
    // Red, half transparent green (already multiplied), and nothing.
    readonly Picture picture = new(3, 1, () => [255, 0, 0, 255, 0, 128, 0, 128, 0, 0, 0, 0]);

    [Fact]
    public void Png_keeps_every_pixel()
    {
        using var folder = new TemporaryFolder();
        SafeFile.Write(folder.File("a.png"), Images.ToPng(picture));
        var again = Images.Load(folder.File("a.png"))!;
        Assert.Equal((3, 1), (again.Width, again.Height));
        Assert.Equal(picture.Pixels, again.Pixels);
    }

    [Fact]
    public void Jpeg_keeps_colours_and_gets_smaller_with_less_quality()
    {
        var noise = new byte[64 * 64 * 4];
        for (int i = 0; i < noise.Length; i++) noise[i] = i % 4 == 3 ? (byte)255 : (byte)(100 + i * 7919 % 50);
        var photo = new Picture(64, 64, () => noise);
        var file = Images.ToJpeg(photo);
        Assert.InRange(Images.Decode(file)!.Pixels[0], 90, 160);
        Assert.True(Images.ToJpeg(photo, 20).Length < file.Length);
    }

    [Theory]
    [InlineData(32768, 32769), InlineData(20000, 20000), InlineData(1, 60000)]
    public void A_small_file_cannot_claim_to_be_a_huge_picture(int width, int height)
    {
        var file = new byte[200];
        "BM"u8.CopyTo(file);
        foreach ((int at, int value) in ((int, int)[])[(2, 200), (10, 54), (14, 40), (18, width), (22, height), (26, 24 << 16 | 1)])
            BitConverter.TryWriteBytes(file.AsSpan(at), value);
        Assert.Null(Images.Decode(file));
    }

    [Fact]
    public void What_is_no_picture_is_said_with_the_file_name()
    {
        using var stage = new Stage();
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder.File("letter.png"), "Dear child");
        Assert.Null(Images.Load(folder.File("letter.png")));
        Assert.Null(Images.Load(folder.File("missing.png")));
        Assert.Collection(stage.TakeErrors(), e => Assert.Contains("letter.png", e), e => Assert.Contains("missing.png", e));
    }
}
