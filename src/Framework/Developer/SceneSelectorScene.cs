namespace Mox.Kaprio.SceneSelector;

/// <summary>All scenes as buttons, for developers: <c>--scene SceneSelector</c>.</summary>
public sealed class SceneSelectorScene : Scene
{
    static readonly Vector2 cell = new(440, 90);

    public override string Path => "Assets/Developer/SceneSelector.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject screen = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;
        GameObject view = scene.Add("view", screen), list = scene.Add("list", view);
        list.Add(new GridLayout { CellSize = cell, Spacing = new Vector2(20), FitsChildren = true });
        list.Rect!.Pin(0.5f, 1).SizeDelta = new Vector2(1840, 100);
        view.Add(new ScrollView { Content = list.Rect, Horizontal = false });
        view.Rect!.Cover(margin: 40);

        Button template = DeveloperButton.Add(screen, "template", cell);
        template.GameObject.IsActive = false;
        SceneSelectorElement element = template.GameObject.Add(new SceneSelectorElement
        {
            SceneSelectorButton = template,
            SceneSelectorButtonText = template.GameObject.GetInChildren<Label>(includeInactive: true)!,
        });
        list.Add(new SceneSelector { SceneSelectorElementPrefab = element });
    }
}

/// <summary>Lies over a scene that was opened from the list.</summary>
public sealed class SceneSelectorCloseButtonScene : Scene
{
    public override string Path => "Assets/Developer/SceneSelectorCloseButtonUI.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject screen = scene.Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, short.MaxValue)).GameObject;
        Button button = DeveloperButton.Add(screen, "X", new Vector2(90));
        button.GameObject.Rect!.Pin(1, 1, new Vector2(-60));
        button.GameObject.Add(new SceneSelectorCloseButton { root = screen });
    }
}
