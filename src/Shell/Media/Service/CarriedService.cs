using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pao.Shell.Media;

/// <summary>
/// The media service that the app brings along, for whoever has no other: one story and one film, offered through the same web API.
/// </summary>
public sealed class CarriedService : IDisposable
{
    /// <summary>The protocol for machines that can't play films: the film as a book of pictures with its sound.</summary>
    public const string PictureBook = "PICTURES";

    const string Story = "story", Film = "film";

    static readonly string folder = AppFiles.PathOf("Shell", "Media", "Programme");

    static readonly Lazy<Recording> story = new(() => Recording.Read(folder, "story.mp3"));
    static readonly Lazy<Recording> film = new(() => Recording.Read(folder, "film.mp4"));

    readonly LoopbackServer server;
    readonly string secret = RandomNumberGenerator.GetHexString(16);

    CarriedService()
    {
        server = new LoopbackServer(Answer);
        Access = new MediaService(server.Address, server.Address, server.Address, RandomNumberGenerator.GetHexString(32, lowercase: true),
            secret, Story, Film, true);
    }

    /// <summary>How to ask it.</summary>
    public MediaService Access { get; }

    public static CarriedService Start() => new();

    public void Dispose() => server.Dispose();

    Reply? Answer(Uri address) => address.AbsolutePath.Trim('/').Split('/') switch
    {
        ["v3", "schema", "v1", "series", var series, "episodes"] => Json(series switch
        {
            Story => Episode(story.Value, hasPicture: false),
            Film => Episode(film.Value, hasPicture: true),
            _ => new { data = Array.Empty<object>() },
        }),
        ["v1", var id, "playouts.json"] when id == story.Value.Id =>
            Json(new { data = new[] { new { audioBitrateKbps = 192, url = Encrypt(new Uri(address, "/media/story.mp3")) } } }),
        ["v1", var id, "playouts.json"] when id == film.Value.Id =>
            Json(new { data = new[] { new { videoBitrateKbps = 400, url = Encrypt(new Uri(address, FilmFor(address.Query))) } } }),
        ["image", "upload", _, "film.png"] => new Reply("image/png", () => File("film.png")),
        ["media", "story.mp3"] => new Reply("audio/mpeg", () => File("story.mp3")),
        ["media", "film.mp4"] => new Reply("video/mp4", () => File("film.mp4")),
        ["media", "film.zip"] => new Reply("application/zip", () => File("film.zip")),
        _ => null,
    };

    static string FilmFor(string query) => query.Contains("protocol=" + PictureBook) ? "/media/film.zip" : "/media/film.mp4";

    static object Episode(Recording recording, bool hasPicture) => new
    {
        data = new[]
        {
            new
            {
                image = new { available = hasPicture, id = Film },
                publicationEvent = new[] { new { media = new { available = true, id = recording.Id, duration = recording.Duration } } },
            },
        },
    };

    /// <summary>A random start, then the text in AES: what players of this API take.</summary>
    string Encrypt(Uri address)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(secret);
        return Convert.ToBase64String([.. aes.IV, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(address.AbsoluteUri), aes.IV)]);
    }

    static Reply Json(object value)
    {
        byte[] text = JsonSerializer.SerializeToUtf8Bytes(value);
        return new Reply("application/json", () => new MemoryStream(text));
    }

    static FileStream File(string name) => System.IO.File.OpenRead(Path.Combine(folder, name));
}
