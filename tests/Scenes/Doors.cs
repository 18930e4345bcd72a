using System.Reflection;

namespace Pao.Tests;

static class Doors
{
    /// <summary>Every scene that anything in the open scenes leads to, whether it can be touched now or not.</summary>
    public static IEnumerable<(Component Door, string Scene)> Open =>
        from component in World.Scenes.FindAll<Component>(includeInactive: true)
        from setting in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        from scene in setting.GetValue(component) switch
        {
            SceneReference one => [one],
            IEnumerable<SceneReference> several => several,
            _ => [],
        }
        select (component, scene.Path);

    public static void AllLeadSomewhere() => Assert.DoesNotContain(Open, way => !World.Scenes.List.Contains(way.Scene));
}
