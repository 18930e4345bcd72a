using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Pao.Tests;

/// <summary>Stands between the app and a web server, and can be as bad as any network.</summary>
sealed class BadLine : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly IPEndPoint server;

    public BadLine(string serverAddress)
    {
        var address = new Uri(serverAddress);
        server = new IPEndPoint(IPAddress.Loopback, address.Port);
        listener.Start();
        _ = Task.Run(async () =>
        {
            while (true) _ = Carry(await listener.AcceptTcpClientAsync());
        });
    }

    public string Address => "http://" + listener.LocalEndpoint;

    public int BytesPerSecond { get; set; } = int.MaxValue;

    /// <summary>It breaks off after so many bytes of an answer.</summary>
    public int BreaksAfter { get; set; } = int.MaxValue;

    /// <summary>Gets this page instead of the answer, whoever asks for an address with <see cref="Swallows"/> in it.</summary>
    public byte[] Page { get; set; } = "<html>Log in to the café's network.</html>"u8.ToArray();

    public string? Swallows { get; set; }

    public void Dispose() => listener.Dispose();

    async Task Carry(TcpClient app)
    {
        using (app)
        using (var far = new TcpClient())
            try
            {
                await far.ConnectAsync(server);
                var bytes = new byte[16 * 1024];
                int count = await app.GetStream().ReadAsync(bytes);
                if (Swallows is not null && Encoding.ASCII.GetString(bytes, 0, count).Contains(Swallows))
                {
                    string head = $"HTTP/1.1 200 OK\r\nContent-Length: {Page.Length}\r\nConnection: close\r\n\r\n";
                    await app.GetStream().WriteAsync(Encoding.ASCII.GetBytes(head));
                    await app.GetStream().WriteAsync(Page);
                    return;
                }
                await far.GetStream().WriteAsync(bytes.AsMemory(0, count));
                for (int total = 0; total < BreaksAfter && (count = await far.GetStream().ReadAsync(bytes)) > 0; total += count)
                {
                    await app.GetStream().WriteAsync(bytes.AsMemory(0, count));
                    if (BytesPerSecond < int.MaxValue) await Task.Delay(1000 * count / BytesPerSecond);
                }
            }
            catch (Exception e) when (e is IOException or SocketException)
            {
                // One of them has left.
            }
    }
}
