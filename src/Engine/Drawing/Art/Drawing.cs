using System.Collections.Concurrent;

namespace Pao.Engine;

/// <summary>An SVG drawing as the app shows it: its pieces, where they stand, and the pages that hold their pixels.</summary>
/// <remarks>
/// Places are known at once; pixels are painted, or read from disk, when they are first asked for.
/// Every palette of a drawing has the same pieces and pages, so one can be faded into the other page by page.
/// Any thread may load drawings and use them.
/// </remarks>
/// <example>
/// var kitchen = Drawing.Load("Rooms/Kitchen/kitchen.svg");
/// Piece lamp = kitchen.Piece("lamp");
/// </example>
public sealed class Drawing
{
    /// <summary>The id of the piece made of all loose shapes of a file.</summary>
    public const string Background = "background";

    static readonly ConcurrentDictionary<(string Svg, string Palette, float Scale), Lazy<Drawing>> loaded = new();
    static DrawingCache cache = new(Path.Combine(DataFolder.Usual, "Drawings"));
    static float chosenScale = 1;

    readonly Dictionary<string, Piece> byId = [];
    readonly Original painted;
    readonly Layout layout;

    /// <summary>Pixels per drawing unit for drawings loaded from now on: the picture's height in the window / 1080, up to 1.5.</summary>
    /// <remarks>Rounded up to a 24th, which is exact for usual windows: few sizes are kept on disk for the others.</remarks>
    public static float Scale
    {
        get => chosenScale;
        set => chosenScale = Math.Clamp(MathF.Ceiling(value * 24 - 0.01f) / 24, 0.5f, 1.5f);
    }

    /// <summary>Where painted drawings are kept from one run to the next.</summary>
    public static string CacheFolder
    {
        get => cache.Folder;
        set
        {
            cache = new(value);
            loaded.Clear();
        }
    }

    public string File { get; }
    public float Width { get; }
    public float Height { get; }

    /// <summary>In painting order, the background included; what hangs on another piece comes after it.</summary>
    public IReadOnlyList<Piece> Pieces { get; }

    public IReadOnlyList<Picture> Pages { get; }

    Drawing(string file, string svg, string palette, float scale)
    {
        string sharedShapes = System.IO.File.ReadAllText(ArtFiles.SharedShapes);
        var byDay = new Original(svg, sharedShapes, scale, cache);
        painted = palette == Palette.Day ? byDay
            : new(Palette.Apply(palette, svg), Palette.Apply(palette, sharedShapes), scale, cache);

        layout = byDay.GetLayout();
        (File, Width, Height) = (file, layout.Width, layout.Height);
        Pages = [.. layout.Pages.Select(
            (size, page) => new Picture(size.X, size.Y, () => painted.GetPage(layout, page), () => painted.GetPageForCard(layout, page)))];
        Pieces = [.. layout.Pieces.Select(piece => piece with { Page = Pages[piece.PageNumber] })];
        foreach (Piece piece in Pieces) byId.TryAdd(piece.Id, piece);
    }

    /// <summary>Loads a drawing. One that is missing or broken is an error in the log, and a card with a puzzled face.</summary>
    /// <param name="file">Its path, from the program's folder.</param>
    /// <param name="palette">A column of palette.txt: day, night, spring, autumn or winter.</param>
    public static Drawing Load(string file, string palette = Palette.Day)
    {
        try
        {
            string svg = Borrowing.Read(AppFiles.PathOf(file));
            return loaded.GetOrAdd((svg, palette, Scale), key => new(() => new Drawing(file, key.Svg, key.Palette, key.Scale))).Value;
        }
        catch (Exception e) when (file != ArtFiles.Missing)
        {
            string fault = e is FileNotFoundException or DirectoryNotFoundException ? "it is missing" : e.Message;
            Log.Error($"The drawing {AppFiles.SourceOf(file)} cannot be shown: {fault}");
            return Load(ArtFiles.Missing, palette);
        }
    }

    public bool Has(string id) => byId.ContainsKey(id);

    /// <summary>The piece with this id. An unknown one is an error in the log, and a card with a puzzled face.</summary>
    public Piece Piece(string id)
    {
        if (byId.TryGetValue(id, out Piece? piece)) return piece;
        Log.Error($"The drawing {AppFiles.SourceOf(File)} has no piece '{id}': a group with that id makes it one.");
        return Load(ArtFiles.Missing).Pieces[0] with { Id = id };
    }

    /// <summary>A piece as a tile that shows no seam beside copies of itself, with its size in drawing units.</summary>
    public (Picture Picture, Point Size) Pattern(string id)
    {
        if (byId.TryGetValue(id, out Piece? piece) && piece.HasPicture) return painted.GetPattern(id);
        Log.Error($"The drawing {AppFiles.SourceOf(File)} has no piece '{id}' with shapes of its own to repeat");
        return Load(ArtFiles.Missing).Pattern("missing");
    }

    /// <summary>Paints a tile that has never been painted, so that it is found on disk when it is first seen.</summary>
    /// <returns>Whether that was needed.</returns>
    public bool PreparePattern(string id) => byId.TryGetValue(id, out Piece? piece) && piece.HasPicture && painted.KeepPattern(id);

    /// <summary>Paints what has never been painted, so that the next one who needs the pixels finds them on disk.</summary>
    /// <returns>Whether anything had to be painted, which leaves much memory behind.</returns>
    public bool Prepare()
    {
        bool hasPainted = false;
        SideBySide.For(Pages.Count, page =>
        {
            if (painted.Keep(layout, page)) hasPainted = true;
        });
        return hasPainted;
    }
}
