namespace Pao.Engine;

/// <summary>A drawing in a scene. Each piece is an object that stands where it was drawn, with its position at its pivot.</summary>
/// <example>
/// Artwork room = scene.Draw("kitchen.svg");
/// room.Piece("lamp").Add&lt;Lamp&gt;();
/// room.Repaint("night");
/// </example>
public sealed class Artwork : Component
{
    const float FadeTime = 1, AppearTime = 0.3f;

    [Copied] Dictionary<string, GameObject> pieces = [];
    [Copied] PageTexture[] pages = [];
    [Copied] string shown = "";
    (string Palette, Texture[] Pages)? ready;
    Routine? repainting;

    /// <summary>The palette of drawings that name none: a column of palette.txt.</summary>
    public static string DefaultPalette { get; set; } = "day";

    /// <summary>In world units, around the object's position.</summary>
    [field: Copied] public RectF Area { get; private set; }

    [field: Copied] internal string File { get; private set; } = "";

    internal BoundingBox Bounds => Area.Around(GameObject.WorldMatrix);

    [field: Copied] public string Palette { get; private set; } = "";

    public bool Has(string id) => pieces.ContainsKey(id);

    /// <summary>The object of a piece. An unknown one is an error in the log, and a card with a puzzled face.</summary>
    public GameObject Piece(string id)
    {
        if (pieces.TryGetValue(id, out GameObject? piece)) return piece;
        return pieces[id] = ArtworkBuilder.MakeMissing(Drawing.Load(File, Palette).Piece(id), GameObject);
    }

    /// <summary>A point of the drawing, whose y goes down, in the world.</summary>
    public Vector3 Place(float x, float y) => GameObject.ToWorld(
        new Vector3(Area.X + x / Screen.UnitsPerWorldUnit, Area.Far - y / Screen.UnitsPerWorldUnit, 0));

    /// <summary>Whether its pictures are on the graphics card, in the colours of its palette.</summary>
    public bool IsReady => ready?.Palette == Palette;

    bool IsBlank => Array.Exists(pages, static page => page.IsBlank);

    bool IsShown => shown == Palette && !IsBlank;

    /// <summary>
    /// Fades into another palette, all pieces together, wherever they are by now. While it is off it changes at once, if it is ready.
    /// </summary>
    public void Repaint(string palette)
    {
        Palette = palette;
        if (IsActiveAndEnabled) StartToFade();
        else ShowIfReady();
    }

    /// <summary>
    /// Paints, reads and uploads its pictures beside play, so that no frame has to wait when it is switched on.
    /// Steps of a routine: <c>yield return Wait.For(room.GetReady());</c>
    /// </summary>
    public IEnumerator<Wait> GetReady()
    {
        string palette = Palette;
        Task<Texture[]> load = Uploads.Prepare(() => Drawing.Load(File, palette).Pages.Select(Texture.Of).ToArray());
        while (!load.IsCompleted) yield return Wait.Frame;
        // The next is read while one goes to the card: more at a time would take much memory.
        foreach (Texture texture in load.Result)
        {
            if (!Graphics.IsAvailable || texture.IsOnCard) continue;
            Task reading = Uploads.Prepare(texture.GetReady);
            while (!reading.IsCompleted || Uploads.HasSeveral) yield return Wait.Frame;
        }
        while (Graphics.IsAvailable && !load.Result.All(texture => texture.IsOnCard)) yield return Wait.Frame;
        ready = (palette, load.Result);
        if (!IsActiveAndEnabled) ShowIfReady();
    }

    /// <summary>Frees the memory of its pictures while nobody sees it. <see cref="GetReady"/> brings them again.</summary>
    public void Rest()
    {
        ready = null;
        foreach (PageTexture page in pages) page.GiveBackPicture();
    }

    /// <summary>Paints another palette beside play and keeps it on disk, so that <see cref="Repaint"/> need not wait for it.</summary>
    /// <returns>Whether that was needed.</returns>
    public Task<bool> Prepare(string palette) =>
        Graphics.IsAvailable ? Studio.Paint(() => Drawing.Load(File, palette).Prepare()) : Task.FromResult(false);

    protected override void OnEnable()
    {
        foreach (PageTexture page in pages) page.HideUnpainted();
        StartToFade();
    }

    protected override void OnDisable()
    {
        repainting = null;
        foreach (PageTexture page in pages) page.EndFade(false);
        ShowIfReady();
    }

    internal void SetUp(Drawing drawing, string palette, PageTexture[] pages, Dictionary<string, GameObject> pieces)
    {
        File = drawing.File;
        Palette = palette;
        shown = palette;
        this.pages = pages;
        this.pieces = pieces;
        Vector2 size = new Vector2(drawing.Width, drawing.Height) / Screen.UnitsPerWorldUnit;
        Area = new RectF(-size.X / 2, -size.Y / 2, size.X, size.Y);
    }

    void StartToFade()
    {
        if (!IsShown) repainting ??= StartRoutine(Fade());
    }

    /// <summary>If the palette is changed back in the middle, the fade turns round.</summary>
    IEnumerator<Wait> Fade()
    {
        while (!IsShown)
        {
            if (!IsReady) yield return Wait.For(GetReady());
            if (!IsReady) continue;

            (string next, Texture[] textures) = ready!.Value;
            for (int i = 0; i < pages.Length; i++) pages[i].StartFade(textures[i]);
            float time = 0, length = IsBlank ? AppearTime : FadeTime;
            for (; time >= 0 && time < length; time += Palette == next ? Time.Delta : -Time.Delta)
            {
                foreach (PageTexture page in pages) page.Fade = time / length;
                yield return Wait.Frame;
            }
            foreach (PageTexture page in pages) page.EndFade(time > 0);
            if (time > 0) shown = next;
        }
        repainting = null;
    }

    void ShowIfReady()
    {
        if (!IsReady || IsShown) return;
        (shown, Texture[] textures) = ready!.Value;
        for (int i = 0; i < pages.Length; i++)
        {
            pages[i].StartFade(textures[i]);
            pages[i].EndFade(true);
        }
    }
}
