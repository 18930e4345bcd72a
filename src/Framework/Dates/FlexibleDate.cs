using System.Runtime.Serialization;

namespace Mox.Kaprio.Seasons;

/// <summary>A date that may leave its year or month open, or name the last day of its month.</summary>
public sealed class FlexibleDate(int year, int month, int day, int hour, int minute)
{
    [Copied] int _year = year, _month = month, _day = day, _hour = hour, _minutes = minute;

    public FlexibleDate() : this(FlexibleDateConstants.REPEAT_ANY_NUM, 1, 1, 8, 0) { }

    public FlexibleDate(DateTime date) : this(date.Year, date.Month, date.Day, date.Hour, date.Minute) { }

    public int Year => _year;
    public int Month => _month;
    public int Day => _day;
    public int Hour => _hour;
    public int Minutes => _minutes;

    public static explicit operator FlexibleDate(DateTime date) => new(date);

    /// <summary>The moment that the pattern names in the year and month of another.</summary>
    public static DateTime GetComparableDateTime(FlexibleDate date, DateTime comparedDate)
    {
        int year = Math.Max(1, date.Year == FlexibleDateConstants.REPEAT_ANY_NUM ? comparedDate.Year : date.Year);
        int month = date.Month == FlexibleDateConstants.REPEAT_ANY_NUM ? comparedDate.Month : date.Month;
        int day = date.Day == FlexibleDateConstants.LAST_VALUE_NUM ? DateTime.DaysInMonth(year, month) : Math.Max(1, date.Day);
        return new DateTime(year, month, day, Math.Max(0, date.Hour), Math.Max(0, date.Minutes), 0);
    }

    public static bool operator >(FlexibleDate? a, DateTime b) => Compare(a, b) > 0;
    public static bool operator <(FlexibleDate? a, DateTime b) => Compare(a, b) < 0;
    public static bool operator >=(FlexibleDate? a, DateTime b) => Compare(a, b) >= 0;
    public static bool operator <=(FlexibleDate? a, DateTime b) => Compare(a, b) <= 0;
    public static bool operator ==(FlexibleDate? a, DateTime b) => Compare(a, b) == 0;
    public static bool operator !=(FlexibleDate? a, DateTime b) => Compare(a, b) is { } order && order != 0;

    /// <summary>Repairs impossible parts. Throws when the pattern names no date even then.</summary>
    public void OnValidate()
    {
        if (_year == 0) _year = FlexibleDateConstants.REPEAT_ANY_NUM;
        if (_month == 0) _month = 1;
        if (_day == 0) _day = 1;
        if (_hour < 0) _hour = 8;
        if (_minutes < 0) _minutes = 0;
        GetComparableDateTime(this, Calendar.Now);
    }

    [OnSerializing]
    void OnSerializing(StreamingContext context) => OnValidate();

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    static int? Compare(FlexibleDate? pattern, DateTime date) =>
        pattern is null ? null : GetComparableDateTime(pattern, date).CompareTo(date);
}

public static class FlexibleDateConstants
{
    public const sbyte REPEAT_ANY_NUM = -1, LAST_VALUE_NUM = -4;

    public enum EDateValueType { Year = 0, Month = 1, Day = 2, Hour = 3, Minute = 4 }

    /// <summary>Adds the special choices that a field offers.</summary>
    public static void GenerateOptionsForDateValueType(EDateValueType valueType, IDictionary<int, string> options)
    {
        if (valueType is EDateValueType.Year or EDateValueType.Month) options[REPEAT_ANY_NUM] = "Any";
        else if (valueType is EDateValueType.Day) options[LAST_VALUE_NUM] = "Last day of month";
    }
}
