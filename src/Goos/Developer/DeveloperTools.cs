/*
 * List fills the cheat menu with tools, most of which are components that are put on an object
 * only when chosen. Those that live on the host are fetched or added there, so choosing one again
 * finds the same component. The loggers are switched by Toggle, where having the component means
 * being on. The extension Add makes a cheat that a key can start as well.
 */
using Microsoft.Xna.Framework.Input;
using Mox.Kaprio.Cheats;

namespace Pao.Goos;

/// <summary>What developers find in the list of cheats wherever they are in the game.</summary>
static class DeveloperTools
{
    /// <param name="host">What the tools live on.</param>
    public static void List(List<Cheat> cheats, GameObject host)
    {
        cheats.Add("Play any level", () => host.GetOrAdd<DevLevelSelectScript>().SelectWorld());
        cheats.Add("Take pictures in many sizes (K)", Keys.K, () => host.GetOrAdd<MultiResoScreenshotScript>().TakeHiResShot());
        // The tour loads one level after another, so it gets an object of its own, which it
        // destroys at the end.
        cheats.Add("Take a picture of every level", () => new GameObject("tour").Add<ScreenshotScript>());
        // Read once while the list is filled, and used by both title and action: with 0 kept, the
        // title offers to show the rate and the action stores 1.
        bool showsRate = Preferences.GetInt(HUDFPS.ShowFPS) != 0;
        cheats.Add(showsRate ? "Hide the frame rate" : "Show the frame rate, also next time", () =>
        {
            Preferences.SetInt(HUDFPS.ShowFPS, showsRate ? 0 : 1);
            // A hidden counter has switched its own object off, so the search must include
            // inactive ones.
            host.GetInChildren<HUDFPS>(includeInactive: true)!.UpdateStatus();
        });
        cheats.Add("Log who sounds, or no longer", () => Toggle<MassSearchScript>([host]));
        cheats.Add("Log how goos move, or no longer", () => Toggle<PhysicsDebugScript>(World.Scenes.FindAllTagged("Goo")));
        cheats.Add("Free memory that nobody uses", () => host.Need<DevScript>().StartRoutine(Memory.Tidy()));
    }

    /// <summary>Also works by a key, without opening the list.</summary>
    public static void Add(this List<Cheat> cheats, string title, Keys key, Action logic) => cheats.Add(new Cheat
    {
        Title = title,
        Logic = logic,
        EnablableByKey = true,
        ActivationKey = key,
        BreakingFunctionality = false,
    });

    static void Toggle<T>(GameObject[] owners) where T : Component, new()
    {
        // Each owner is switched by itself: in a mixed group, those with the tool lose it and the
        // others gain it.
        foreach (GameObject owner in owners)
            if (owner.Get<T>() is { } tool) tool.Destroy();
            else owner.Add<T>();
    }
}
