using System.Net;

namespace Pao.Engine;

/// <summary>Fetches from web and file addresses: <c>var page = Web.Get(url); yield return Wait.For(page); Show(page.Text);</c></summary>
public static class Web
{
    static readonly HttpClient client = new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>Starts at once, in the background. It fails when the other side is silent for <paramref name="patience"/> seconds.</summary>
    public static WebRequest Get(string url, float patience = 15) => new(client, url, TimeSpan.FromSeconds(patience));
}
