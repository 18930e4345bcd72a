using System.Net;
using System.Text;
using Pao.Shell.Media;

namespace Pao.Tests;

public sealed class LoopbackServerTests
{
    [Theory]
    [InlineData("GET", "0123456789", null, 200, "0123456789")]
    [InlineData("GET", "0123456789", "bytes=7-", 206, "789")]
    [InlineData("GET", "0123456789", "bytes=2-4", 206, "234")]
    [InlineData("GET", "0123456789", "bytes=8-99", 206, "89")]
    [InlineData("GET", "0123456789", "bytes=-3", 206, "789")]
    [InlineData("GET", "0123456789", "bytes=-99", 200, "0123456789")]
    [InlineData("GET", "0123456789", "bytes=10-", 416, "")]
    [InlineData("GET", "0123456789", "bytes=4-2", 200, "0123456789")]
    [InlineData("GET", "0123456789", "pages=1-2", 200, "0123456789")]
    [InlineData("GET", "", null, 200, "")]
    [InlineData("GET", "", "bytes=0-", 200, "")]
    [InlineData("HEAD", "0123456789", null, 200, "")]
    public void Players_get_the_part_that_they_ask_for(string method, string file, string? range, int status, string answer)
    {
        using var server = new LoopbackServer(_ => new Reply("text/plain", () => new MemoryStream(Encoding.ASCII.GetBytes(file))));
        using var player = new HttpClient(new HttpClientHandler { UseProxy = false });
        using var request = new HttpRequestMessage(new HttpMethod(method), server.Address + "/film");
        if (range is not null) request.Headers.TryAddWithoutValidation("Range", range);
        using HttpResponseMessage reply = player.Send(request);
        Assert.Equal(((HttpStatusCode)status, answer), (reply.StatusCode, new StreamReader(reply.Content.ReadAsStream()).ReadToEnd()));
        if (method == "HEAD") Assert.Equal(file.Length, reply.Content.Headers.ContentLength);
    }
}
