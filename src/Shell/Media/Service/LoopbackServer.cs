using System.Net;
using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Text;

namespace Pao.Shell.Media;

/// <summary>Something to send. <paramref name="Open"/> gives a stream that can be read from any place.</summary>
sealed record Reply(string ContentType, Func<Stream> Open);

/// <summary>
/// A web server that only this machine can reach, on any free port. It knows no more than players ask for: whole files, parts of them, and
/// how long they are.
/// </summary>
sealed class LoopbackServer : IDisposable
{
    const int LongestRequest = 16 * 1024;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly Func<Uri, Reply?> answer;

    /// <param name="answer">Gets the address as the other side wrote it; null is "404 not found". Called on any thread.</param>
    public LoopbackServer(Func<Uri, Reply?> answer)
    {
        this.answer = answer;
        listener.Start();
        _ = Task.Run(Listen);
    }

    public string Address => "http://" + listener.LocalEndpoint;

    public void Dispose() => listener.Dispose();

    async Task Listen()
    {
        try
        {
            while (true) _ = Serve(await listener.AcceptTcpClientAsync());
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // It was closed.
        }
    }

    async Task Serve(TcpClient client)
    {
        using (client)
            try
            {
                NetworkStream line = client.GetStream();
                using var timeout = new CancellationTokenSource(patience);
                string[] request = await ReadRequest(line, timeout.Token);
                await Send(line, request);
            }
            catch (Exception e) when (e is IOException or SocketException or OperationCanceledException)
            {
                // The other side has left: players do so whenever they have enough.
            }
            catch (Exception e)
            {
                Log.Error(e, "The media service of this machine failed at a request");
            }
    }

    /// <summary>The lines of a request's head.</summary>
    static async Task<string[]> ReadRequest(NetworkStream line, CancellationToken timeout)
    {
        var head = new byte[LongestRequest];
        int length = 0;
        while (head.AsSpan(0, length).IndexOf("\r\n\r\n"u8) < 0)
        {
            int count = length < head.Length ? await line.ReadAsync(head.AsMemory(length), timeout) : 0;
            if (count == 0) throw new IOException("This is no request.");
            length += count;
        }
        return Encoding.ASCII.GetString(head, 0, length).Split("\r\n");
    }

    async Task Send(NetworkStream line, string[] request)
    {
        string[] first = request[0].Split(' ');
        if (first is not ["GET" or "HEAD", ['/', ..], _]
            || !Uri.TryCreate($"http://{Header(request, "Host")}{first[1]}", UriKind.Absolute, out Uri? address))
        {
            await Tell(line, "400 Bad Request", "Content-Length: 0");
            return;
        }
        if (answer(address) is not { } reply)
        {
            await Tell(line, "404 Not Found", "Content-Length: 0");
            return;
        }
        await using Stream content = reply.Open();
        (long start, long end) = Range(Header(request, "Range"), content.Length);
        if (start >= end && content.Length > 0)
        {
            // Players ask for what follows the last byte. With the whole instead, VLC loses the film's first picture.
            await Tell(line, "416 Range Not Satisfiable", $"Content-Range: bytes */{content.Length}", "Content-Length: 0");
            return;
        }
        bool isWhole = end - start == content.Length;
        string[] part = isWhole ? [] : [$"Content-Range: bytes {start}-{end - 1}/{content.Length}"];
        await Tell(line, isWhole ? "200 OK" : "206 Partial Content",
            [$"Content-Type: {reply.ContentType}", $"Content-Length: {end - start}", "Accept-Ranges: bytes", .. part]);
        if (first[0] == "HEAD") return;

        content.Position = start;
        var bytes = new byte[64 * 1024];
        for (long left = end - start; left > 0;)
        {
            int count = await content.ReadAsync(bytes.AsMemory(0, (int)Math.Min(bytes.Length, left)));
            await line.WriteAsync(bytes.AsMemory(0, count));
            left -= count;
        }
    }

    static string Header(string[] request, string name) =>
        request.FirstOrDefault(line => line.StartsWith(name + ":", StringComparison.OrdinalIgnoreCase))?[(name.Length + 1)..].Trim() ?? "";

    /// <summary>From "bytes=100-", "bytes=100-199" or "bytes=-100" for the last ones; whatever else is asked for gets the whole.</summary>
    static (long Start, long End) Range(string wanted, long length)
    {
        if (!RangeHeaderValue.TryParse(wanted, out RangeHeaderValue? range) || range is not { Unit: "bytes", Ranges.Count: 1 })
            return (0, length);
        RangeItemHeaderValue part = range.Ranges.First();
        return part.From is { } start
            ? (start, Math.Min(part.To ?? length, length - 1) + 1)
            : (Math.Max(length - part.To!.Value, 0), length);
    }

    static async Task Tell(NetworkStream line, string status, params string[] headers) =>
        await line.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\n{string.Join("\r\n", headers)}\r\nConnection: close\r\n\r\n"));
}
