namespace Pao.Engine;

/// <summary>Fetches from the web: <c>var page = Web.Get(url); yield return Wait.For(page); Show(page.Text);</c></summary>
public static class Web
{
    /// <summary>It asks for nothing compressed: there the end of a broken download can't be told from that of a whole one.</summary>
    static readonly HttpClient client = Make(asksProxy: true);

    /// <summary>For what this machine serves itself, which no proxy can see.</summary>
    static readonly HttpClient neighbour = Make(asksProxy: false);

    /// <summary>Starts at once, in the background.</summary>
    /// <param name="patience">It fails when the other side is silent for so many seconds.</param>
    /// <param name="longest">It fails when it isn't over after so many seconds.</param>
    /// <param name="largest">It fails when there are more bytes than this.</param>
    public static WebRequest Get(string url, float patience = 15, float longest = 60, int largest = 16 << 20) =>
        new(request => request.Download(url), TimeSpan.FromSeconds(patience), TimeSpan.FromSeconds(longest), largest);

    /// <summary>A file of this machine, read in the background like an answer.</summary>
    public static WebRequest Read(string path, int largest = 16 << 20) =>
        new(request => request.Read(path), Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan, largest);

    /// <summary>On its way nobody can read or change what is fetched: it is encrypted or doesn't leave this machine.</summary>
    public static bool IsSafe(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback;

    internal static HttpClient ClientFor(Uri address) => address.IsLoopback ? neighbour : client;

    static HttpClient Make(bool asksProxy) => new(new SocketsHttpHandler { UseProxy = asksProxy }) { Timeout = Timeout.InfiniteTimeSpan };
}
