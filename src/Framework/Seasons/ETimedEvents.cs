namespace Mox.Kaprio.Seasons
{
    /// <summary>The seasons and the days of the year that the app knows. Stored in assets: the values are fixed.</summary>
    public enum ETimedEvents
    {
        None = -1,
        Spring = 0, Summer = 1, Autumn = 2, Winter = 3,
        February = 10, Easter = 11, MayDay = 12, Midsummer = 13, August = 14, AllSaintsDay = 15, Christmas = 16,
        ChristmasDay1 = 17, ChristmasDay2, ChristmasDay3, ChristmasDay4, ChristmasDay5, ChristmasDay6, ChristmasDay7, ChristmasDay8,
        ChristmasDay9, ChristmasDay10, ChristmasDay11, ChristmasDay12, ChristmasDay13, ChristmasDay14, ChristmasDay15, ChristmasDay16,
        ChristmasDay17, ChristmasDay18, ChristmasDay19, ChristmasDay20, ChristmasDay21, ChristmasDay22, ChristmasDay23, ChristmasDay24,
        ChristmasDay25,
        NewYear = 48, IndependenceDay = 49, Lucia = 50,
    }
}

/// <summary>Who sends a change: the running app or an authoring tool.</summary>
public enum ECallPath { Default = 0, EditorSpecialFlow = 1 }
