// Thinks a level of the soft ones through, says what is wrong with it, and shows where each goo can go at first:
//   dotnet run --project tools/Levels -- forest_05 map.png
using Pao.Tools;

if (args.Length == 0 || !Level.Exists(args[0]))
{
    Console.WriteLine($"usage: Levels name [map.png]\n{string.Join(' ', Level.Names)}");
    return 2;
}

var world = new World(new SceneList());
World.Scenes.Load(new LevelScene(args[0]));
world.Frame(1 / 60f);
LevelPlay play = World.Scenes.Find<LevelPlay>()!;

Thinking answer = Thinking.Through(play.riddle);
Console.WriteLine($"{answer.Moves?.Count} moves, {answer.Situations} situations");
foreach ((int goo, string spot) in answer.Moves ?? []) Console.WriteLine($"  {(goo == Riddle.Finger ? "a tap" : GooKind.All[goo].Name)} to {spot}");
if (args.Length > 1) LevelSheet.Draw(play, args[1]);

string[] faults = [.. LevelReport.Faults(play.riddle)];
foreach (string fault in faults) Console.WriteLine("! " + fault);
return faults.Length + Log.ErrorCount > 0 ? 1 : 0;
