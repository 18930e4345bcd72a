/*
 * Plays the garden twice with one seed and once with another, and compares where the renderers end
 * up.
 */
using Pao.Rooms.Garden;

namespace Pao.Tests;

public class ChanceTests
{
    [Fact]
    public void A_seed_repeats_a_run_to_the_last_leaf()
    {
        Vector3[] first = Play(3), second = Play(3), other = Play(4);
        Assert.Equal(first, second);
        Assert.NotEqual(first, other);
    }

    /// <summary>
    /// Preferences are emptied first so that nothing saved by an earlier run counts. The taps come
    /// from a Random with a fixed seed of its own, so the runs differ in the seed of Chance alone.
    /// </summary>
    static Vector3[] Play(int seed)
    {
        Preferences.DeleteAll();
        using Stage stage = new();
        Chance.Seed(seed);
        World.Scenes.Load(new GardenScene());
        var touches = new Random(1);
        for (int i = 0; i < 60; i++)
        {
            stage.Tap(touches.Next(Screen.Width), touches.Next(Screen.Height));
            stage.Wait(0.4f);
        }
        return [.. World.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<Renderer>()).Select(r => r.Position)];
    }
}
