using Pao.Play;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class EverySceneTests : IDisposable
{
    public static TheoryData<string> Paths => [.. AllScenes.List().Paths];

    /// <summary>A missing drawing, sound, piece or method shows up as an error in the log.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void It_opens_and_plays_for_two_seconds_without_an_error(string path)
    {
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        stage.Wait(2);
        Doors.AllLeadSomewhere();
    }

    public void Dispose() => Resources.Clear();
}
