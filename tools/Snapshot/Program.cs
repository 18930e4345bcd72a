using Pao.Play;
using Pao.Shell.Content;
using Pao.Shell.Games;
using Pao.Tools;

// Plays a scene in simulated time and draws it without a window:
//   --list                        names all scenes
//   --scene Kitchen               the scene to open (else the first)
//   --level 3                     of a game
//   --do "wait 1; tap 400 300; shot kitchen.png"   what to do there: see Script.cs
//   --measure                     then prints times, draw calls and memory
//   --play                        then plays the game to its end by its own hints, and ends with 1 when ten minutes didn't suffice
//   --clumsy 20                   then lets a clumsy child play it to its end with so many seeds from --seed on, and ends with 1 when that
//                                 found a fault
//   --monkey 1000                 then touches it at random
//   --seed 7                      other luck; the same seed repeats a run
//   --scene Crowd --measure       what the engine costs with 500 moving sprites, 50 animators, 100 tweens and 200 bodies
//   --scene Slope --do "wait 2; shot slope.png"    how drawings look in a world with depth
//   --scene Drive --level 43 --play               a race of any vehicle on any track: see DriveScene.cs
//   --scene Hub --places 14       how the hub does with more rooms than it has
//   --listen [Kitchen,Band]       measures how loud all places are, or these, and names what is too loud or too soft; needs ffmpeg
//   --listen levels               the same for each level of the soft ones
//   --date 2026-12-24 --window 1280x720 --data folder
// It ends with 1 when anything was logged as an error, or when it was asked for something that doesn't exist.
try
{
    return Run(new Options(args));
}
catch (Misspelling misspelling)
{
    Console.Error.WriteLine(misspelling.Message);
    return 1;
}

static int Run(Options options)
{
    SceneList scenes = AllScenes.List();
    if (options.Has("--list"))
    {
        foreach (string path in scenes.Paths) Console.WriteLine(Path.GetFileNameWithoutExtension(path));
        return 0;
    }

    scenes.Add<CrowdScene>().Add<CastScene>().Add<RehearsalScene>().Add<SlopeScene>().Add<DriveScene>().Add<GooFacesScene>();
    RehearsalScene.Who = options["--character"] ?? RehearsalScene.Who;
    SceneList spare = SpareRoom.Some(Math.Max(0, options.Number("--places") - AllScenes.Rooms().Paths.Count()));
    scenes.Add(spare);
    AppAssets.Register([.. AllScenes.Rooms().Paths, .. spare.Paths]);
    if (options.Date is { } date) Calendar.TravelTo(date);
    int seed = options.Number("--seed", 1);
    Chance.Seed(seed);
    using var data = new DataForThisRun(options["--data"]);
    if (options.Has("--listen")) return Listening.Report(scenes, options["--listen"] ?? "") ? 0 : 1;
    using var player = new Player(scenes, options["--scene"] ?? "Boot", options.Number("--level"), options.Window);
    if (options["--do"] is { } script) Script.Run(script, player);
    bool isStuck = options.Has("--play") && !PlayToTheEnd();
    if (options.Has("--clumsy")) isStuck |= !ClumsyPlay.Holds(player, seed, options.Number("--clumsy", 1));
    if (options.Has("--monkey")) Monkey.Play(player, options.Number("--monkey"), seed);
    if (options.Has("--measure")) Measurement.Print(player);
    return Log.ErrorCount == 0 && !isStuck ? 0 : 1;

    bool PlayToTheEnd()
    {
        var child = new PlayingChild(player.Frame, seed);
        bool isDone = child.PlayToTheEnd();
        Console.WriteLine(child.Report);
        return isDone;
    }
}
