using System.Diagnostics;
using System.Text;

namespace Pao.Engine;

/// <summary>
/// One download, to be looked at from frame to frame. Only a broken connection is a failure: an answer like "404 not found"
/// is an answer, and <see cref="Status"/> tells it. What has arrived stays readable after disposing.
/// </summary>
public sealed class WebRequest : ICompletion, IDisposable
{
    readonly DownloadBuffer received = new();
    readonly CancellationTokenSource cancellation = new();
    readonly Stopwatch running = Stopwatch.StartNew();
    readonly TimeSpan patience, longest;
    readonly int largest;
    volatile bool isDone;
    volatile Uri? address;
    byte[]? bytes;
    string? text;

    internal WebRequest(Func<WebRequest, Task> receive, TimeSpan patience, TimeSpan longest, int largest)
    {
        (this.patience, this.longest, this.largest) = (patience, longest, largest);
        _ = Task.Run(() => Run(receive));
    }

    public bool IsDone => isDone;

    /// <summary>What went wrong with the connection, or null.</summary>
    public string? Error { get; private set; }

    public bool Failed => Error != null;

    /// <summary>The answer's HTTP status, such as 200; 0 before there is one.</summary>
    public int Status { get; private set; }

    /// <summary>Who answered, after all redirections to safe places; null before there is an answer.</summary>
    public Uri? Address => address;

    public long BytesReceived => received.Length;

    /// <summary>0 until the other side tells the length, if it does.</summary>
    public long BytesExpected { get; private set; }

    /// <summary>0 to 1; stays 0 until the end where the other side doesn't tell the length.</summary>
    public float Progress => isDone ? 1 : BytesExpected > 0 ? (float)received.Length / BytesExpected : 0;

    /// <summary>Everything received, once the request is done.</summary>
    public byte[] Bytes => !isDone ? [] : bytes ??= received.ToArray();

    public string Text => !isDone ? "" : text ??= new StreamReader(new MemoryStream(Bytes), Encoding.UTF8).ReadToEnd();

    /// <summary>Reads from the start while the download goes on, waiting for what hasn't arrived: not for the main thread.</summary>
    public Stream OpenStream() => new DownloadStream(received);

    /// <summary>Drops what is still to come.</summary>
    public void Dispose() => cancellation.Cancel();

    internal async Task Download(string url)
    {
        var wanted = new Uri(url);
        if (!Web.IsSafe(wanted)) throw new NotSupportedException("The address must begin with https://");
        LimitWaiting();
        using var response = await Web.ClientFor(wanted).GetAsync(wanted, HttpCompletionOption.ResponseHeadersRead, cancellation.Token);
        Status = (int)response.StatusCode;
        BytesExpected = response.Content.Headers.ContentLength ?? 0;
        address = response.RequestMessage!.RequestUri;
        await Receive(await response.Content.ReadAsStreamAsync(cancellation.Token));
    }

    internal Task Read(string path)
    {
        FileStream file = File.OpenRead(path);
        BytesExpected = file.Length;
        return Receive(file);
    }

    async Task Run(Func<WebRequest, Task> receive)
    {
        try
        {
            await receive(this);
        }
        catch (OperationCanceledException)
        {
            Error = "No answer in time, or no longer wanted";
        }
        catch (Exception e)
        {
            Error = e.Message;
        }
        finally
        {
            isDone = true;
            received.Complete();
        }
    }

    async Task Receive(Stream source)
    {
        await using var _ = source;
        if (BytesExpected > 0) received.Reserve((int)Math.Min(BytesExpected, largest));
        var part = new byte[64 * 1024];
        while (true)
        {
            LimitWaiting();
            int count = await source.ReadAsync(part, cancellation.Token);
            if (count == 0) return;
            if (received.Length + count > largest) throw new IOException($"There is more than {largest} bytes");
            received.Append(part.AsSpan(0, count));
        }
    }

    void LimitWaiting()
    {
        if (longest == Timeout.InfiniteTimeSpan) return;
        TimeSpan left = longest - running.Elapsed;
        cancellation.CancelAfter(left < TimeSpan.Zero ? TimeSpan.Zero : left < patience ? left : patience);
    }
}
