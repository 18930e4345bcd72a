namespace Pao.Games.FruitCatch;

/// <summary>While it is enabled, a touch anywhere opens another scene of the game.</summary>
public sealed class ChangeSceneFromTouch : Component, IHearsTouches
{
    public required SceneReference sceneToLoad;

    /// <summary>Also goes there by itself, after some seconds.</summary>
    public bool loadAfterTime;

    public float timeToLoad = 5;

    public void LoadScene() => GameFlow.GoTo(sceneToLoad);

    protected override void Start()
    {
        if (loadAfterTime) CallLater(nameof(LoadScene), timeToLoad);
    }

    /// <summary>The way home belongs to another scene, and still leads home.</summary>
    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked is not { } picked || picked.Scene == GameObject.Scene) LoadScene();
    }
}
