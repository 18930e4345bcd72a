using System.Diagnostics;
using System.IO.Compression;
using System.Runtime.InteropServices;
using Microsoft.AspNetCore.Http;

namespace Pao.Tests;

/// <summary>Runs where the VLC library is installed.</summary>
sealed class VideoFactAttribute : FactAttribute
{
    public VideoFactAttribute() => Skip = VideoLibrary.Get() == null ? "VLC is not installed." : null;
}

/// <summary>The video: two seconds, first red, then blue, with a tone.</summary>
public sealed class VideoTests : IDisposable
{
    static readonly string file = AppFiles.PathOf("Media", "red-blue.mp4");

    readonly WebServer server = new(new()
    {
        ["/video.mp4"] = context => Results.File(file, "video/mp4", enableRangeProcessing: true).ExecuteAsync(context),
        ["/moved"] = context => Results.Redirect("/video.mp4").ExecuteAsync(context),
        ["/trap"] = context => Results.Redirect(new Uri(file).AbsoluteUri).ExecuteAsync(context),
        ["/book.zip"] = context => Results.Bytes(Book()).ExecuteAsync(context),
        ["/torn.zip"] = context => Results.Bytes(Book()[..5000]).ExecuteAsync(context),
        ["/page"] = context => context.Response.WriteAsync("<html>This is no video.</html>"),
        ["/silent"] = context => Task.Delay(Timeout.Infinite, context.RequestAborted),
    });

    readonly Stage stage;
    readonly List<string> events = [];
    VideoPlayer video = null!;

    public VideoTests()
    {
        stage = Stage.Open(scene => video = scene.Add("tv").Add<VideoPlayer>());
        video.OnPrepared.AddListener(() => events.Add("prepared"));
        video.OnEnded.AddListener(() => events.Add("ended"));
        video.OnFailed.AddListener(reason => events.Add("failed"));
    }

    public void Dispose()
    {
        stage.Dispose();
        server.Dispose();
    }

    [VideoFact]
    public void A_video_from_the_web_plays_to_its_end_and_again()
    {
        video.Url = server.Address + "/moved";
        video.Play();
        RunUntil(() => events.Contains("prepared"));
        Assert.Equal((320, 180, "red"), (video.Texture!.Width, video.Texture.Height, MiddleColour()));
        RunUntil(() => events.Contains("ended"));
        Assert.Equal("blue", MiddleColour());
        Assert.False(video.IsPlaying);
        Assert.Equal(2, video.Time, 0.1);

        video.Play();
        RunUntil(() => events.Count == 3 && MiddleColour() == "red");
        Assert.Equal(["prepared", "ended", "prepared"], events);
    }

    [VideoFact]
    public void A_prepared_video_waits_at_its_first_picture_and_can_be_set_to_any_time()
    {
        video.Url = server.Address + "/video.mp4";
        video.Prepare();
        RunUntil(() => events.Contains("prepared"));
        Thread.Sleep(1500);
        stage.Frame();
        Assert.Equal("red", MiddleColour());

        video.Time = 1.5;
        video.Play();
        RunUntil(() => MiddleColour() == "blue");
        Assert.True(video.IsPlaying);
        video.GameObject.IsActive = false;
        Assert.False(video.IsPlaying);
    }

    [Fact]
    public void A_picture_book_tells_a_film_where_nothing_else_can()
    {
        using var card = new PictureHost(320, 180);
        video.Url = server.Address + "/book.zip";
        video.Prepare();
        RunUntil(() => events.Contains("prepared"));
        stage.Wait(0.5f);
        Assert.Equal((320, 180, "red", 0), (video.Texture!.Width, video.Texture.Height, MiddleColour(), video.Time));

        video.Play();
        RunUntil(() => video.Time > 0); // It waits for its sound, which is read meanwhile.
        stage.Wait(0.5f);
        video.Pause();
        double time = video.Time;
        stage.Wait(0.5f);
        Assert.Equal(0.5, time, 0.05);
        Assert.Equal(time, video.Time, 0.05);
        video.Play();
        RunUntil(() => MiddleColour() == "blue");
        RunUntil(() => events.Contains("ended"));
        Assert.Equal(2, video.Time, 0.1);
        Assert.Equal(["prepared", "ended"], events);
    }

    [Fact]
    public void What_cannot_be_played_fails_once()
    {
        video.Patience = 1;
        foreach (var url in new[] { "/trap", "/page", "/missing", "/silent", "/torn.zip", "http://127.0.0.1:1/", "no address" })
        {
            events.Clear();
            video.Url = url.StartsWith('/') ? server.Address + url : url;
            video.Play();
            RunUntil(() => events.Count > 0);
            stage.Frame(5);
            Assert.Equal((url, "failed"), (url, Assert.Single(events)));
        }
    }

    /// <summary>First red, and blue after a second.</summary>
    static byte[] Book()
    {
        var file = new MemoryStream();
        using (var book = new ZipArchive(file, ZipArchiveMode.Create))
        {
            Add("0.png", Plain(Color.Red));
            Add("1.png", Plain(Color.Blue));
            Add("sound.ogg", File.ReadAllBytes(AppFiles.PathOf("Audio", "tone.ogg")));

            void Add(string name, byte[] content)
            {
                using Stream entry = book.CreateEntry(name).Open();
                entry.Write(content);
            }
        }
        return file.ToArray();

        static byte[] Plain(Color colour)
        {
            var pixels = new Color[320 * 180];
            Array.Fill(pixels, colour);
            return Images.ToPng(new Picture(320, 180, () => MemoryMarshal.AsBytes<Color>(pixels).ToArray()));
        }
    }

    string MiddleColour()
    {
        var pixel = video.Texture!.GetPixels().AsSpan((90 * 320 + 160) * 4);
        return pixel[0] > 200 && pixel[2] < 50 ? "red" : pixel[2] > 200 && pixel[0] < 50 ? "blue" : $"{pixel[0]} {pixel[1]} {pixel[2]}";
    }

    void RunUntil(Func<bool> reached)
    {
        for (var waiting = Stopwatch.StartNew(); !reached(); Thread.Sleep(10))
        {
            Assert.True(waiting.Elapsed.TotalSeconds < 10, "Nothing happened. So far: " + string.Join(", ", events));
            stage.Frame();
        }
    }
}
