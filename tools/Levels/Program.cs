// Thinks a level of the soft ones through, says what is wrong with it, and shows where each goo can go at first:
//   dotnet run --project tools/Levels -- forest_05 map.png
//   dotnet run --project tools/Levels -- forest_05 --play      lets real goos play it, too
//   dotnet run --project tools/Levels -- forest_05 --play 2    with other luck
//   dotnet run --project tools/Levels -- beach --poke          how long children who don't think need for each level of that name
using Pao.Shell.Games;
using Pao.Tools;

var world = new World(new SceneList());
if (args is [var part, "--poke"])
{
    Poke([.. Level.Names.Where(name => name.Contains(part))]);
    return 0;
}
if (args.Length == 0 || !Level.Exists(args[0]))
{
    if (args.Length > 0)
        Console.WriteLine($"There is no level '{args[0]}': it needs a class that is named after it, as Forest05 is after forest_05.");
    Console.WriteLine($"usage: Levels name [map.png]\n{string.Join(' ', Level.Names)}");
    return 2;
}

const string Crystal = "crystal";
const float Patience = 300;
int seed = args is [.., "--play", var luck] ? int.Parse(luck) : 1;
Chance.Seed(seed);

if (Open(args[0]) is not { } play) return 1; // the log says why

Thinking answer = Thinking.Through(play.riddle);
Console.WriteLine($"{answer.Moves?.Count} moves, {answer.Situations} situations");
foreach ((int goo, string spot) in answer.Moves ?? [])
    Console.WriteLine($"  {(goo == Riddle.Finger ? "a tap" : GooKind.All[goo].Name)} to {spot}");
if (args.Length > 1 && args[1] != "--play") LevelSheet.Draw(play, args[1]);

string[] faults = [.. LevelReport.Faults(play.riddle)];
foreach (string fault in faults) Console.WriteLine("! " + fault);
if (args.Contains("--play"))
{
    double start = Time.Now;
    var child = new PlayingChild(PlayFrame, seed);
    while (!play.goal.levelFinished && Time.Now < start + Patience) child.Play(1);
    Console.WriteLine(play.goal.levelFinished ? $"played in {Time.Now - start:0} s" : "! a playing child didn't finish it");
}
if (play.plan.Has(Crystal))
{
    // It may lie so deep in a nook that a goo only touches it.
    LevelMap slim = play.riddle.MapFor(play.riddle.Start, GooKind.All.Index().MinBy(kind => kind.Item.EasyGap).Index);
    play.plan.AddSpot(Crystal, slim.Snap(play.plan.Spot(Crystal)));
    play.riddle.AddSpot(Crystal);
    play.riddle.IsSolved = now => now.IsPressed(Crystal);
    Console.WriteLine(Thinking.Through(play.riddle).Moves is { Count: var moves } ? $"the crystal takes {moves} moves"
        : "the riddle knows no way to the crystal");
}
return faults.Length + Log.ErrorCount > 0 ? 1 : 0;

void PlayFrame()
{
    world.Frame(1 / 60f);
    world.EndFrame();
}

LevelPlay? Open(string level)
{
    World.Scenes.Load(new LevelScene(level));
    world.Frame(1 / 60f);
    return World.Scenes.Find<LevelPlay>();
}

void Poke(string[] levels)
{
    List<int> medians = [];
    foreach (string level in levels)
    {
        if (Open(level)?.riddle is not { } riddle) continue;
        int[] moves = Poking.Moves(riddle);
        medians.Add(moves[moves.Length / 2]);
        int patience = moves[moves.Length * 9 / 10];
        Console.WriteLine($"{level,-20} needs {Thinking.Through(riddle).Moves?.Count,2}   poking {medians[^1],3}, one in ten {patience,3}");
    }
    medians.Sort();
    Console.WriteLine($"{levels.Length} levels, in the middle {medians[medians.Count / 2]}");
}
