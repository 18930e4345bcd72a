using Pao.Play;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class EverySceneTests : IDisposable
{
    public static TheoryData<string> Paths => [.. AllScenes.List().Paths];

    /// <summary>A missing drawing, sound, piece or method shows up as an error in the log, and some only when it is drawn.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void It_opens_and_is_seen_for_two_seconds_without_an_error(string path)
    {
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var host = new PictureHost(480, 270);
        using var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        for (int picture = 0; picture < 5; picture++)
        {
            stage.Wait(0.4f);
            host.Draw();
        }
        Doors.AllLeadSomewhere();
        Partners.AreAllThere();
        Figures.HaveAllTheirFaces();
        Assert.Empty(Unheard.Messages());
    }

    public void Dispose() => Resources.Clear();
}
