using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Pao.Engine;

/// <summary>One piece as it stands in the SVG file: a group with an id, without the pieces inside it.</summary>
sealed record Shape(string Id, string? Parent, bool Hidden, float Depth, Vector2? Pivot, string Svg)
{
    readonly Lazy<SKPicture> drawing = new(() =>
        new SKSvg().FromSvg(Svg) ?? throw new InvalidDataException($"piece '{Id}' cannot be drawn"));

    public SKPicture Drawing => drawing.Value;
}

/// <summary>An SVG drawing taken apart into its pieces, in painting order.</summary>
/// <remarks>
/// A group's own shapes come before its nested pieces. All loose shapes of the file are one piece, where the first of them stands.
/// </remarks>
sealed partial class Sheet
{
    static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    readonly Dictionary<string, (XElement Element, string[] Uses)> definitions = [];
    readonly List<XElement> styles = [];

    public float Width { get; }
    public float Height { get; }
    public IReadOnlyList<Shape> Shapes { get; }

    public Sheet(string drawing, string sharedShapes)
    {
        XElement root = Parse(drawing);
        Define(Parse(sharedShapes));
        Define(root);

        float[] box = Numbers(root, "viewBox", 4) ?? throw new InvalidDataException("viewBox=\"0 0 width height\" is missing");
        (Width, Height) = (box[2], box[3]);

        XElement? firstLoose = root.Elements().FirstOrDefault(element => !IsPiece(element));
        Shapes = [.. root.Descendants().Where(element => element == firstLoose || IsPiece(element))
            .Select(element => Cut(element == firstLoose ? root : element))];
    }

    public static bool IsPiece(XElement element) => element.Name == svg + "g" && element.Attribute("id") is not null;

    static XElement Parse(string text) => XElement.Parse(text.Replace("shared.svg#", "#"));

    /// <summary>Takes the definitions out of a file, and notes which others each one uses.</summary>
    void Define(XElement root)
    {
        XElement[] defs = [.. root.Descendants(svg + "defs")];
        foreach (XElement element in defs.Elements())
            if ((string?)element.Attribute("id") is { } id) definitions[id] = (element, Uses(element));
            else styles.Add(element);
        defs.Remove();
    }

    static string[] Uses(XElement element) => [.. Reference.Matches(element.ToString()).Select(match => match.Groups[1].Value)];

    Shape Cut(XElement element) => new(
        (string?)element.Attribute("id") ?? Drawing.Background,
        (string?)element.Ancestors().FirstOrDefault(IsPiece)?.Attribute("id"),
        (string?)element.Attribute("display") == "none",
        element.AncestorsAndSelf().Select(group => Numbers(group, "data-depth", 1)).FirstOrDefault(depth => depth is not null)?[0] ?? 1,
        Numbers(element, "data-pivot", 2) is [var x, var y] ? new Vector2(x, y) : null,
        Isolate(element));

    /// <summary>A drawing of this element alone, inside its ancestors for their transforms and styles.</summary>
    string Isolate(XElement element)
    {
        var copy = new XElement(element);
        copy.SetAttributeValue("display", null);
        copy.Descendants().Where(IsPiece).Remove();
        foreach (XElement parent in element.Ancestors())
            copy = new XElement(parent.Name, parent.Attributes().Where(a => a.Name != "display"), copy);

        // Only what it uses: reading all definitions again for each piece would take most of the time.
        var used = new Dictionary<string, XElement>();
        foreach (XElement user in styles.Append(copy)) Collect(Uses(user), used);
        copy.AddFirst(new XElement(svg + "defs", styles, used.Values));
        return copy.ToString(SaveOptions.DisableFormatting);
    }

    void Collect(string[] ids, Dictionary<string, XElement> used)
    {
        foreach (string id in ids)
            if (definitions.TryGetValue(id, out var definition) && used.TryAdd(id, definition.Element))
                Collect(definition.Uses, used);
    }

    static float[]? Numbers(XElement element, string name, int count)
    {
        if ((string?)element.Attribute(name) is not { } text) return null;
        string[] words = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (int i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i])) count = -1;
        return numbers.Length == count ? numbers : throw new InvalidDataException($"{name}=\"{text}\" has the wrong numbers");
    }

    [GeneratedRegex("#([\\w-]+)")]
    private static partial Regex Reference { get; }
}
