using System.Xml;
using Mox.Kaprio.Analytics;

namespace Pao.Shell.Media;

public sealed partial class VistraLatestEpisode
{
    /// <summary>The film can't be had, whatever the reason: the scene shows something else.</summary>
    public SceneEvent OnOffline { get; } = new();

    /// <summary>Brings the television back to what it was before the network went.</summary>
    public void CheckForOnlineStatus()
    {
        if (!offline || !IsOnline()) return;
        Log.Info("Resetting normal TV content");
        offline = false;
        if (!HasPreviewPicture()) GetPreviewPicture();
        ShowPreview(true);
    }

    protected override void Start() => GetPreviewPicture();

    /// <summary>Whoever left in the middle finds it as it was at first.</summary>
    protected override void OnEnable()
    {
        offlineContent.GameObject.IsActive = loadingAnimation.IsActive = pauseSign.IsActive = false;
        videoPlayer.GameObject.IsActive = true;
        ShowPreview(true);
        if (preview is not null && !HasPreviewPicture()) GetPreviewPicture();
        videoPlayer.OnPrepared.AddListener(VideoPlayer_PrepareCompleted);
        videoPlayer.OnEnded.AddListener(VideoPlayer_LoopPointReached);
        videoPlayer.OnFailed.AddListener(VideoPlayer_errorReceived);
    }

    protected override void OnDisable()
    {
        videoPlayer.OnPrepared.RemoveListener(VideoPlayer_PrepareCompleted);
        videoPlayer.OnEnded.RemoveListener(VideoPlayer_LoopPointReached);
        videoPlayer.OnFailed.RemoveListener(VideoPlayer_errorReceived);
        Platform.LetSleep(this);
    }

    protected override void NoteDuration(string duration) => _duration = ParseDuration(duration);

    protected override void LoseConnection() => offline = true;

    void GetPreviewPicture() => preview = StartRoutine(GetLatestEpisodePreview(NewestEpisode));

    bool HasPreviewPicture() => previewPicture.Picture is not null;

    IEnumerator<Wait> GetDecryptedVideoUrl(Action finishedCallback)
    {
        if (!Platform.Device.PlaysFilms) _protocol = CarriedService.PictureBook;
        yield return Wait.For(GetLatestEpisodeID(NewestEpisode));
        yield return Wait.For(DecryptMediaURL(Playouts));
        finishedCallback();
    }

    IEnumerator<Wait> GetLatestEpisodePreview(string url)
    {
        WebRequest request = Ask(nameof(GetLatestEpisodePreview), url);
        yield return Wait.For(request);
        if (HasFailed(nameof(GetLatestEpisodePreview), request)) yield break;
        foreach (Answer episode in Answer.Read(request.Text)["data"].Items)
        {
            if (episode["image"]["available"].Text != "true") continue;
            string _image_id = episode["image"]["id"].Text;
            Log.Info("Preview image found, ID: " + _image_id);
            string path = string.Join('/', _image_id.Split('/').Select(Uri.EscapeDataString));
            WebRequest image = Web.Get($"{Service.Images}/image/upload/ar_16:9,f_auto,q_auto,w_512,c_fill,g_auto/{path}.png");
            yield return Wait.For(image);
            Task<Picture?> decoding = Task.Run(() => Images.Decode(image.Bytes));
            yield return Wait.Until(() => decoding.IsCompleted);
            if (image.Failed || image.Status != 200 || decoding.Result is not { } picture)
            {
                Log.Error($"The preview image did not come: {image.Status} {Service.Hide(image.Error)}");
                continue;
            }
            previewPicture.Picture = new Texture(picture);
            previewPicture.GameObject.IsActive = playButton.IsActive;
            noise.IsActive = false;
            Log.Info("- - - - - Successfully applied preview image texture - - - - -");
        }
    }

    void PlayVideo()
    {
        bool isOnline = IsOnline();
        if (!isOnline) Analytics.Event(EventName, ("successful", false));
        if (!isOnline || _decURL is null)
        {
            GiveUp();
            return;
        }
        ShowThatItLoads();
        videoPlayer.Url = _decURL;
        videoPlayer.Prepare();
    }

    void ShowThatItLoads()
    {
        BringPlayerToFront();
        loadingAnimation.IsActive = true;
        renderTexForPlayback.GameObject.IsActive = false;
        ShowPreview(false);
    }

    void VideoPlayer_PrepareCompleted()
    {
        loadingAnimation.IsActive = false;
        renderTexForPlayback.GameObject.IsActive = true;
        renderTexForPlayback.Picture = videoPlayer.Texture;
        videoPlayer.Play();
        Platform.StayAwake(this);
        Analytics.Event(EventName, ("successful", true));
    }

    void VideoPlayer_LoopPointReached() => StopAndHidePlayer();

    void VideoPlayer_errorReceived(string message)
    {
        Log.Warning("The film stopped: " + message);
        GiveUp();
    }

    void GiveUp()
    {
        offline = true;
        StopAndHidePlayer();
        OnOffline.Invoke();
    }

    void StopVideoPlayback()
    {
        SendStoppingAnalytics(videoPlayer.Time);
        videoPlayer.Stop();
        Platform.LetSleep(this);
        ShowPreview(true);
        loadingAnimation.IsActive = pauseSign.IsActive = false;
    }

    void ShowPreview(bool isShown)
    {
        playButton.IsActive = isShown;
        previewPicture.GameObject.IsActive = isShown && HasPreviewPicture();
    }

    void SendStoppingAnalytics(double time) =>
        Analytics.Event(EventName, ("playbackStoppedAtPercentage", GetPercentOfDurationWatched(time)));

    /// <summary>In steps of ten; 0 when nobody knows how long the film is.</summary>
    internal int GetPercentOfDurationWatched(double time) =>
        time == 0 || _duration == 0 ? 0 : Math.Min((int)MathF.Round((float)time * 100 / _duration / 10) * 10, 100);

    /// <summary>From "PT1M30S" to seconds.</summary>
    internal static int ParseDuration(string duration)
    {
        try
        {
            return (int)Math.Round(XmlConvert.ToTimeSpan(duration).TotalSeconds);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.Warning("Failed to parse video duration");
            return 0;
        }
    }
}
