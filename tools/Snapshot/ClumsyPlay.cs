using Pao.Shell.Games;

namespace Pao.Tools;

/// <summary>Lets clumsy children play a game to its end, each with another seed and an empty data folder.</summary>
static class ClumsyPlay
{
    public static bool Holds(Player player, int firstSeed, int count)
    {
        bool holds = true;
        for (int seed = firstSeed; seed < firstSeed + count; seed++)
        {
            Preferences.DeleteAll();
            Chance.Seed(seed);
            player.Open(player.Scene, player.Level);
            var child = new PlayingChild(player.Frame, seed) { IsClumsy = true };
            bool hasEnded = child.PlayToTheEnd();
            Console.WriteLine((hasEnded ? "" : "FAULT: ") + child.Report);
            holds &= hasEnded;
        }
        return holds;
    }
}
