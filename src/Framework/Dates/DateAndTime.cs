using System.Runtime.Serialization;

namespace Mox.Kaprio;

/// <summary>A date and time that assets and documents can hold. It is stored in UTC and keeps its wall-clock parts.</summary>
public struct DateAndTime : IEquatable<DateAndTime>
{
    [Copied] string? _dateTimeData;
    [Copied] long _utcDate;
    DateTime _dateTime;

    public DateAndTime(int year, int month, int day, int hour, int minute, int second)
        : this(new DateTime(year, month, day, hour, minute, second).Ticks) { }

    public DateAndTime(long ticks)
    {
        _dateTime = new DateTime(ticks);
        _utcDate = ToFileTime(_dateTime);
    }

    public readonly int Year => _dateTime.Year;
    public readonly int Month => _dateTime.Month;
    public readonly int Day => _dateTime.Day;
    public readonly int Hour => _dateTime.Hour;
    public readonly int Minute => _dateTime.Minute;
    public readonly int Second => _dateTime.Second;

    public static explicit operator DateAndTime(DateTime value) => new() { _dateTime = value };
    public static implicit operator DateTime(DateAndTime value) => value._dateTime;

    public static bool operator ==(DateAndTime a, DateAndTime b) => a._dateTime == b._dateTime;
    public static bool operator !=(DateAndTime a, DateAndTime b) => a._dateTime != b._dateTime;
    public static bool operator <(DateAndTime a, DateAndTime b) => a._dateTime < b._dateTime;
    public static bool operator >(DateAndTime a, DateAndTime b) => a._dateTime > b._dateTime;
    public static bool operator <=(DateAndTime a, DateAndTime b) => a._dateTime <= b._dateTime;
    public static bool operator >=(DateAndTime a, DateAndTime b) => a._dateTime >= b._dateTime;

    public readonly bool IsSameDay(DateAndTime other) => _dateTime.Date == other._dateTime.Date;

    public readonly bool Equals(DateAndTime other) => this == other;

    public readonly override bool Equals(object? other) => other is DateAndTime date && Equals(date);

    public readonly override int GetHashCode() => unchecked(_dateTime.GetHashCode() - 1439139949);

    [OnSerializing]
    void OnSerializing(StreamingContext context)
    {
        if (_dateTime != DateTime.MinValue) _utcDate = ToFileTime(_dateTime);
    }

    [OnDeserialized]
    void OnDeserialized(StreamingContext context)
    {
        if (DateTime.TryParse(_dateTimeData, out DateTime parsed))
        {
            _utcDate = ToFileTime(parsed);
            _dateTimeData = null;
        }
        if (_utcDate == 0) _utcDate = ToFileTime(Calendar.Now);
        _dateTime = DateTime.FromFileTimeUtc(_utcDate);
    }

    /// <summary>A value without a time zone counts as UTC.</summary>
    static long ToFileTime(DateTime value) =>
        (value.Kind == DateTimeKind.Local ? value : DateTime.SpecifyKind(value, DateTimeKind.Utc)).ToFileTimeUtc();
}
