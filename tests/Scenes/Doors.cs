using System.Reflection;

namespace Pao.Tests;

static class Doors
{
    /// <summary>Every scene that anything in the open scenes leads to, whether it can be touched now or not, must exist.</summary>
    public static void AllLeadSomewhere()
    {
        string[] nowhere =
        [
            .. from component in World.Scenes.FindAll<Component>(includeInactive: true)
               from field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
               from scene in field.GetValue(component) switch
               {
                   SceneReference one => [one],
                   IEnumerable<SceneReference> several => several,
                   _ => [],
               }
               where !World.Scenes.List.Contains(scene.Path)
               select $"{component} leads to '{scene.Path}'",
        ];
        Assert.Empty(nowhere);
    }
}
