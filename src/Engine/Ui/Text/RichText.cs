using System.Globalization;

namespace Pao.Engine;

/// <summary>
/// The letters of a text and the colours that its tags give them: <c>a &lt;color=#FF0000FF&gt;red&lt;/color&gt; word</c>.
/// </summary>
static class RichText
{
    const string Start = "<color=", End = "</color>";

    /// <param name="letters">Null colours are the label's own.</param>
    public static void Read(string text, List<(char Letter, Color? Color)> letters)
    {
        letters.Clear();
        Color? color = null;
        for (int i = 0; i < text.Length; i++)
        {
            ReadOnlySpan<char> rest = text.AsSpan(i);
            if (rest.StartsWith(End))
            {
                color = null;
                i += End.Length - 1;
            }
            else if (rest.StartsWith(Start) && rest.IndexOf('>') is > 0 and var close
                && TryRead(rest[Start.Length..close], out Color tagged))
            {
                color = tagged;
                i += close;
            }
            else if (text[i] != '\r') letters.Add((text[i], color));
        }
    }

    /// <summary>#RRGGBB or #RRGGBBAA, with or without quotes.</summary>
    static bool TryRead(ReadOnlySpan<char> value, out Color color)
    {
        color = default;
        value = value.Trim('"');
        if (value.Length is not (7 or 9) || value[0] != '#') return false;
        if (!uint.TryParse(value[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint rgba)) return false;
        if (value.Length == 7) rgba = rgba << 8 | 0xFF;
        color = new Color((byte)(rgba >> 24), (byte)(rgba >> 16), (byte)(rgba >> 8), (byte)rgba);
        return true;
    }
}
