using Mox.Kaprio.Cheats;

namespace Pao.Games.AdventCalendar;

/// <summary>For developers: doors that can be opened for the first time again.</summary>
public sealed class CalendarCheats : CheatsWindow
{
    public XmasCalendarController board = null!;

    protected override void ListCheats(List<Cheat> cheats) => cheats.Add("Shut all doors", board.ClearSaves);
}
