namespace Pao.Games.PhotoBooth;

/// <summary>The tray of stickers: a strip that a finger pushes sideways.</summary>
[Requires(typeof(TouchArea))]
public sealed class KoristeetController : Component, IPointerDown, IBeginDrag, ITakesEachFinger
{
    /// <summary>The height at which they lie.</summary>
    const float Middle = -4.48f;

    /// <summary>World units between two stickers.</summary>
    const float Gap = 0.55f;

    /// <summary>How large they lie in the tray, of their size on the picture.</summary>
    const float Size = 0.52f;

    public required Sprite[] koristeet;
    public required GameObject koristePrefab, scroller;

    float leftmost;
    double pushedAt;

    public List<KoristeController> Items { get; } = [];

    /// <summary>Two who push it together push it no faster.</summary>
    public void Push(Gesture gesture)
    {
        if (gesture.Delta.X == 0 || pushedAt == Time.UnscaledNow) return;
        pushedAt = Time.UnscaledNow;
        float x = scroller.LocalPosition.X + gesture.Delta.X / Screen.UnitsPerWorldUnit;
        scroller.LocalPosition = scroller.LocalPosition with { X = Math.Clamp(x, leftmost, 0) };
    }

    void IPointerDown.OnPointerDown(Gesture gesture) => Nearest(gesture).Wiggle();

    void IBeginDrag.OnBeginDrag(Gesture gesture) => gesture.Take(Nearest(gesture).GameObject);

    /// <summary>Who reaches between two stickers wants the nearer one.</summary>
    KoristeController Nearest(Gesture gesture)
    {
        float x = Camera.Main!.ScreenToWorld(gesture.StartPosition, Camera.Main.DistanceTo(Position)).X;
        return Items.MinBy(item => MathF.Abs(item.Position.X - x))!;
    }

    protected override void Awake()
    {
        float left = -Screen.Width / Screen.UnitsPerWorldUnit / 2, x = left + Gap;
        foreach (Sprite picture in koristeet)
        {
            float width = picture.Size.X * Size;
            GameObject item = koristePrefab.Copy(scroller);
            item.LocalPosition = new Vector3(x + width / 2, Middle, 0);
            item.LocalScale = new Vector3(Size);
            item.Need<SpriteRenderer>().Sprite = picture;
            item.IsActive = true;
            Items.Add(item.Need<KoristeController>());
            x += width + Gap;
        }
        leftmost = Math.Min(0, -left - x);
    }
}
