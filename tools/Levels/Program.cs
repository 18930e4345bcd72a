// Thinks a level of the soft ones through, says what is wrong with it, and shows where each goo can go at first:
//   dotnet run --project tools/Levels -- forest_05 map.png
//   dotnet run --project tools/Levels -- forest_05 --play      lets real goos play it, too
using Pao.Shell.Games;
using Pao.Tools;

if (args.Length == 0 || !Level.Exists(args[0]))
{
    Console.WriteLine($"usage: Levels name [map.png]\n{string.Join(' ', Level.Names)}");
    return 2;
}

const string Crystal = "crystal";
const float Patience = 300;

var world = new World(new SceneList());
World.Scenes.Load(new LevelScene(args[0]));
world.Frame(1 / 60f);
LevelPlay play = World.Scenes.Find<LevelPlay>()!;

Thinking answer = Thinking.Through(play.riddle);
Console.WriteLine($"{answer.Moves?.Count} moves, {answer.Situations} situations");
foreach ((int goo, string spot) in answer.Moves
    ?? []) Console.WriteLine($"  {(goo == Riddle.Finger ? "a tap" : GooKind.All[goo].Name)} to {spot}");
if (args.Length > 1 && args[1] != "--play") LevelSheet.Draw(play, args[1]);

string[] faults = [.. LevelReport.Faults(play.riddle)];
foreach (string fault in faults) Console.WriteLine("! " + fault);
if (args.Contains("--play"))
{
    double start = Time.Now;
    var child = new PlayingChild(PlayFrame);
    while (!play.goal.IsFinished && Time.Now < start + Patience) child.Play(1);
    Console.WriteLine(play.goal.IsFinished ? $"played in {Time.Now - start:0} s" : "! a playing child didn't finish it");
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
