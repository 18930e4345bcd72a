namespace Pao.Engine;

/// <summary>The day and hour that the app goes by: the device's own, unless a tool or a test travels in time.</summary>
public static class Calendar
{
    static TimeSpan shift;

    public static DateTime Now => Present() + shift;

    /// <summary>What the device says. Tests have a present of their own, the same on any day.</summary>
    internal static Func<DateTime> Present { get; set; } = () => DateTime.Now;

    /// <summary>From now on it is this moment, and time runs on from there. Null comes back to the present.</summary>
    public static void TravelTo(DateTime? moment) => shift = moment is { } there ? there - Present() : TimeSpan.Zero;
}
