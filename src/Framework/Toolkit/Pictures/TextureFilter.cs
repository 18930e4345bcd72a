namespace Mox.Kaprio;

/// <summary>Makes filtered copies of textures. The processor works out every pixel: use it on small ones, and not every frame.</summary>
/// <remarks>Colours are red, green, blue and alpha from 0 to 1, row by row from the lowest.</remarks>
public static partial class TextureFilter
{
    public delegate void FilterMethod(int width, int height, Vector4[] pixels, ref Vector4[] result, params object[] args);

    public static Texture Grayscale(Texture texture) => EachPixel(texture, pixel => Grey(Luminance(pixel), pixel.W));

    /// <summary>White where it is brighter than the threshold, and black elsewhere.</summary>
    public static Texture Threshold(Texture texture, float threshold) =>
        EachPixel(texture, pixel => Grey(Luminance(pixel) > threshold ? 1 : 0, 1));

    public static Texture Sepia(Texture texture) =>
        EachPixel(texture, pixel => Grey(Luminance(pixel), pixel.W) + new Vector4(0.191f, -0.054f, -0.221f, 0));

    /// <param name="contrast">0 is plain grey, 1 leaves it.</param>
    /// <param name="saturation">0 takes the colours out, 1 leaves them.</param>
    /// <param name="brightness">1 leaves it.</param>
    public static Texture ContrasteSaturationBrightness(Texture texture, float contrast, float saturation, float brightness)
    {
        contrast = Math.Clamp(contrast, 0, 1);
        saturation = Math.Clamp(saturation, 0, 1);
        return EachPixel(texture, pixel =>
        {
            Vector4 bright = pixel * brightness;
            float luminance = 0.2125f * bright.X + 0.7154f * bright.Y + 0.0721f * bright.Z;
            Vector4 colourful = Vector4.Lerp(new Vector4(luminance), bright, saturation);
            return Vector4.Lerp(new Vector4(0.5f), colourful, contrast) with { W = pixel.W };
        });
    }

    /// <summary>Makes each pixel the sum of its neighbours, weighted by the kernel. The picture's edges count on beyond it.</summary>
    public static Texture Convolution(Texture texture, float[][] kernel, int iterations) =>
        Filter(texture, (int width, int height, Vector4[] pixels, ref Vector4[] result, object[] _) =>
        {
            for (int pass = 0; pass < iterations; pass++)
            {
                if (pass > 0) (pixels, result) = (result, pixels);
                Convolve(width, height, pixels, result, kernel);
            }
        });

    /// <summary>Shows how the brightness rises to the sides, in red, and downwards, in green.</summary>
    public static Texture SobelFilter(Texture texture) =>
        Filter(texture, (int width, int height, Vector4[] pixels, ref Vector4[] result, object[] _) =>
        {
            for (int y = 1; y < height - 1; y++)
                for (int x = 1; x < width - 1; x++)
                {
                    int at = y * width + x;
                    float across = Luminance(pixels[at - 1]) - Luminance(pixels[at + 1]);
                    float down = Luminance(pixels[at - width]) - Luminance(pixels[at + width]);
                    result[at] = new Vector4((across + 1) / 2, (down + 1) / 2, 1, 1);
                }
        });

    /// <summary>Runs any filter. When the texture can't be read it comes back itself.</summary>
    public static Texture Filter(Texture texture, FilterMethod? method, params object[] args)
    {
        long start = Environment.TickCount64;
        Vector4[] pixels;
        try
        {
            pixels = Unpack(texture);
        }
        catch (Exception e)
        {
            LogUtils.LogError("Error while reading the texture : " + e.Message);
            return texture;
        }
        var result = new Vector4[pixels.Length];
        method?.Invoke(texture.Width, texture.Height, pixels, ref result, args);
        LogUtils.Log($"{(Environment.TickCount64 - start) / 1000f}");

        var filtered = new Texture(texture.Width, texture.Height) { IsSeenFromAfar = true };
        filtered.SetPixels(Pack(result, texture.Width));
        return filtered;
    }

    /// <summary>Where a pixel lies in the list; the nearest one for places outside.</summary>
    public static int GetIndex(int x, int y, int width, int height) => Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1);

    static Texture EachPixel(Texture texture, Func<Vector4, Vector4> change) =>
        Filter(texture, (int _, int _, Vector4[] pixels, ref Vector4[] result, object[] _) =>
        {
            for (int i = 0; i < pixels.Length; i++) result[i] = change(pixels[i]);
        });

    static void Convolve(int width, int height, Vector4[] pixels, Vector4[] result, float[][] kernel)
    {
        int size = kernel.Length, half = size / 2;
        // Weights that cancel each other out would make edges fully transparent.
        bool keepsAlpha = Math.Abs(Norme(kernel)) < 1e-6f;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                Vector4 sum = Vector4.Zero;
                for (int i = 0; i < size; i++)
                    for (int j = 0; j < size; j++)
                        sum += kernel[i][j] * pixels[GetIndex(x - half + i, y - half + j, width, height)];
                int at = y * width + x;
                result[at] = keepsAlpha ? sum with { W = pixels[at].W } : sum;
            }
    }

    static float Luminance(Vector4 pixel) => 0.299f * pixel.X + 0.587f * pixel.Y + 0.114f * pixel.Z;

    static Vector4 Grey(float value, float alpha) => new(value, value, value, alpha);

    /// <summary>Textures start with the highest row, and their colours are multiplied by alpha.</summary>
    static Vector4[] Unpack(Texture texture)
    {
        byte[] bytes = texture.GetPixels();
        var pixels = new Vector4[texture.Width * texture.Height];
        for (int i = 0; i < pixels.Length; i++)
        {
            Vector4 pixel = new Vector4(bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]) / 255;
            pixels[Mirror(i, texture.Width, pixels.Length)] = pixel.W == 0 ? default : (pixel / pixel.W) with { W = pixel.W };
        }
        return pixels;
    }

    static byte[] Pack(Vector4[] pixels, int width)
    {
        var bytes = new byte[pixels.Length * 4];
        for (int i = 0; i < pixels.Length; i++)
        {
            Vector4 pixel = Vector4.Clamp(pixels[Mirror(i, width, pixels.Length)], Vector4.Zero, Vector4.One);
            Color packed = new((pixel * pixel.W) with { W = pixel.W });
            bytes[i * 4] = packed.R;
            bytes[i * 4 + 1] = packed.G;
            bytes[i * 4 + 2] = packed.B;
            bytes[i * 4 + 3] = packed.A;
        }
        return bytes;
    }

    /// <summary>The same place, with the rows counted from the other end.</summary>
    static int Mirror(int index, int width, int count) => count - width - index / width * width + index % width;
}
