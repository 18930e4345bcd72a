using Microsoft.Xna.Framework.Input;

namespace Mox.Kaprio;

/// <summary>Begins the active scene again as long as the back key is held. Goes past the app flow.</summary>
public sealed class Restart : Component
{
    protected override void Update()
    {
        if (Input.IsHeld(Keys.Escape)) World.Scenes.Load(World.Scenes.Active.Path);
    }
}

/// <summary>Opens another scene after a while. Goes past the app flow.</summary>
public sealed class SceneLoadTimer : Component
{
    public string sceneToLoad = "";
    public float timeToLoad = 5;

    protected override void Start() => CallLater(nameof(LoadScene), timeToLoad);

    void LoadScene() => World.Scenes.Load(sceneToLoad);
}

public sealed class MultiSceneSetup : Asset;
