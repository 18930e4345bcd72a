using System.Reflection;

namespace Pao.Tests;

static class Partners
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// <c>Animator Animator => field ??= Need&lt;Animator>();</c> complains when it is first used: with the one tap that no test does.
    /// </summary>
    public static void AreAllThere()
    {
        foreach (Component component in World.Scenes.FindAll<Component>(includeInactive: true))
            for (Type type = component.GetType(); type != typeof(Component); type = type.BaseType!)
                foreach (PropertyInfo partner in type.GetProperties(Own).Where(p => p.SetMethod is null && IsKept(p)))
                    partner.GetValue(component);
    }

    static bool IsKept(PropertyInfo property) =>
        property.PropertyType.IsAssignableTo(typeof(Component))
        && property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own) is not null;
}
