using System.IO.Compression;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Pao.Tests;

public sealed class WebTests : IDisposable
{
    readonly TaskCompletionSource restOfStory = new(), never = new();
    readonly WebServer server;

    public WebTests() => server = new WebServer(new()
    {
        ["/hello"] = context => context.Response.WriteAsync("hej då"),
        ["/story"] = async context =>
        {
            context.Response.ContentLength = 10;
            await context.Response.WriteAsync("start");
            await restOfStory.Task;
            await context.Response.WriteAsync("<end>");
        },
        ["/silent"] = context => Task.WhenAny(never.Task, Task.Delay(Timeout.Infinite, context.RequestAborted)),
        ["/endless"] = async context =>
        {
            for (var part = new byte[1000]; !context.RequestAborted.IsCancellationRequested; await Task.Delay(10))
                await context.Response.Body.WriteAsync(part);
        },
        // Whoever asks for it gets it compressed, and never its end.
        ["/packed"] = async context =>
        {
            bool packs = context.Request.Headers.AcceptEncoding.ToString().Contains("gzip");
            if (packs) context.Response.Headers.ContentEncoding = "gzip";
            await context.Response.Body.WriteAsync(packs ? Pack("once upon a time")[..^12] : "once upon a time"u8.ToArray());
        },
        ["/broken"] = async context =>
        {
            context.Response.ContentLength = 1000;
            await context.Response.WriteAsync("start");
            await context.Response.Body.FlushAsync();
            context.Abort();
        },
    });

    public void Dispose()
    {
        never.TrySetResult();
        server.Dispose();
    }

    [Fact]
    public void A_text_arrives()
    {
        var request = Finished(Web.Get(server.Address + "/hello"));
        Assert.Equal(("hej då", 200, false), (request.Text, request.Status, request.Failed));
    }

    [Fact]
    public void An_error_status_is_an_answer_and_no_failure()
    {
        var request = Finished(Web.Get(server.Address + "/missing"));
        Assert.Equal(("nothing here", 404, false), (request.Text, request.Status, request.Failed));
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/closed")]
    [InlineData("no address")]
    [InlineData("file:///dev/zero")]
    [InlineData("/silent")]
    [InlineData("/broken")]
    public void A_connection_that_fails_says_why(string url)
    {
        if (url.StartsWith('/')) url = server.Address + url;
        var request = Finished(Web.Get(url, patience: 0.3f));
        Assert.NotEqual("", request.Error);
        Assert.True(request.Failed);
    }

    [Fact]
    public void A_download_can_be_read_while_it_runs_and_after_it_was_disposed()
    {
        var request = Web.Get(server.Address + "/story");
        var stream = request.OpenStream();
        var start = new byte[5];
        stream.ReadExactly(start);
        Assert.Equal("start", Encoding.UTF8.GetString(start));
        Assert.Equal((5, 0.5f, false), (request.BytesReceived, request.Progress, request.IsDone));

        restOfStory.SetResult();
        Assert.Equal("<end>", new StreamReader(stream).ReadToEnd());
        Finished(request).Dispose();
        request.Dispose();
        Assert.Equal("start<end>", request.Text);
    }

    [Fact]
    public void Other_machines_are_only_asked_where_nobody_can_listen() =>
        Assert.Contains("https", Finished(Web.Get("http://example.org/story")).Error);

    [Theory]
    [InlineData(1, int.MaxValue), InlineData(60, 5000)]
    public void An_answer_without_end_is_given_up(float longest, int largest)
    {
        var request = Finished(Web.Get(server.Address + "/endless", longest: longest, largest: largest));
        Assert.True(request.Failed);
        Assert.InRange(request.BytesReceived, 1, 100_000);
    }

    [Fact]
    public void Half_of_a_compressed_story_is_never_taken_for_the_whole() =>
        Assert.Equal("once upon a time", Finished(Web.Get(server.Address + "/packed")).Text);

    [Fact]
    public void Disposing_ends_a_running_download()
    {
        var request = Web.Get(server.Address + "/silent");
        request.Dispose();
        Assert.True(Finished(request).Failed);
    }

    [Fact]
    public void A_file_is_read_like_an_answer()
    {
        using var folder = new TemporaryFolder();
        File.WriteAllText(folder.File("a story.txt"), "once");
        Assert.Equal("once", Finished(Web.Read(folder.File("a story.txt"))).Text);
        Assert.True(Finished(Web.Read(folder.File("no such story.txt"))).Failed);
    }

    static byte[] Pack(string text)
    {
        using var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionMode.Compress)) zip.Write(Encoding.UTF8.GetBytes(text));
        return packed.ToArray();
    }

    static WebRequest Finished(WebRequest request)
    {
        Assert.True(SpinWait.SpinUntil(() => request.IsDone, TimeSpan.FromSeconds(10)));
        return request;
    }
}
