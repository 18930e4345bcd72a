using Mox.Kaprio.Cheats;

namespace Pao.Games.AdventCalendar;

/// <summary>For developers: doors that can be opened for the first time again.</summary>
public sealed class CalendarCheats : CheatsWindow
{
    public required XmasCalendarController board;

    protected override void ListCheats(List<Cheat> cheats) => cheats.Add("Shut all doors", board.ClearSaves);
}
