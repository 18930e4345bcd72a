namespace Mox.Kaprio.SceneSelector;

/// <summary>Lists every scene of the app, to open it by itself.</summary>
public sealed class SceneSelector : Component
{
    public required SceneSelectorElement SceneSelectorElementPrefab;

    protected override void Awake()
    {
        GameObject.ClearChildren();
        foreach (string path in World.Scenes.List.Paths)
        {
            GameObject element = SceneSelectorElementPrefab.GameObject.Copy(GameObject);
            element.Need<SceneSelectorElement>().ScenePath = path;
            element.IsActive = true;
        }
    }
}

public sealed class SceneSelectorElement : Component
{
    public required Button SceneSelectorButton;
    public required Label SceneSelectorButtonText;

    string scenePath = "";

    public string ScenePath
    {
        get => scenePath;
        set
        {
            scenePath = value;
            SceneSelectorButtonText.Text = value[(value.LastIndexOf('/') + 1)..].Split('.')[0];
        }
    }

    protected override void Start() => SceneSelectorButton.OnClick.AddListener(OnClick);

    void OnClick()
    {
        World.Scenes.Load(scenePath);
        World.Scenes.Load(new SceneSelectorCloseButtonScene(), additive: true);
    }
}

/// <summary>Stays over the opened scene and leads back to the list.</summary>
public sealed class SceneSelectorCloseButton : Component
{
    /// <summary>What goes with the button.</summary>
    public required GameObject root;

    protected override void Awake() => Need<Button>().OnClick.AddListener(Close);

    protected override void Start() => root.SurviveLoads();

    void Close()
    {
        World.Scenes.Load(new SceneSelectorScene());
        root.Destroy();
    }
}
