using LibVLCSharp.Shared;

namespace Pao.Engine;

/// <summary>Shows every kind of film, one after the other.</summary>
sealed class VlcProjector : IProjector, IDisposable
{
    static readonly string? proxy = Environment.GetEnvironmentVariable("http_proxy");

    readonly LibVLC library;
    readonly MediaPlayer player;
    readonly VideoFrames frames;
    Texture? picture;
    float loudness = -1;
    byte[] pixels = [];
    volatile bool hasEnded, hasFailed;

    public VlcProjector(LibVLC library)
    {
        this.library = library;
        player = new MediaPlayer(library);
        frames = new VideoFrames(player);
        player.EndReached += NoteEnd;
        player.EncounteredError += NoteError;
    }

    public double Time
    {
        get => player.Time / 1000.0;
        set => player.Time = (long)(value * 1000);
    }

    public double Length => Math.Max(0, player.Length) / 1000.0;

    public float Volume
    {
        set
        {
            if (loudness == value * Sound.Volume) return;
            loudness = value * Sound.Volume;
            // VLC's scale is cubic.
            player.Volume = (int)MathF.Round(100 * MathF.Cbrt(loudness));
        }
    }

    public bool HasEnded => hasEnded;

    public string? Trouble => hasFailed ? "it cannot be played" : null;

    public void Open(Uri address)
    {
        // VLC would ask the web's proxy even for what this machine serves itself.
        NativeEnvironment.Set("http_proxy", address.IsLoopback ? null : proxy);
        frames.Source = new LibVLCSharp.Shared.Media(library, address);
        player.Play(frames.Source);
    }

    public void SetPause(bool isPaused)
    {
        player.SetPause(isPaused);
        // What it was told before it ran is forgotten.
        loudness = -1;
    }

    public void Stop()
    {
        player.Stop();
        frames.Drop();
        frames.Source?.Dispose();
        frames.Source = null;
        hasEnded = hasFailed = false;
        loudness = -1;
    }

    public Texture? TakePicture() =>
        frames.Take(ref pixels, out Point size) ? picture = Texture.Filled(picture, size, pixels) : null;

    public void Dispose()
    {
        // The library would keep whoever still listens.
        player.EndReached -= NoteEnd;
        player.EncounteredError -= NoteError;
        player.Dispose();
        frames.Release();
    }

    // These come on the player's threads, where it must not be called.
    void NoteEnd(object? sender, EventArgs e) => hasEnded = true;

    void NoteError(object? sender, EventArgs e) => hasFailed = true;
}
