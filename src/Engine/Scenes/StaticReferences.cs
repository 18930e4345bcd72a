using System.Collections.Concurrent;
using System.Reflection;

namespace Pao.Engine;

/// <summary>
/// Static fields of components, such as a game's <c>instance</c>. Left alone, a single one would keep the whole scene that it came from in
/// memory, with its pictures, until the game is opened again.
/// </summary>
static class StaticReferences
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = [];

    /// <summary>Once a scene is gone: what equals null becomes null.</summary>
    public static void Forget(IEnumerable<Type> componentsOfScene)
    {
        foreach (Type type in componentsOfScene)
            foreach (FieldInfo field in fields.GetOrAdd(type, Find))
                if (field.GetValue(null) is EngineObject { IsDestroyed: true })
                    field.SetValue(null, null);
    }

    static FieldInfo[] Find(Type type) => type.ContainsGenericParameters ? [] :
    [
        .. type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.IsInitOnly && !field.IsLiteral && typeof(EngineObject).IsAssignableFrom(field.FieldType)),
    ];
}
