using Pao.Racing;
using Pao.Shell.Content;

namespace Pao.Tests;

/// <summary>The whole game, from its garage on, as a child who begins anew finds it.</summary>
public abstract class PlayedGame : IDisposable
{
    protected readonly Stage stage;

    protected PlayedGame()
    {
        AppAssets.Register();
        Preferences.DeleteAll();
        PersistentStatsController.ClearAndResetPlayerStats();
        stage = new Stage(new SceneList().Add<RacingScene>());
    }

    public void Dispose()
    {
        stage.Dispose();
        GeneralSettings.hasVersionChanged = GeneralSettings.disableExtras = false;
        PersistentStatsController.ClearAndResetPlayerStats();
        Preferences.DeleteAll();
    }

    protected static GameObject Template(string screen) => World.Scenes.Active.Roots.First(template => template.Name == screen);

    protected static void GoTo(string screen) => World.Scenes.Find<SceneBehaviour>()!.StartSceneTransition(Template(screen));

    protected static Vector2 OnScreen(Vector3 place)
    {
        Vector3 point = Camera.Main!.WorldToScreen(place);
        return new Vector2(point.X, point.Y);
    }

    protected static T Button<T>(int index) where T : SelectButtonBehaviour =>
        World.Scenes.FindAll<T>().First(button => button.index == index);

    protected void OpenGarage(int experience, bool afterRace, string lostKey = "")
    {
        GeneralSettings.playerExperience = experience;
        PersistentStatsController.SavePlayerStats();
        Preferences.Delete(lostKey);
        World.Scenes.Load(new RacingScene());
        stage.Frame(2);
        if (afterRace)
            GeneralSettings.canUnlockNewHelmet = GeneralSettings.canUnlockNewDecoration = GeneralSettings.canUnlockNewVehicle = true;
        stage.Wait(4.6f);
        Assert.Equal("Garage(Clone)", World.Scenes.Find<SceneBehaviour>()!.Name);
    }
}
