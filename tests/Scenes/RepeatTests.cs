/*
 * Plays the hub and each game twice with the same seeds and taps, and expects the same components
 * in the same order at the same places. What a play leaves in static state would show as a
 * difference, so Play sets data folder, chance and player stats anew before it opens a stage.
 */
using Pao.Play;
using Pao.Racing;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class RepeatTests : IDisposable
{
    /// <summary>
    /// Read when the test instance is made, before Play points the path elsewhere. Dispose puts it
    /// back.
    /// </summary>
    readonly string usual = DataFolder.Path;

    public static TheoryData<string> Names => ["Assets/Hub/Hub.scena", .. AllScenes.Games().Paths];

    /// <summary>What a seed brought to light can be looked at again.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void The_same_seed_leads_to_the_same_end(string path) => Assert.Equal(Play(path), Play(path));

    public void Dispose()
    {
        Resources.Clear();
        DataFolder.Path = usual;
    }

    static List<string> Play(string path)
    {
        // Declared before the stage and so disposed after it: the folder outlasts whatever the
        // stage does as it closes.
        using var folder = new TemporaryFolder();
        DataFolder.Path = folder.Path;
        Chance.Seed(3);
        PersistentStatsController.ClearAndResetPlayerStats(); // the garage remembers the day's last vehicle
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        stage.Wait(1);
        // Seeded apart from Chance, so the taps stay the same however many numbers the game draws.
        var random = new Random(3);
        for (int touch = 0; touch < 40; touch++)
        {
            // Taps fall at x of 300 or more, and 0 to 29 frames pass after each.
            stage.Tap(random.Next(300, Screen.Width), random.Next(Screen.Height));
            stage.Frame(random.Next(30));
        }
        stage.Wait(3);
        return [.. World.Scenes.FindAll<Component>()
            .Select(component => $"{component} {component.Position} {component.GameObject.LocalAngle}")];
    }
}
