using System.Globalization;
using System.IO.Compression;

namespace Pao.Engine;

/// <summary>
/// A film for where none can play. Its file is a ZIP archive with "sound.ogg" and still pictures, each named by the second of the film
/// that it shows: "12.5.jpg".
/// </summary>
sealed record PictureBook(Clip Sound, PictureBook.Page[] Pages)
{
    public const string FileEnding = ".zip";

    const string SoundFile = "sound.ogg";

    /// <param name="File">A PNG or JPEG file.</param>
    public sealed record Page(double Second, byte[] File);

    /// <summary>Takes a while: not for the main thread.</summary>
    /// <exception cref="InvalidDataException">It is no such film.</exception>
    public static PictureBook Open(byte[] file)
    {
        using var book = new ZipArchive(new MemoryStream(file));
        Page[] pages = [.. book.Entries.Where(entry => entry.Name != SoundFile).Select(ReadPage).OrderBy(page => page.Second)];
        if (book.GetEntry(SoundFile) is not { } sound || pages.Length == 0)
            throw new InvalidDataException("Sound or pictures are missing.");
        return new PictureBook(Clip.LoadWhilePlaying(new MemoryStream(Read(sound)), SoundFile), pages);
    }

    static Page ReadPage(ZipArchiveEntry entry) =>
        double.TryParse(Path.GetFileNameWithoutExtension(entry.Name), CultureInfo.InvariantCulture, out double second)
            ? new Page(second, Read(entry))
            : throw new InvalidDataException($"Nobody knows when {entry.Name} comes.");

    static byte[] Read(ZipArchiveEntry entry)
    {
        using Stream content = entry.Open();
        var bytes = new byte[entry.Length];
        content.ReadExactly(bytes);
        return bytes;
    }
}
