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
/// touches x.png      shows which thing a finger reaches at each place, and lists them in x.txt
/// film 2.4 bell.png  shows in one picture what has followed a touch so many seconds later, and before
/// pieces kitchen 2   taps and drags each piece of the room, and films the second time into that folder; no number is the first time
/// watch band 0.5     films a game as a child plays it to its end, every half second; no number is every second
/// play 4             does four moves as a child who follows the hand, or fewer if that wins the game; no number is 200
/// slowest            prints the slowest frame and picture since the last time, and the memory in use
/// </code>
/// </summary>
static class Script
{
    static readonly string[] commands =
    [
        "wait", "tap", "press", "move", "release", "finger", "drag", "key", "open", "shot", "touches", "film", "pieces", "watch", "play",
        "slowest",
    ];

    public static void Run(string script, Player player)
    {
        ScriptedFinger[] fingers = [.. Enumerable.Range(0, 5).Select(number => new ScriptedFinger(player.Frame, number))];
        ScriptedFinger finger = fingers[0];
        Film? film = null;
        player.IsDrawing = script.Contains("slowest");
        foreach (string command in script.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = command.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            switch (words[0])
            {
                case "wait": player.Wait(Number(1)); break;
                case "tap" when words.Length == 2: finger.Tap(Touch(ScriptedFinger.PlaceOf(Piece(words[1])))); break;
                case "tap": finger.Tap(Touch(Place(1))); break;
                case "press": finger.Press(Touch(Place(1))); break;
                case "move": finger.MoveTo(Place(1), words.Length > 3 ? Number(3) : 0.3f); break;
                case "release": finger.Release(); break;
                case "finger": finger = Finger(Number(1)); break;
                case "drag": finger.Drag(Touch(Place(1)), Place(3), words.Length > 5 ? Number(5) : 0.5f); break;
                case "key": Press(Key(Word(1)), player); break;
                case "open": player.Open(Word(1)); break;
                case "shot": player.Save(Word(1)); break;
                case "touches": TouchMap.Save(player, Word(1)); break;
                case "film":
                    using (var sheet = new Sheet(3, 2, _ => Word(2))) (film ?? new Film(player)).Follow(Number(1), sheet, player.Scene);
                    break;
                case "pieces": new PieceFilms(player, finger, Word(1), words.Length > 2 ? (int)Number(2) : 1).Shoot(); break;
                case "watch": GameFilm.Shoot(player, Word(1), words.Length > 2 ? Number(2) : 1); break;
                case "play": Play(player, words.Length > 1 ? (int)Number(1) : 200); break;
                case "slowest": PrintSlowest(player); break;
                default: throw Misspelling.Of("command", words[0], commands);
            }

            string Word(int at) => words.ElementAtOrDefault(at) ?? throw new Misspelling($"Something is missing in '{command}'.");
            float Number(int at) =>
                float.TryParse(Word(at), out float number) ? number : throw new Misspelling($"'{words[at]}' is no number in '{command}'.");
            Vector2 Place(int at) => new(Number(at), Screen.Height - Number(at + 1));
            Vector2 Touch(Vector2 place)
            {
                film = new Film(player, place);
                return place;
            }
        }

        ScriptedFinger Finger(float number) =>
            fingers.ElementAtOrDefault((int)number) ?? throw new Misspelling($"The fingers are 0 to {fingers.Length - 1}, not {number}.");
    }

    static GameObject Piece(string id) => World.Scenes.Find(id) ?? throw Misspelling.Of("piece", id, World.Scenes.All
        .SelectMany(scene => scene.Roots).SelectMany(root => root.SelfAndDescendants())
        .Where(piece => piece.IsActiveInHierarchy).Select(piece => piece.Name));

    static Keys Key(string name) => Enum.TryParse(name, out Keys key) ? key : throw Misspelling.Of("key", name, Enum.GetNames<Keys>());

    static void Play(Player player, int moves)
    {
        var child = new PlayingChild(player.Frame);
        for (; moves > 0 && World.Scenes.Find<GameKit>() is not { IsOver: true }; moves--) child.Play(1);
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
