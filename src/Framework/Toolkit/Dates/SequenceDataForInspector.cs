namespace Mox.Kaprio;

/// <summary>A day as older content sequences name it. Its comparisons by "less" look at the year alone.</summary>
public sealed record DateTimeForInspector(int year, int month, int day)
{
    /// <summary>The year of what never ends.</summary>
    public const int NO_LIMIT = 5000;

    public DateTimeForInspector(DateTime date) : this(date.Year, date.Month, date.Day) { }

    public bool isSet => year != 0 && month != 0 && day != 0;
    public bool isNotSet => !isSet;
    public bool isNotLimited => year == NO_LIMIT;

    public static bool operator <(DateTimeForInspector a, DateTimeForInspector b) => a.year < b.year;
    public static bool operator >(DateTimeForInspector a, DateTimeForInspector b) => a.year > b.year;
    public static bool operator <=(DateTimeForInspector a, DateTimeForInspector b) => a.Parts.CompareTo(b.Parts) <= 0;
    public static bool operator >=(DateTimeForInspector a, DateTimeForInspector b) => a.Parts.CompareTo(b.Parts) >= 0;

    (int, int, int) Parts => (year, month, day);

    public DateTime dateTime() => new(year, month, day);
}

/// <summary>Marks a text that names a sequence.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SequenceNameForInspector : Attribute;

/// <summary>A place of an older sequence, and what stands there for a while.</summary>
public sealed record BaseSequenceDataItemForInspector(
    string defaultSequenceName, string alternativeSequenceName, DateTimeForInspector startDate, DateTimeForInspector endDate);

/// <summary>A place that joins an older sequence for a while, between two others.</summary>
public sealed record ExtraSequenceDataItemForInspector(
    string sequenceName, string leftSideSequenceName, string rightSideSequenceName,
    DateTimeForInspector startDate, DateTimeForInspector endDate);
