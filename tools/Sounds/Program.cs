// dotnet run --project tools/Sounds -- make [part of a path] renders recipes, spoken lines and songs into the folders that use them
// dotnet run --project tools/Sounds -- check [file...]         reports on sound files (all, unless some are named) and their faults
// dotnet run --project tools/Sounds -- lines                   lists all spoken lines with their phonemes
// dotnet run --project tools/Sounds -- story                   tells the story of src/Shell/Media/Programme/story.txt into story.mp3
using System.Globalization;
using Pao.Tools.Sounds;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
return args switch
{
    ["make"] => Workshop.Make(""),
    ["make", var part] => Workshop.Make(part),
    ["check", .. var files] => Workshop.Check(files),
    ["lines"] => Workshop.ListLines(),
    ["story"] => Workshop.TellStory(),
    _ => Usage(),
};

static int Usage()
{
    Console.WriteLine("make [part of a path] | check [file...] | lines | story");
    return 2;
}

