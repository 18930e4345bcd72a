namespace Mox.Kaprio;

public static class IEnumerableExtensions
{
    public static void ForEach<T>(this IEnumerable<T> enumerable, Action<int, T> action)
    {
        foreach ((int index, T item) in enumerable.Index()) action(index, item);
    }

    /// <summary>Stops after the first item for which the action answers true.</summary>
    public static void ForEach<T>(this IEnumerable<T> enumerable, Func<int, T, bool> action)
    {
        foreach ((int index, T item) in enumerable.Index())
            if (action(index, item))
                return;
    }
}

public static class ICollectionsExtension
{
    public static T GetRandomElement<T>(this ICollection<T> collection) => collection.ElementAt(Chance.Next(collection.Count));

    public static T GetRandomElement<T>(this ICollection<T> collection, T exclude) where T : class =>
        collection.Where(item => !ReferenceEquals(item, exclude)).ToList().GetRandomElement();
}
