using SkiaSharp;

namespace Pao.Engine;

/// <summary>Pictures from and to PNG and JPEG files: <c>SafeFile.Write(path, Images.ToPng(photo))</c>.</summary>
public static class Images
{
    /// <summary>A small file can claim to be a picture that no memory or graphics card has room for.</summary>
    const int LongestSide = 8192, MostPixels = 1 << 24;

    /// <summary>Null, and an error in the log, when the file is missing or holds no picture.</summary>
    public static Picture? Load(string path)
    {
        try
        {
            if (Decode(File.ReadAllBytes(path)) is { } picture) return picture;
            Log.Error($"{path} holds no picture");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"{path} could not be read");
        }
        return null;
    }

    /// <summary>Null when this is no picture, or one of absurd size. A large one takes a while: not for the main thread.</summary>
    public static Picture? Decode(byte[] file)
    {
        byte[] pixels = [];
        return TryDecode(file, ref pixels, out int width, out int height) ? new Picture(width, height, () => pixels) : null;
    }

    public static byte[] ToPng(Picture picture) => Encode(picture, SKEncodedImageFormat.Png, 100);

    /// <summary>What is transparent turns black.</summary>
    public static byte[] ToJpeg(Picture picture, int quality = 75) => Encode(picture, SKEncodedImageFormat.Jpeg, quality);

    /// <summary>Decodes into <paramref name="rgba"/>, which is replaced when it hasn't the right size.</summary>
    internal static unsafe bool TryDecode(ReadOnlySpan<byte> file, ref byte[] rgba, out int width, out int height)
    {
        (width, height) = (0, 0);
        fixed (byte* bytes = file)
        {
            using var data = SKData.Create((nint)bytes, file.Length);
            using var codec = SKCodec.Create(data);
            if (codec == null) return false;
            (width, height) = (codec.Info.Width, codec.Info.Height);
            if (Math.Max(width, height) > LongestSide || width * height > MostPixels) return false;
            if (rgba.Length != width * height * 4) rgba = new byte[width * height * 4];
            fixed (byte* pixels = rgba)
                return codec.GetPixels(Format(width, height), (nint)pixels) is SKCodecResult.Success or SKCodecResult.IncompleteInput;
        }
    }

    static unsafe byte[] Encode(Picture picture, SKEncodedImageFormat format, int quality)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            using var image = new SKPixmap(Format(picture.Width, picture.Height), (nint)pixels);
            using var file = image.Encode(format, quality)!;
            return file.ToArray();
        }
    }

    static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
}
