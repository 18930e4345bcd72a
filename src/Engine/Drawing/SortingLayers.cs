namespace Pao.Engine;

/// <summary>Named layers of the picture, from back to front. The app lists its own; "Default" always exists.</summary>
public static class SortingLayers
{
    static string[] names = ["Default"];

    public static void Set(params string[] backToFront) => names = backToFront;

    /// <summary>An unknown layer counts as "Default".</summary>
    public static int IndexOf(string name)
    {
        int index = Array.IndexOf(names, name);
        return index >= 0 ? index : Math.Max(0, Array.IndexOf(names, "Default"));
    }
}
