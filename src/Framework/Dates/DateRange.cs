using Mox.Kaprio.Seasons;

namespace Mox.Kaprio;

/// <summary>From one date pattern to another, both included. Yearly ones may run over the new year.</summary>
public sealed class DateRange
{
    public FlexibleDate startDate, endDate;

    public DateRange() : this(Calendar.Now, Calendar.Now) { }

    public DateRange(DateTime start, DateTime end) : this(new FlexibleDate(start), new FlexibleDate(end)) { }

    public DateRange(FlexibleDate start, FlexibleDate end) => (startDate, endDate) = (start, end);

    public TimeSpan Length
    {
        get
        {
            DateTime now = Calendar.Now;
            DateTime start = FlexibleDate.GetComparableDateTime(startDate, now), end = FlexibleDate.GetComparableDateTime(endDate, now);
            if (IsYearly && start > end) end = end.AddYears(1);
            return end - start;
        }
    }

    bool IsYearly => startDate.Year == FlexibleDateConstants.REPEAT_ANY_NUM && endDate.Year == FlexibleDateConstants.REPEAT_ANY_NUM;

    public bool IsWithinRange(DateTime dateTime)
    {
        GetComparableDates(dateTime, out DateTime start, out DateTime end);
        return start <= dateTime && end >= dateTime;
    }

    /// <summary>The start and end that lie around a moment.</summary>
    public void GetComparableDates(DateTime dateTime, out DateTime startCompDate, out DateTime endCompDate)
    {
        startCompDate = FlexibleDate.GetComparableDateTime(startDate, dateTime);
        endCompDate = FlexibleDate.GetComparableDateTime(endDate, dateTime);
        if (!IsYearly || startCompDate <= endCompDate) return;
        if (dateTime >= startCompDate) endCompDate = endCompDate.AddYears(1);
        else if (dateTime <= endCompDate) startCompDate = startCompDate.AddYears(-1);
    }
}
