namespace Pao.Goos;

/// <summary>Comes softly whenever it is switched on, and fades before it goes off. Also while the game's clock stands still.</summary>
public sealed class AlphaFader : Component
{
    const float Seconds = 0.5f;

    public void FadeOut()
    {
        if (GameObject.IsActiveInHierarchy) FadeTo(0).Then(this, nameof(SwitchOff));
    }

    protected override void OnEnable()
    {
        GameObject.FadeTo(0, 0);
        FadeTo(1);
    }

    Tween FadeTo(float alpha) => GameObject.FadeTo(alpha, Seconds, Ease.Linear).InRealTime();

    void SwitchOff() => GameObject.IsActive = false;
}

/// <summary>Crumbles away: square holes fall into its picture, here and there, until nothing is left.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class RandomAlphaFadeEffect : Component
{
    const int HolesAtOnce = 40, Hole = 15, Bytes = 4;

    /// <summary>Frames that it takes.</summary>
    public int iterations = 250;

    public bool startFading;

    Texture? texture;
    byte[] pixels = [];

    public void FadeOut() => startFading = true;

    protected override void Update()
    {
        if (!startFading) return;
        var renderer = Need<SpriteRenderer>();
        if (texture is null) renderer.Sprite = CopyOf(renderer.Sprite!, out texture);
        iterations--;
        for (int i = 0; i < HolesAtOnce; i++) Cut(texture, Chance.Next(texture.Width), Chance.Next(texture.Height));
        texture.SetPixels(pixels);
        if (iterations == 0) GameObject.IsActive = false;
    }

    /// <summary>Only its own part of the sheet, which others share.</summary>
    Sprite CopyOf(Sprite whole, out Texture texture)
    {
        (RectF part, Texture sheet) = (whole.Source, whole.Texture);
        var area = new Rectangle((int)(part.X * sheet.Width), (int)(part.Y * sheet.Height), (int)(part.Width * sheet.Width),
            (int)(part.Height * sheet.Height));
        pixels = sheet.GetPixels(area);
        texture = new Texture(area.Width, area.Height);
        texture.SetPixels(pixels);
        return new Sprite { Texture = texture, Size = whole.Size, Pivot = whole.Pivot };
    }

    /// <summary>What lies beyond an edge is cut at the opposite one.</summary>
    void Cut(Texture texture, int left, int top)
    {
        for (int y = 0; y < Hole; y++)
            for (int x = 0; x < Hole; x++)
            {
                int at = (top + y) % texture.Height * texture.Width + (left + x) % texture.Width;
                pixels.AsSpan(Bytes * at, Bytes).Clear();
            }
    }
}
