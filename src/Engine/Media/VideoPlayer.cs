using System.Diagnostics;
using LibVLCSharp.Shared;

namespace Pao.Engine;

/// <summary>
/// Plays a video from a web or file address: set <see cref="Url"/> and call <see cref="Play"/>.
/// Whatever is wrong with the address, the network or this machine ends in <see cref="OnFailed"/>.
/// </summary>
public sealed class VideoPlayer : Component
{
    enum State { Empty, Preparing, Ready }

    /// <summary>An end that comes earlier than this many seconds before the video's own means a lost connection.</summary>
    const double NearTheEnd = 2;

    readonly Stopwatch preparing = new();
    WebRequest? way;
    MediaPlayer? player;
    VideoFrames? frames;
    State state;
    bool wantsToPlay;
    float loudness;
    double time;
    byte[] pixels = [];
    volatile bool hasEnded;
    volatile string? trouble;

    public string Url { get; set; } = "";

    /// <summary>Seconds to wait for the first picture.</summary>
    public float Patience { get; set; } = 15;

    /// <summary>The first picture is there.</summary>
    public SceneEvent OnPrepared { get; } = new();

    public SceneEvent OnEnded { get; } = new();

    /// <summary>With the reason, for the log.</summary>
    public SceneEvent<string> OnFailed { get; } = new();

    public bool IsPlaying => state == State.Ready && wantsToPlay;

    /// <summary>In seconds; 0 for live streams.</summary>
    public double Length => Math.Max(0, player?.Length ?? 0) / 1000.0;

    public double Time
    {
        get => time;
        set
        {
            time = value;
            if (state != State.Empty && player != null) player.Time = (long)(value * 1000);
        }
    }

    /// <summary>0 to 1, under the volume of all sound.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>The moving picture. There is none before the first <see cref="OnPrepared"/>, and a new one when the size changes.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>Opens the address and stops at its first picture, unless <see cref="Play"/> was called by then.</summary>
    public void Prepare()
    {
        Stop();
        if (!IsActiveAndEnabled)
        {
            Log.Error($"A video cannot play while its player is off: {this}", this);
            return;
        }
        state = State.Preparing;
        preparing.Restart();
        if (VideoLibrary.Get() is null) trouble = "there is no video library";
        // The library would follow a redirection anywhere, even to a file of this machine.
        else way = Web.Get(Url);
    }

    /// <summary>Plays on, or from the start when nothing is prepared or the end was reached.</summary>
    public void Play()
    {
        if (state == State.Empty) Prepare();
        if (state == State.Ready) player!.SetPause(false);
        wantsToPlay = true;
    }

    public void Pause()
    {
        if (state == State.Ready) player!.SetPause(true);
        wantsToPlay = false;
    }

    public void Stop()
    {
        state = State.Empty;
        wantsToPlay = false;
        time = 0;
        way?.Dispose();
        way = null;
        if (player != null)
        {
            player.Stop();
            frames!.Drop();
            frames.Source?.Dispose();
            frames.Source = null;
        }
        hasEnded = false;
        trouble = null;
    }

    protected override void Update()
    {
        if (state == State.Empty) return;
        if (way is not null) GoOnWhereItLeads(way);
        Point size = default;
        bool hasPicture = frames?.Take(ref pixels, out size) == true;
        if (hasPicture) Texture = Texture.Filled(Texture, size, pixels);
        if (player is { Time: > 0 and var now }) time = now / 1000.0;
        if (hasPicture && state == State.Preparing) BecomeReady();
        if (state == State.Preparing && preparing.Elapsed.TotalSeconds > Patience) trouble ??= "no picture came in time";
        if (loudness != Volume * Sound.Volume) SetLoudness();
        if (hasEnded) End();
        if (trouble != null) Fail(trouble);
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (IsPlaying) player!.SetPause(paused);
    }

    protected override void OnDisable() => Stop();

    protected override void OnDestroy()
    {
        if (player is null) return;
        // The library would keep whoever still listens, and with this component its whole scene.
        player.EndReached -= NoteEnd;
        player.EncounteredError -= NoteError;
        player.Dispose();
        player = null;
        frames!.Release();
    }

    void GoOnWhereItLeads(WebRequest request)
    {
        if (request.Address is { } address)
        {
            way = null;
            request.Dispose();
            if (request.Status is >= 200 and < 300 && Web.IsSafe(address)) Open(address);
            else trouble = $"it leads to no film (status {request.Status})";
        }
        else if (request.Failed) trouble = request.Error;
    }

    void Open(Uri address)
    {
        LibVLC library = VideoLibrary.Get()!;
        if (player == null) Connect(library);
        frames!.Source = new LibVLCSharp.Shared.Media(library, address);
        SetLoudness();
        player!.Play(frames.Source);
    }

    void Connect(LibVLC library)
    {
        player = new MediaPlayer(library);
        frames = new VideoFrames(player);
        player.EndReached += NoteEnd;
        player.EncounteredError += NoteError;
    }

    // These come on the player's threads, where it must not be called.
    void NoteEnd(object? sender, EventArgs e) => hasEnded = true;

    void NoteError(object? sender, EventArgs e) => trouble = "it cannot be played";

    void SetLoudness()
    {
        loudness = Volume * Sound.Volume;
        // VLC's scale is cubic.
        if (player != null) player.Volume = (int)MathF.Round(100 * MathF.Cbrt(loudness));
    }

    void BecomeReady()
    {
        state = State.Ready;
        SetLoudness();
        OnPrepared.Invoke();
        if (state == State.Ready && !wantsToPlay) player!.SetPause(true);
    }

    // Broken files and lost connections also arrive as an end.
    void End()
    {
        hasEnded = false;
        if (state == State.Preparing) trouble = "it cannot be played";
        else if (Length - time > NearTheEnd) trouble = "the stream broke off";
        else
        {
            state = State.Empty;
            wantsToPlay = false;
            time = Length;
            OnEnded.Invoke();
        }
    }

    void Fail(string reason)
    {
        Stop();
        OnFailed.Invoke(reason);
    }
}
