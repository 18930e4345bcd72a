// Plays the script of src/Shell/Media/Programme/film.txt with the app's own cast, and films it:
//   dotnet run --project tools/Film                  writes film.mp4, its preview, and the stills that are shown without a network
//   dotnet run --project tools/Film -- book          writes film.zip: the film in pictures, for machines that can't play it
//   dotnet run --project tools/Film -- 12 15.5 30    only draws these seconds, as /tmp/film-12.png and so on
// It needs ffmpeg.
using System.Globalization;
using Pao.Tools.Film;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
string media = Path.Combine(FindRoot(), "src", "Shell", "Media");
string script = Path.Combine(media, "Programme", "film.txt");

bool isBook = args is ["book"];
using PictureHost host = isBook ? new(PictureBook.Width, PictureBook.Height) : new();
var world = new World(new SceneList());
World.Scenes.Load(new OrchardScene(File.ReadAllLines(script), Path.Combine(media, "Television")));
world.Frame(0);
Director director = World.Scenes.Find<Director>()!;
string film = Path.ChangeExtension(script, ".mp4");
if (isBook) new PictureBook(world, host).Bind(director, film);
else if (args.Length > 0) new Rushes(world, host).Draw([.. args.Select(float.Parse)]);
else
{
    new Recorder(world, host).Film(director, film);
    Recorder.TakeStills(director, film, Path.Combine(media, "Television", "slides"));
}
world.Quit();
return Log.ErrorCount == 0 ? 0 : 1;

static string FindRoot()
{
    string? folder = Environment.CurrentDirectory;
    while (folder != null && !File.Exists(Path.Combine(folder, "Pao.slnx"))) folder = Path.GetDirectoryName(folder);
    return folder ?? throw new DirectoryNotFoundException("Run this from within the project's folder");
}
