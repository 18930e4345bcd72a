namespace Mox.Kaprio.Seasons;

public static class TimedEventUtils
{
    /// <summary>Those events that have a variant, the highest priority first.</summary>
    public static List<TimedEventDefinitionBase> IntersectTEs(TimedEventDefinitionBase[] tes, ICollection<ETimedEvents> variantTesIDs) =>
        [.. tes.Where(te => variantTesIDs.Contains(te.TimedEventID)).OrderByDescending(te => te.Priority)];

    /// <summary>The variant of the highest event that has one.</summary>
    public static bool TryGetElementForActiveTEs<T>(
        TimedEventDefinitionBase[]? tes, IDictionary<ETimedEvents, T> variants, out T? variant)
    {
        variant = default;
        return tes is { Length: > 0 } && IntersectTEs(tes, variants.Keys) is [var highest, ..]
            && variants.TryGetValue(highest.TimedEventID, out variant);
    }
}
