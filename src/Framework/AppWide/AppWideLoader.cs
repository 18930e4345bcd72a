using Mox.Kaprio.Analytics;
using Mox.Kaprio.App;
using Mox.Kaprio.App.AppWide;
using Mox.Kaprio.TweenIT;

namespace Mox.Kaprio;

/// <summary>One kind of app-wide system: how it is made, and whether it is wanted.</summary>
public sealed record AppWideType(Func<AppWideKompoBase> AWInit, Func<bool> AWIsEnabled, int LoadPriority);

/// <summary>Brings up the app-wide systems when the first scene has woken, before anything in it starts.</summary>
/// <example>World.Scenes.Load("Boot").Completed += _ => AppWideLoader.Init();</example>
public static class AppWideLoader
{
    /// <summary>In the order in which they come up. An app adds its own before it loads its first scene.</summary>
    public static List<AppWideType> AWTypes { get; private set; } =
    [
        new(AppWideSystems.AWInit, AppWideSystems.AWIsEnabled, AppWideSystems.LoadPriority),
        new(TweenRunner.AWInit, TweenRunner.AWIsEnabled, TweenRunner.LoadPriority),
        new(Permissions.Permissions.AWInit, Permissions.Permissions.AWIsEnabled, Permissions.Permissions.LoadPriority),
        new(AppWideDiagnostics.AWInit, AppWideDiagnostics.AWIsEnabled, AppWideDiagnostics.LoadPriority),
        new(AppWideApplicationState.AWInit, AppWideApplicationState.AWIsEnabled, AppWideApplicationState.LoadPriority),
        new(AppWideCoroutineRunner.AWInit, AppWideCoroutineRunner.AWIsEnabled, AppWideCoroutineRunner.LoadPriority),
        new(AppWideOldAdobeAnalytics.AWInit, AppWideOldAdobeAnalytics.AWIsEnabled, AppWideOldAdobeAnalytics.LoadPriority),
        new(AppWideScenaServiceAnalytics.AWInit, AppWideScenaServiceAnalytics.AWIsEnabled, AppWideScenaServiceAnalytics.LoadPriority),
        new(AppWideAnalytics.AWInit, AppWideAnalytics.AWIsEnabled, AppWideAnalytics.LoadPriority),
    ];

    /// <summary>Those that came up, in that order.</summary>
    public static List<AppWideKompoBase> AWInstances { get; } = [];

    public static void Init()
    {
        AWInstances.Clear();
        AWTypes = [.. AWTypes.OrderBy(type => type.LoadPriority)];
        foreach (AppWideType type in AWTypes)
            if (type.AWIsEnabled())
                AWInstances.Add(type.AWInit());
        foreach (AppWideKompoBase system in AWInstances) Group(system);
    }

    static void Group(AppWideKompoBase system)
    {
        if (string.IsNullOrEmpty(system.Namespace)) return;
        GameObject? group = World.Scenes.Persistent.Roots.FirstOrDefault(root => root.Name == system.Namespace);
        if (group == null)
        {
            group = new GameObject(system.Namespace);
            group.SurviveLoads();
        }
        system.GameObject.SetParent(group, keepWorldPlace: false);
    }
}
