namespace Pao.Shell;

/// <summary>Leafs through the pages of a game's intro. The last page is the game itself.</summary>
public class IntroOutroBase : Component
{
    const float SkipAfter = 1;

    public required List<GameObject> scenes;

    /// <summary>Appears when the first page has been seen for a moment.</summary>
    public GameObject? skipButton;

    protected int currentScene;

    /// <summary>Stays on the last page.</summary>
    public virtual void NextScene()
    {
        if (currentScene + 1 >= scenes.Count) return;
        scenes[currentScene].IsActive = false;
        scenes[++currentScene].IsActive = true;
    }

    /// <summary>Goes straight to the game.</summary>
    public virtual void StartGame()
    {
        scenes[currentScene].IsActive = false;
        scenes[^1].IsActive = true;
    }

    public void ActivateSkip()
    {
        if (skipButton != null) skipButton.IsActive = true;
    }

    protected override void Awake()
    {
        foreach (GameObject page in scenes) page.IsActive = false;
        scenes[0].IsActive = true;
    }

    protected override void Start() => CallLater(nameof(ActivateSkip), SkipAfter);
}
