namespace Pao.Engine;

/// <summary>
/// A text, in the app's one font. Parts may have colours of their own: <c>"A as in &lt;color=#DE5B47&gt;A&lt;/color&gt;pple"</c>.
/// </summary>
public class Label : Graphic
{
    /// <summary>An outline is the text in another colour, painted this often around the letters.</summary>
    const int OutlineCopies = 12;

    readonly TextLayout layout = new();

    public string Text
    {
        get;
        set => field = value ?? "";
    } = "";

    public float FontSize { get; set; } = 48;

    /// <summary>Where the text lies in its rectangle: 0,0 is the lower left, 0.5,0.5 the middle.</summary>
    public Vector2 Align { get; set; } = new(0.5f);

    /// <summary>Goes on in a new line at the rectangle's edge.</summary>
    public bool Wraps { get; set; } = true;

    /// <summary>Shrinks the letters, at most to <see cref="SmallestSize"/>, until the text fits its rectangle.</summary>
    public bool FitsRect { get; set; }

    public float SmallestSize { get; set; } = 12;

    public float LineSpacing { get; set; } = 1;

    /// <summary>How wide a rim there is around the letters.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = new(0x3A, 0x2A, 0x44);

    /// <summary>Where the text's shadow lies, for example 3, -3.</summary>
    public Vector2 Shadow { get; set; }

    public Color ShadowColor { get; set; } = new(0x3A, 0x2A, 0x44, 0x60);

    /// <summary>The room that the text takes, wrapped as it is.</summary>
    public Vector2 TextSize => Lay().Size;

    protected override Texture? Texture => GlyphPage.Texture;

    protected override void Fill(GraphicShape shape)
    {
        TextLayout text = Lay();
        int edition = GlyphPage.Edition;
        FillAll(shape, text);
        if (edition == GlyphPage.Edition) return;
        // The page overflowed half way, so the first letters show old places.
        shape.Clear();
        FillAll(shape, text);
    }

    void FillAll(GraphicShape shape, TextLayout text)
    {
        if (Shadow != Vector2.Zero) Add(shape, text, Shadow, ShadowColor);
        if (Outline > 0)
            for (int i = 0; i < OutlineCopies; i++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / OutlineCopies);
                Add(shape, text, new Vector2(cos, sin) * Outline, OutlineColor);
            }
        Add(shape, text, Vector2.Zero, null);
    }

    /// <param name="only">Null paints each letter in its own colour.</param>
    void Add(GraphicShape shape, TextLayout text, Vector2 offset, Color? only)
    {
        Vector2 corner = Rect.Min + offset;
        float size = text.FontSize;
        foreach ((char letter, Color? color, Vector2 at) in text.Placed)
        {
            GlyphPage.Glyph glyph = GlyphPage.Get(letter, size);
            var area = new RectF(
                corner.X + at.X + glyph.Area.X * size, corner.Y + at.Y + glyph.Area.Y * size, glyph.Area.Width * size,
                glyph.Area.Height * size);
            shape.Quad(area, glyph.Source, only ?? color ?? Color);
        }
    }

    TextLayout Lay()
    {
        layout.Update(new TextStyle(Text, FontSize, FitsRect ? SmallestSize : FontSize, Wraps, LineSpacing, Align), Rect.Size);
        return layout;
    }
}
