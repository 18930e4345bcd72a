namespace Pao.Goos.Journey;

/// <summary>Where the goos stand, everything in the picture begins to sway.</summary>
public sealed class AnimateWorld : Component
{
    const float Degrees = 3;

    public required LevelButton thisWorld;

    List<Sway> things = [];

    protected override void Start() =>
        things = [.. PagesInView.ThingsOn(GameObject).Select(piece => piece.Add(new Sway { Degrees = Degrees, Enabled = false }))];

    protected override void Update()
    {
        bool isActive = thisWorld.menu.selectedLevelButton == thisWorld;
        foreach (Sway thing in things) thing.Enabled = isActive;
    }
}
