using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Pao.Engine;

/// <summary>Finds what is easily done wrong in a drawing and hard to see in it.</summary>
public static partial class DrawingCheck
{
    public static IEnumerable<string> Mistakes(string file)
    {
        string text = File.ReadAllText(file);
        XElement root;
        try
        {
            root = XElement.Parse(text);
        }
        catch (XmlException e)
        {
            return [$"it is not well formed: {e.Message}"];
        }
        return [.. Colours(text), .. Ids(root), .. References(Borrowing.Read(file)), .. Order(root), .. Letters(root)];
    }

    /// <summary>What is right in some places, and a fault in others: only who knows how the piece moves can tell.</summary>
    public static IEnumerable<string> Doubts(string file)
    {
        var sheet = new Sheet(Borrowing.Read(file), File.ReadAllText(ArtFiles.SharedShapes));
        return CutPieces.Find(sheet).Select(cut =>
            $"the piece '{cut.Piece.Id}' is cut off at the {cut.Side} edge: draw it further in if it is ever seen away from there");
    }

    static IEnumerable<string> Colours(string text) =>
        Palette.Colour.Matches(text).Select(match => match.Value).Except(Palette.Colours, StringComparer.OrdinalIgnoreCase)
            .Select(colour => $"{colour} is not in palette.txt, so it will not change with day and season");

    static IEnumerable<string> Ids(XElement root) =>
        root.Descendants().Attributes("id").GroupBy(id => id.Value).Where(ids => ids.Count() > 1)
            .Select(ids => $"the id '{ids.Key}' is used {ids.Count()} times");

    static IEnumerable<string> References(string text)
    {
        HashSet<string> known = [.. XElement.Load(ArtFiles.SharedShapes).DescendantsAndSelf().Concat(XElement.Parse(text).Descendants())
            .Attributes("id").Select(id => id.Value)];
        return Reference.Matches(text).Select(match => match.Groups[1].Value).Distinct().Where(id => !known.Contains(id))
            .Select(id => $"it uses '#{id}', which exists neither here nor in shared.svg");
    }

    /// <summary>A group's loose shapes are painted together: those that follow a piece would come behind it.</summary>
    static IEnumerable<string> Order(XElement root)
    {
        XElement[] elements = [.. root.Descendants().Where(e => !e.AncestorsAndSelf().Any(a => a.Name.LocalName is "defs" or "style"))];
        int firstLoose = Array.FindIndex(elements, e => e.Parent == root && !Sheet.IsPiece(e));
        var told = new HashSet<XElement>();
        for (int i = 0; i < elements.Length; i++)
        {
            if (elements[i].HasElements || Sheet.IsPiece(elements[i])) continue;
            XElement? owner = elements[i].Ancestors().FirstOrDefault(Sheet.IsPiece);
            int start = owner is null ? firstLoose : Array.IndexOf(elements, owner) + 1;
            if (elements[start..i].LastOrDefault(Sheet.IsPiece) is { } piece && told.Add(piece))
                yield return $"a loose <{elements[i].Name.LocalName}> follows the piece '{piece.Attribute("id")!.Value}' "
                    + "but will be painted behind it: give it an id";
        }
    }

    static IEnumerable<string> Letters(XElement root) =>
        root.Descendants().Any(e => e.Name.LocalName == "text") ? ["<text> looks different on every computer: draw the letters as paths"]
            : [];

    [GeneratedRegex("(?:url\\(|href=\")(?:shared\\.svg)?#([\\w-]+)")]
    private static partial Regex Reference { get; }
}
