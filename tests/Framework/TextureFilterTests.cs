using Mox.Kaprio;

namespace Pao.Tests;

public sealed class TextureFilterTests
{
    static readonly Color orange = new(200, 100, 50, 255);

    public static TheoryData<string, Func<Texture, Texture>, Color> Tones => new()
    {
        { "grey", TextureFilter.Grayscale, new Color(124, 124, 124) },
        { "sepia", TextureFilter.Sepia, new Color(173, 110, 68) },
        { "above", t => TextureFilter.Threshold(t, 0.48f), Color.White },
        { "below", t => TextureFilter.Threshold(t, 0.49f), Color.Black },
        { "as it is", t => TextureFilter.ContrasteSaturationBrightness(t, 5, 5, 1), orange },
        { "colourless and dark", t => TextureFilter.ContrasteSaturationBrightness(t, 1, 0, 0.5f), new Color(59, 59, 59) },
        { "flat", t => TextureFilter.ContrasteSaturationBrightness(t, 0, 1, 1), new Color(127, 127, 127) },
    };

    [Theory]
    [MemberData(nameof(Tones))]
    public void Tones_follow_their_formulas(string name, Func<Texture, Texture> filter, Color expected)
    {
        using var stage = new Stage();
        Color result = Pixels(filter(Make(1, orange)))[0];
        Assert.True(Near(expected, result), $"{name}: {result}");
    }

    [Fact]
    public void Half_transparent_colours_are_filtered_as_they_look()
    {
        using var stage = new Stage();
        Texture glass = Make(1, new Color(100, 50, 25, 128));
        Assert.True(Near(new Color(62, 62, 62, 128), Pixels(TextureFilter.Grayscale(glass))[0]));
    }

    [Fact]
    public void A_mean_repeats_the_pixels_at_the_edges_and_can_run_again()
    {
        using var stage = new Stage();
        Color black = Color.Black;
        Texture dot = Make(3, black, black, black, black, Color.White, black, black, black, black);
        Color[] mean = Pixels(TextureFilter.Convolution(dot, TextureFilter.LINEAR_KERNEL, 1));
        Assert.All(mean, pixel => Assert.True(Near(new Color(28, 28, 28), pixel)));

        Texture corner = Make(2, Color.White, Color.Black, Color.Black, Color.Black);
        Assert.True(Near(new Color(113, 113, 113), Pixels(TextureFilter.Convolution(corner, TextureFilter.LINEAR_KERNEL, 1))[0]));
        Assert.True(Near(new Color(79, 79, 79), Pixels(TextureFilter.Convolution(corner, TextureFilter.LINEAR_KERNEL, 2))[0]));
    }

    [Fact]
    public void Edges_can_be_seen()
    {
        using var stage = new Stage();
        Texture halves = Make(4, Color.Black, Color.Black, Color.White, Color.White);
        Assert.Equal([Color.Black, Color.Black, Color.White, Color.Black],
            Pixels(TextureFilter.Convolution(halves, TextureFilter.EDGEDETECT_KERNEL_3, 1)));
    }

    [Fact]
    public void Slopes_have_a_direction()
    {
        using var stage = new Stage();
        // Bright on the left and above.
        Color white = Color.White, black = Color.Black;
        Texture slope = Make(3, white, white, black, white, Color.Gray, black, black, black, black);
        Color[] result = Pixels(TextureFilter.SobelFilter(slope));
        Assert.True(Near(new Color(255, 0, 255), result[4]), $"{result[4]}");
        Assert.Equal(default, result[1]);
    }

    [Fact]
    public void Kernels_keep_the_brightness_and_those_for_edges_stay_as_they_are()
    {
        using var stage = new Stage();
        Assert.All([3, 5, 9], size =>
            Assert.Equal(1, TextureFilter.Norme(TextureFilter.GaussianKernel(size, 1.2f, normalize: true)), 1e-5f));
        float[][] edges = [[0, 1, 0], [1, -4, 1], [0, 1, 0]];
        Assert.Equal(-4, TextureFilter.Normalize(edges)[1][1]);
    }

    static Texture Make(int width, params Color[] pixels)
    {
        var texture = new Texture(width, pixels.Length / width);
        texture.SetPixels([.. pixels.SelectMany(pixel => new[] { pixel.R, pixel.G, pixel.B, pixel.A })]);
        return texture;
    }

    static Color[] Pixels(Texture texture) =>
        [.. texture.GetPixels().Chunk(4).Select(p => new Color(p[0], p[1], p[2], p[3]))];

    static bool Near(Color a, Color b) =>
        Math.Abs(a.R - b.R) <= 2 && Math.Abs(a.G - b.G) <= 2 && Math.Abs(a.B - b.B) <= 2 && Math.Abs(a.A - b.A) <= 2;
}
