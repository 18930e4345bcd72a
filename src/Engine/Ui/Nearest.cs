namespace Pao.Engine;

/// <summary>The nearest component of a type on an object or above it, remembered until the hierarchy changes.</summary>
struct Nearest<T> where T : Component
{
    T? found;
    int knownVersion;

    public T? From(GameObject? start)
    {
        // Versions count from 0, and 0 here means that nobody has looked yet.
        int version = World.Current.HierarchyVersion + 1;
        if (knownVersion == version) return found;
        knownVersion = version;
        return found = start?.GetInParents<T>();
    }
}
