/*
 * Turns a label's text into placed letters: Update reads the tags, breaks lines, shrinks the font
 * while the block is too large, and places the letters. Break and Place share the lines, Size and
 * FontSize, so Place comes last.
 */
namespace Pao.Engine;

/// <summary>What decides where the letters of a label stand.</summary>
readonly record struct TextStyle(string Text, float FontSize, float SmallestSize, bool Wraps, float LineSpacing, Vector2 Align);

/// <summary>Breaks a text into lines and places its letters. Works anew only when something has changed.</summary>
sealed class TextLayout
{
    /// <summary>
    /// End is exclusive; the blank or line break that ended the line stands there and is not
    /// placed.
    /// </summary>
    readonly record struct Line(int First, int End, float Width);

    readonly List<(char Letter, Color? Color)> letters = [];
    readonly List<Line> lines = [];
    readonly List<(char Letter, Color? Color, Vector2 At)> placed = [];
    TextStyle style;
    /// <summary>
    /// NaN equals nothing, so the first Update always does the work.
    /// </summary>
    Vector2 room = new(float.NaN);

    /// <summary>Where each letter's line begins under it, from the lower left of the room.</summary>
    public List<(char Letter, Color? Color, Vector2 At)> Placed => placed;

    /// <summary>What the letters were shrunk to.</summary>
    public float FontSize { get; private set; }

    public Vector2 Size { get; private set; }

    public void Update(in TextStyle newStyle, Vector2 newRoom)
    {
        if (newStyle == style && newRoom == room) return;
        if (newStyle.Text != style.Text) RichText.Read(newStyle.Text, letters);
        (style, room) = (newStyle, newRoom);

        FontSize = style.FontSize;
        Break();
        // Smaller letters may need fewer lines, so each step breaks anew: from 48 with a smallest
        // size of 46.5 it tries 47, then 46.5, and stops there even if the text still sticks out.
        while (!Fits() && FontSize > style.SmallestSize)
        {
            FontSize = Math.Max(FontSize - 1, style.SmallestSize);
            Break();
        }
        Place();
    }

    bool Fits() => Size.X <= room.X + 0.01f && Size.Y <= room.Y + 0.01f;

    void Break()
    {
        lines.Clear();
        float widest = 0;
        int first = 0;
        // First may equal the count, so an empty text or one ending in a line break still gets an
        // empty last line.
        while (first <= letters.Count)
        {
            Line line = TakeLine(first, out int next);
            lines.Add(line);
            widest = Math.Max(widest, line.Width);
            first = next;
        }
        Size = new Vector2(widest, (1 + (lines.Count - 1) * style.LineSpacing) * Font.LineHeight * FontSize);
    }

    /// <summary>Up to a line break, or to the last blank before the text leaves the room.</summary>
    Line TakeLine(int first, out int next)
    {
        float width = 0, widthAtBlank = 0;
        int blank = -1;
        for (int i = first; i < letters.Count; i++)
        {
            char letter = letters[i].Letter;
            if (letter == '\n')
            {
                next = i + 1;
                return new Line(first, i, width);
            }
            if (letter == ' ') (blank, widthAtBlank) = (i, width);
            width += Font.Advance(letter) * FontSize;
            // A word with no blank before it in its line runs past the edge. With room for four
            // equal letters, "ab cd" overflows at d: the line ends at index 2, the next starts at
            // 3.
            if (!style.Wraps || width <= room.X + 0.01f || blank < 0 || letter == ' ') continue;
            next = blank + 1;
            return new Line(first, blank, widthAtBlank);
        }
        next = letters.Count + 1;
        return new Line(first, letters.Count, width);
    }

    void Place()
    {
        placed.Clear();
        // Y runs upwards: Align.Y 1 puts the block's top at room.Y, 0 at Size.Y, so that it rests
        // on the lower edge.
        float top = Size.Y + (room.Y - Size.Y) * style.Align.Y, step = Font.LineHeight * FontSize * style.LineSpacing;
        for (int i = 0; i < lines.Count; i++)
        {
            Line line = lines[i];
            var at = new Vector2((room.X - line.Width) * style.Align.X, top - i * step - Font.Ascent * FontSize);
            for (int j = line.First; j < line.End; j++)
            {
                (char letter, Color? color) = letters[j];
                if (letter != ' ') placed.Add((letter, color, at));
                at.X += Font.Advance(letter) * FontSize;
            }
        }
    }
}
