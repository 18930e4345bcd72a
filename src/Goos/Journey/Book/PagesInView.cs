namespace Pao.Goos.Journey;

/// <summary>Only pages in view keep their pictures: all of them would take much memory.</summary>
public sealed class PagesInView : Component
{
    /// <summary>In pages from the one in the middle.</summary>
    const float Shown = 1, Ready = 1.6f, Far = 2.2f;

    public required GameObject view;
    public List<Artwork> pages = [];

    /// <summary>From one to the next.</summary>
    public float pageWidth;

    /// <summary>All but the ground, which stays where it is.</summary>
    public static IEnumerable<GameObject> ThingsOn(GameObject page) => page.Children.Where(piece => piece.Name != Drawing.Background);

    public void ShowPages()
    {
        foreach (Artwork page in pages) page.GameObject.IsActive = DistanceTo(page) < Shown;
    }

    protected override void Start() => StartRoutine(KeepReady());

    float DistanceTo(Artwork page) => MathF.Abs(page.Position.X - view.Position.X) / pageWidth;

    IEnumerator<Wait> KeepReady()
    {
        while (true)
        {
            foreach (Artwork page in pages)
                if (!page.IsReady && DistanceTo(page) < Ready) yield return Wait.For(page.GetReady());
                else if (page.IsReady && DistanceTo(page) > Far) page.Rest();
            yield return Wait.Frame;
        }
    }
}
