namespace Pao.Engine;

/// <summary>Tells which pairs have come together, stay so or have parted, from what each physics step finds.</summary>
sealed class Overlaps<T>(Action<ColliderPair<T>> enter, Action<ColliderPair<T>>? stay, Action<ColliderPair<T>> exit) where T : ColliderBase
{
    List<ColliderPair<T>> inside = [], before = [];
    HashSet<ColliderPair<T>> isInside = [], wasInside = [];

    public bool IsEmpty => inside.Count == 0;

    public void Begin() => (inside, before, isInside, wasInside) = (before, inside, wasInside, isInside);

    /// <summary>False when the pair was found already.</summary>
    public bool Add(T a, T b)
    {
        var pair = ColliderPair<T>.Of(a, b);
        if (!isInside.Add(pair)) return false;
        inside.Add(pair);
        return true;
    }

    public void Report()
    {
        foreach (ColliderPair<T> pair in before)
            if (wasInside.Contains(pair) && !isInside.Contains(pair) && !pair.PartedSilently)
                exit(pair);
        foreach (ColliderPair<T> pair in inside)
            if (wasInside.Contains(pair)) stay?.Invoke(pair);
            // A callback may just have switched it off; then it has never been inside.
            else if (pair.IsOn) enter(pair);
            else isInside.Remove(pair);
        // Not only when the next ones come: it may be the last that is known of a scene.
        before.Clear();
        wasInside.Clear();
    }
}
