using Microsoft.Xna.Framework.Input;
using Pao.Shell.Games;

namespace Pao.Tools;

/// <summary>
/// What a child does, in a line: commands with a semicolon between them. Places are those of the screen: 1920 x 1080, y down.
/// A game's drawing fills it. A room's is shown from its middle on, an eighth larger.
/// <code>
/// wait 0.5           tap 400 300         drag 900 500 300 500 [seconds]
/// tap bell           taps a piece by its id, wherever it is
/// press 400 300      move 500 300 [seconds]         release
/// finger 1           does what follows; the others stay where they are
/// key Escape         open Kitchen        shot kitchen.png
/// play 4             does four moves as a child who follows the hand, or fewer if that wins the game; no number is 200
/// slowest            prints the slowest frame and picture since the last time, and the memory in use
/// </code>
/// </summary>
static class Script
{
    public static void Run(string script, Player player)
    {
        ScriptedFinger[] fingers = [.. Enumerable.Range(0, 5).Select(number => new ScriptedFinger(player.Frame, number))];
        ScriptedFinger finger = fingers[0];
        foreach (string command in script.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = command.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            switch (words[0])
            {
                case "wait": player.Wait(Number(1)); break;
                case "tap" when words.Length == 2: finger.Tap(Piece(words[1])); break;
                case "tap": finger.Tap(Place(1)); break;
                case "press": finger.Press(Place(1)); break;
                case "move": finger.MoveTo(Place(1), words.Length > 3 ? Number(3) : 0.3f); break;
                case "release": finger.Release(); break;
                case "finger": finger = fingers[(int)Number(1)]; break;
                case "drag": finger.Drag(Place(1), Place(3), words.Length > 5 ? Number(5) : 0.5f); break;
                case "key": Press(Enum.Parse<Keys>(words[1]), player); break;
                case "open": player.Open(words[1]); break;
                case "shot": player.Save(words[1]); break;
                case "play": Play(player, words.Length > 1 ? (int)Number(1) : 200); break;
                case "slowest": PrintSlowest(player); break;
                default: throw new ArgumentException($"Nobody knows how to '{command}'.");
            }

            float Number(int at) => float.Parse(words[at]);
            Vector2 Place(int at) => new(Number(at), Screen.Height - Number(at + 1));
        }
    }

    static GameObject Piece(string id) => World.Scenes.Find(id) ?? throw new ArgumentException($"There is no piece '{id}' here.");

    static void Play(Player player, int moves)
    {
        player.IsDrawing = false;
        var child = new PlayingChild(player.Frame);
        for (; moves > 0 && World.Scenes.Find<GameKit>() is not { IsOver: true }; moves--) child.Play(1);
        player.IsDrawing = true;
    }

    static void PrintSlowest(Player player)
    {
        FormattableString report =
            $"slowest update {player.SlowestUpdate:0.0} ms, picture {player.SlowestPicture:0.0} ms, {Environment.WorkingSet >> 20} MB";
        Console.WriteLine(FormattableString.Invariant(report));
        player.SlowestUpdate = player.SlowestPicture = 0;
    }

    static void Press(Keys key, Player player)
    {
        Input.Push(key, isDown: true);
        player.Frame();
        Input.Push(key, isDown: false);
        player.Frame();
    }
}
