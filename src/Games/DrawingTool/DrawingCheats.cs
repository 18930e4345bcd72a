using Mox.Kaprio.Cheats;
using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>For developers: the patterns, which no menu of the app offers by themselves.</summary>
public sealed class DrawingCheats : CheatsWindow
{
    public required PiirtoMainLogic tool;
    public required PiirtoDataPao data;

    protected override void ListCheats(List<Cheat> cheats)
    {
        for (int i = 0; i < data.getMenuStampNames().Length - 1; i++)
        {
            int pattern = i;
            cheats.Add($"Draw with pattern {pattern + 1}", () => tool.OnPatternMenuItemSelected(pattern));
        }
    }
}
