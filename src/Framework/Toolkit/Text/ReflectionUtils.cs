using System.Reflection;

namespace Mox.Kaprio;

public static class ReflectionUtils
{
    /// <summary>Every concrete class that derives from a type: those of its own assembly, then those of the program's others.</summary>
    public static Type[] GetInheritedClasses(Type type) =>
        [.. Assemblies(type).SelectMany(assembly => assembly.GetTypes()).Where(found => !found.IsAbstract && found.IsSubclassOf(type))
            .OrderBy(found => found.Assembly == type.Assembly ? 0 : 1).ThenBy(found => found.MetadataToken)];

    static IEnumerable<Assembly> Assemblies(Type type)
    {
        string own = type.Assembly.GetName().Name!;
        return AppDomain.CurrentDomain.GetAssemblies().Where(assembly =>
            assembly == type.Assembly || assembly.GetReferencedAssemblies().Any(reference => reference.Name == own));
    }
}
