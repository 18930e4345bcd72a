using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pao.Tests;

/// <summary>
/// Watches a scene while it plays, and names what loses itself before something else of its own colour: a white head before a white sky,
/// of which only eye and beak are left.
/// </summary>
/// <remarks>
/// It looks at what stands otherwise than it was drawn, and there at each area of one colour. Such an area is lost when most of its edge
/// towards other things can't be seen. Folds and shades have their edge within the same thing.
/// </remarks>
/// <param name="palettes">In whose colours it looks.</param>
sealed class Onlooker(params string[] palettes)
{
    /// <summary>Pixels for each point of the screen.</summary>
    const float Scale = 0.4f;

    /// <summary>Points of the screen: what is larger is scenery, and how far a thing moves until it is looked at again.</summary>
    const float Largest = 420, Step = 120;

    /// <summary>What may be lost, by the first word of its name.</summary>
    static readonly string[] harmless =
    [
        "ball", // is thrown past
        "feather", // sinks onto its pillow
        "hem", // lies on its own cloth
        "leaf", // falls into the grass
        "nettle", "pod", // sway before a hedge, and by night all leaves are alike
        "steam", // rises and fades
        "stump", // stands in the snow with snow on it
        "tuft", // is hair on a head that one sees
    ];

    /// <summary>Pixels of an area that a child notices, and how many it has for each pixel of its edge: stripes are no heads.</summary>
    const float Smallest = 100, Thickness = 1.6f;

    /// <summary>How much of an area's edge lies towards other things, at least, and how much of that is lost.</summary>
    const float Outside = 0.4f, Most = 0.6f;

    /// <summary>How opaque paint is that hides what lies behind, and paint that is more than a shadow.</summary>
    const byte Solid = 245, Glow = 64;

    static readonly byte[] same = [.. Enumerable.Range(0, 256).Select(value => (byte)value)];
    static readonly SKColorFilter onlySolid = Only(Solid), onlyGlow = Only(Glow);

    readonly Dictionary<string, FlatDrawing> drawings = [];
    readonly Dictionary<(SpriteRenderer, string Picture), FlatPiece?> pieces = [];
    readonly HashSet<(string, Point)> seen = [];
    readonly Dictionary<string, (string Where, SortedSet<string> Palettes)> lost = [];

    /// <summary>Each piece and what it is lost before, with a place, a time and the palettes to see it in.</summary>
    public IEnumerable<string> Lost =>
        lost.Select(one => $"{one.Key} in {string.Join(", ", one.Value.Palettes)}: {one.Value.Where}").Order();

    /// <param name="when">Tells where to look for what is found now.</param>
    public void Look(string when)
    {
        Camera camera = Camera.Main!;
        float zoom = Scale * Screen.Height / 2 / camera.OrthographicSize;
        Matrix toScreen = Matrix.CreateTranslation(-camera.Position) * Matrix.CreateScale(zoom, -zoom, 1)
            * Matrix.CreateTranslation(Scale * Screen.Width / 2, Scale * Screen.Height / 2, 0);
        FlatPiece[] all = [.. Renderer.All.OfType<SpriteRenderer>().Where(one => one.Color.A > 0 && one.IsShownBy(camera))
            .OrderBy(one => one.SortKey(camera)).ThenBy(one => one.InstanceId).Select(Flatten).OfType<FlatPiece>()];
        foreach (FlatPiece piece in all) piece.Look(toScreen);

        foreach (FlatPiece piece in all)
            if (piece.HasMoved && !harmless.Contains(piece.Kind) && IsOfInterest(piece.Area) && IsNew(piece))
                Look(piece, all, when);
    }

    static bool IsOfInterest(SKRect area) => area.IntersectsWith(SKRect.Create(Screen.Width * Scale, Screen.Height * Scale))
        && area.Width * area.Height >= Smallest && Math.Max(area.Width, area.Height) < Largest * Scale;

    bool IsNew(FlatPiece piece)
    {
        Vector3 place = piece.Renderer.Bounds.Min * Screen.UnitsPerWorldUnit / Step;
        return seen.Add((piece.Name, new((int)MathF.Round(place.X), (int)MathF.Round(place.Y))));
    }

    void Look(FlatPiece piece, FlatPiece[] all, string when)
    {
        SKRectI area = SKRectI.Inflate(SKRectI.Ceiling(piece.Area), 2, 2);
        FlatPiece[] near = [.. all.Where(other => other.Area.IntersectsWith(area))];
        // Two things that pass each other are lost for a moment only.
        bool[] strangers = [.. near.Select(other => !other.IsOnItsWay && piece.IsStrangerTo(other))];
        int own = Array.IndexOf(near, piece);
        int[] owners = FindOwners(near, area);
        if (!Array.Exists(owners, IsStranger)) return;

        uint[][] views = [.. palettes.Select(palette => Paint(near, area, palette))];
        uint[] alone = [.. views[0].Zip(owners, (colour, owner) => owner == own ? colour : 0)];
        foreach ((int inside, int size, List<(int Inside, int Outside)> edge) in ColourAreas.Find(alone, area.Width))
        {
            if (owners[inside] != own || size < Smallest || size < Thickness * edge.Count) continue;
            (int Inside, int Outside)[] outer = [.. edge.Where(pixels => IsStranger(owners[pixels.Outside]))];
            if (outer.Length < Outside * edge.Count) continue;
            foreach ((string palette, uint[] view) in palettes.Zip(views))
            {
                int[] behind = [.. outer.Where(pixels => Eye.SeesNoEdge(view[pixels.Inside], view[pixels.Outside]))
                    .Select(pixels => owners[pixels.Outside])];
                if (behind.Length < Most * outer.Length) continue;
                FlatPiece other = near[behind.CountBy(owner => owner).MaxBy(count => count.Value).Key];
                Note($"{piece.Name} before {other.Name}", $"{when}, around {area.MidX / Scale:0}, {area.MidY / Scale:0}", palette);
            }
        }

        bool IsStranger(int owner) => owner >= 0 && strangers[owner];
    }

    void Note(string what, string where, string palette)
    {
        if (!lost.TryGetValue(what, out (string, SortedSet<string> Palettes) known)) lost[what] = known = (where, []);
        known.Palettes.Add(palette);
    }

    /// <summary>Which piece one sees at each pixel; -1 is none, or several through each other.</summary>
    static int[] FindOwners(FlatPiece[] pieces, SKRectI area) => Array.ConvertAll(Paint(area, canvas =>
    {
        using var paint = new SKPaint();
        for (int i = 0; i < pieces.Length; i++)
        {
            Number(pieces[i], 0, onlyGlow);
            if (pieces[i].Renderer.Color.A >= Solid) Number(pieces[i], (uint)i + 1, onlySolid);
        }

        void Number(FlatPiece piece, uint number, SKColorFilter parts)
        {
            using SKColorFilter plain = SKColorFilter.CreateBlendMode(new SKColor(number | 0xff000000), SKBlendMode.SrcIn);
            using SKColorFilter both = SKColorFilter.CreateCompose(plain, parts);
            paint.ColorFilter = both;
            piece.Paint(canvas, Palette.Day, paint);
        }
    }), pixel => (int)(pixel & 0xffffff) - 1);

    static SKColorFilter Only(byte opaque) =>
        SKColorFilter.CreateTable(Array.ConvertAll(same, alpha => (byte)(alpha < opaque ? 0 : 255)), same, same, same);

    static uint[] Paint(FlatPiece[] pieces, SKRectI area, string palette) => Paint(area, canvas =>
    {
        using var paint = new SKPaint();
        foreach (FlatPiece piece in pieces)
        {
            Color tint = piece.Renderer.Color;
            using SKColorFilter? tinted = tint == Color.White ? null
                : SKColorFilter.CreateBlendMode(new SKColor(tint.R, tint.G, tint.B, tint.A), SKBlendMode.Modulate);
            paint.ColorFilter = tinted;
            piece.Paint(canvas, palette, paint);
        }
    });

    static uint[] Paint(SKRectI area, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-area.Left, -area.Top);
        paint(canvas);
        return MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ToArray();
    }

    FlatPiece? Flatten(SpriteRenderer renderer)
    {
        if (renderer.Sprite is not { } sprite) return null;
        if (pieces.TryGetValue((renderer, sprite.Name), out FlatPiece? piece)) return piece;
        if (renderer.GameObject.GetInParents<Artwork>() is { } artwork)
        {
            if (!drawings.TryGetValue(artwork.File, out FlatDrawing? drawing)) drawings[artwork.File] = drawing = new(artwork.File);
            if (drawing.Pieces.ContainsKey(sprite.Name)) piece = new FlatPiece(renderer, drawing, artwork);
        }
        return pieces[(renderer, sprite.Name)] = piece;
    }
}
