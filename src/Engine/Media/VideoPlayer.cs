using System.Diagnostics;

namespace Pao.Engine;

/// <summary>
/// Plays a video from a web address: set <see cref="Url"/> and call <see cref="Play"/>. Without VLC it can only tell picture books.
/// Whatever is wrong with the address, the network or this machine ends in <see cref="OnFailed"/>.
/// </summary>
public sealed class VideoPlayer : Component
{
    enum State { Empty, Preparing, Ready }

    /// <summary>An end that comes earlier than this many seconds before the video's own means a lost connection.</summary>
    const double NearTheEnd = 2;

    readonly Stopwatch preparing = new();
    WebRequest? way;
    IProjector? projector;

    /// <summary>It takes a while to begin, so it is kept for the next video.</summary>
    VlcProjector? vlc;

    State state;
    bool wantsToPlay;
    double time;
    string? trouble;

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
    public double Length => projector?.Length ?? 0;

    public double Time
    {
        get => time;
        set
        {
            time = value;
            if (state != State.Empty && projector != null) projector.Time = value;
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
        // VLC would follow a redirection anywhere, even to a file of this machine.
        way = Web.Get(Url);
    }

    /// <summary>Plays on, or from the start when nothing is prepared or the end was reached.</summary>
    public void Play()
    {
        if (state == State.Empty) Prepare();
        if (state == State.Ready) projector!.SetPause(false);
        wantsToPlay = true;
    }

    public void Pause()
    {
        if (state == State.Ready) projector!.SetPause(true);
        wantsToPlay = false;
    }

    public void Stop()
    {
        state = State.Empty;
        wantsToPlay = false;
        time = 0;
        way?.Dispose();
        way = null;
        projector?.Stop();
        projector = null;
        trouble = null;
    }

    protected override void Update()
    {
        if (state == State.Empty) return;
        if (way is not null) GoOnWhereItLeads(way);
        if (projector is not null) Watch(projector);
        if (state == State.Preparing && preparing.Elapsed.TotalSeconds > Patience) trouble ??= "no picture came in time";
        if (trouble != null) Fail(trouble);
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (IsPlaying) projector!.SetPause(paused);
    }

    protected override void OnDisable() => Stop();

    protected override void OnDestroy()
    {
        vlc?.Dispose();
        vlc = null;
    }

    void GoOnWhereItLeads(WebRequest request)
    {
        if (request.Address is not { } address)
        {
            if (request.Failed) trouble = request.Error;
            return;
        }
        bool isBook = address.AbsolutePath.EndsWith(PictureBook.FileEnding);
        if (isBook && !request.IsDone) return;
        way = null;
        request.Dispose();
        if (request.Status is < 200 or >= 300 || !Web.IsSafe(address)) trouble = $"it leads to no film (status {request.Status})";
        else if (!isBook) Open(address);
        else if (request.Failed) trouble = request.Error;
        else projector = new PictureProjector(request.Bytes);
    }

    void Open(Uri address)
    {
        if (VideoLibrary.Get() is not { } library)
        {
            trouble = "there is no video library";
            return;
        }
        vlc ??= new VlcProjector(library);
        vlc.Volume = Volume;
        vlc.Open(address);
        projector = vlc;
    }

    void Watch(IProjector projector)
    {
        projector.Volume = Volume;
        if (projector.Time is > 0 and var now) time = now;
        if (projector.TakePicture() is { } picture)
        {
            Texture = picture;
            if (state == State.Preparing) BecomeReady();
        }
        if (projector.HasEnded) End();
        trouble ??= projector.Trouble;
    }

    void BecomeReady()
    {
        state = State.Ready;
        OnPrepared.Invoke();
        if (state == State.Ready) projector!.SetPause(!wantsToPlay);
    }

    // Broken files and lost connections also arrive as an end.
    void End()
    {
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
