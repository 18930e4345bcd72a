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
        Assert.Empty(Unheard.Messages());
    }

    /// <summary>A picture or a sound that was forgotten shows up nowhere: its component does without, and something stays silent.</summary>
    [Fact]
    public void Components_get_all_that_they_ask_for() => Assert.Equal("", string.Join(", ", Unset.Fields()));

    public void Dispose() => Resources.Clear();
}
