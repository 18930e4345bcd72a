namespace Pao.Engine;

/// <summary>A drawing in a scene. Each piece is an object that stands where it was drawn, with its position at its pivot.</summary>
/// <example>
/// Artwork room = scene.Draw("kitchen.svg");
/// room.Piece("lamp").Add&lt;Lamp&gt;();
/// room.Repaint("night");
/// </example>
public sealed class Artwork : Component
{
    const float FadeTime = 1;

    [Copied] string file = "";
    [Copied] Dictionary<string, GameObject> pieces = [];
    [Copied] PageTexture[] pages = [];
    Routine? repainting;

    /// <summary>The palette of drawings that name none: a column of palette.txt.</summary>
    public static string DefaultPalette { get; set; } = "day";

    /// <summary>In world units, around the object's position.</summary>
    [field: Copied] public RectF Area { get; private set; }

    internal BoundingBox Bounds => Area.Around(GameObject.WorldMatrix);

    [field: Copied] public string Palette { get; private set; } = "";

    public bool Has(string id) => pieces.ContainsKey(id);

    /// <summary>The object of a piece. An unknown one is an error in the log, and a card with a puzzled face.</summary>
    public GameObject Piece(string id)
    {
        if (pieces.TryGetValue(id, out GameObject? piece)) return piece;
        return pieces[id] = ArtworkBuilder.MakeMissing(Drawing.Load(file, Palette).Piece(id), GameObject);
    }

    /// <summary>Fades into another palette, all pieces together, wherever they are by now.</summary>
    public void Repaint(string palette)
    {
        if (palette == Palette) return;
        Finish();
        Palette = palette;
        if (IsActiveAndEnabled) repainting = StartRoutine(Fade(palette));
        else Show(Drawing.Load(file, palette));
    }

    /// <summary>Paints another palette beside play and keeps it on disk, so that <see cref="Repaint"/> need not wait for it.</summary>
    public void Prepare(string palette)
    {
        if (!Graphics.IsAvailable) return;
        Task.Run(() =>
        {
            Drawing drawing = Drawing.Load(file, palette);
            drawing.ReadPixels();
            foreach (Picture page in drawing.Pages) page.Release();
        });
    }

    protected override void OnDisable() => Finish();

    internal void SetUp(Drawing drawing, string palette, PageTexture[] pages, Dictionary<string, GameObject> pieces)
    {
        (file, Palette, this.pages, this.pieces) = (drawing.File, palette, pages, pieces);
        Vector2 size = new Vector2(drawing.Width, drawing.Height) / Screen.UnitsPerWorldUnit;
        Area = new RectF(-size.X / 2, -size.Y / 2, size.X, size.Y);
    }

    IEnumerator<Wait> Fade(string palette)
    {
        // Painting, reading and uploading happen in small steps beside play; only then all pages start to fade at once.
        Task<Texture[]> load = Task.Run(() =>
        {
            Texture[] textures = [.. Drawing.Load(file, palette).Pages.Select(Texture.Of)];
            if (Graphics.IsAvailable) Parallel.ForEach(textures, texture => texture.ReadAhead());
            return textures;
        });
        while (!load.IsCompleted) yield return Wait.Frame;
        Texture[] next = load.Result;
        foreach (Texture texture in next)
            while (Graphics.Device is { } device && !texture.UploadSome(device))
                yield return Wait.Frame;

        for (int i = 0; i < pages.Length; i++) pages[i].StartFade(next[i]);
        for (float time = 0; time < FadeTime; time += Time.Delta)
        {
            foreach (PageTexture page in pages) page.Fade = time / FadeTime;
            yield return Wait.Frame;
        }
        repainting = null;
        foreach (PageTexture page in pages) page.EndFade();
    }

    /// <summary>Brings a change of colours to its end at once.</summary>
    void Finish()
    {
        if (repainting is null) return;
        repainting.Stop();
        repainting = null;
        Show(Drawing.Load(file, Palette));
    }

    void Show(Drawing drawing)
    {
        for (int i = 0; i < pages.Length; i++)
        {
            pages[i].StartFade(Texture.Of(drawing.Pages[i]));
            pages[i].EndFade();
        }
    }
}
