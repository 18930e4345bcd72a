using Mox.Kaprio.Analytics;

namespace Pao.Racing;

/// <summary>Tells grown-ups' statistics what a child has reached.</summary>
public static class AnalyticsController
{
    public static void RecordUnlock(string itemName, string itemType) =>
        Analytics.Event("racingUnlocked", ("itemName", itemName), ("itemType", itemType));
}
