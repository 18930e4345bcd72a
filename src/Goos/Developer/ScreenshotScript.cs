namespace Pao.Goos;

/// <summary>Visits every level and takes a picture of each. That lasts some minutes.</summary>
public sealed class ScreenshotScript : RulpotDontDestroyOnLoad
{
    /// <summary>Until the bushes have opened.</summary>
    const float Opening = 1.5f;

    /// <summary>By night one wouldn't see the walls.</summary>
    const float ScreenShotLight = 0.5f;

    protected override void Start() => StartRoutine(Tour());

    IEnumerator<Wait> Tour()
    {
        string last = DataStorage.GetLastLoadedLevel();
        foreach (string level in Level.Names)
        {
            yield return Wait.For(LevelLoadAnimation.LoadLevelDelayed(level));
            yield return Wait.Until(() => !LevelLoadAnimation.loading);
            yield return Wait.Until(() => World.Scenes.Find<GUIScript>()?.film is not { animationEnded: false });
            yield return Wait.RealSeconds(Opening);
            if (World.Scenes.Find<Darkness>() is { } night) night.Air = Color.Lerp(night.Air, Color.White, ScreenShotLight);
            World.Scenes.Find<DevScript>()!.ToggleImages();
            yield return Wait.EndOfFrame;
            Screenshots.Save(level, Screen.Take());
        }
        DataStorage.SetLastLoadedLevel(last);
        yield return Wait.For(LevelLoadAnimation.LoadLevelDelayed(LevelLoadAnimation.mainMenu));
        GameObject.Destroy();
    }
}
