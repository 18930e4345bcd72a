namespace Pao.Rooms.Snowfield;

/// <summary>Counts the days to Christmas Eve. All the rest of the winter it is Christmas Eve.</summary>
public sealed class XmasNumberController : Component
{
    const int ChristmasEve = 24;

    public required Label numberOfDay;

    int year, monthOfYear, dayOfMonth;

    protected override void Start()
    {
        DateTime today = Calendar.Now;
        (year, monthOfYear, dayOfMonth) = (today.Year, today.Month, today.Day);
        Log.Info($"{year}, {monthOfYear}, {dayOfMonth}");
        numberOfDay.Text = $"{(monthOfYear == 12 && dayOfMonth < ChristmasEve ? dayOfMonth : ChristmasEve)}";
    }
}
