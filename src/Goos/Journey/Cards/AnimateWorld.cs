namespace Pao.Goos.Journey;

/// <summary>Where the goos stand, everything in the picture begins to sway.</summary>
public sealed class AnimateWorld : Component
{
    const float Degrees = 3;

    public LevelButton thisWorld = null!;

    List<Sway> things = [];

    protected override void Start() =>
        things = [.. PagesInView.ThingsOn(GameObject).Select(piece => piece.Add<Sway>(s => (s.Degrees, s.Enabled) = (Degrees, false)))];

    protected override void Update()
    {
        bool isActive = thisWorld.menu.selectedLevelButton == thisWorld;
        foreach (Sway thing in things) thing.Enabled = isActive;
    }
}
