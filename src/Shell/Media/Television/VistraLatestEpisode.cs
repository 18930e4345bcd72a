using Mox.Kaprio.Analytics;

namespace Pao.Shell.Media;

/// <summary>
/// A television with the newest film of a series. Without a network it shows pictures by turns, and on a machine that can't play films it
/// tells the app's own one as a book of pictures.
/// </summary>
public sealed partial class VistraLatestEpisode : VistraPlayer
{
    const string EventName = "PAO_TV_Streaming_Start";

    public required VideoPlayer videoPlayer;

    /// <summary>Its "Playing" brings the television to the front.</summary>
    public required Animator PaoTV;

    public required RawImage previewPicture;

    /// <summary>Snow, until there is a picture.</summary>
    public required GameObject noise;

    /// <summary>Where the film runs.</summary>
    public required RawImage renderTexForPlayback;

    public required PaoTVController offlineContent;
    public required GameObject loadingAnimation, playButton, pauseSign;
    public required AudioSource toggleClickSound;

    bool offline;
    int _duration;
    Routine? search, preview;

    public VistraLatestEpisode() => _validBitrates = ["120", "400", "900"];

    protected override string BitrateMember => "videoBitrateKbps";

    protected override string UsualSeries => Service.FilmSeries;

    /// <summary>Other services have no picture books.</summary>
    protected override MediaService ChooseService() =>
        MediaService.Current.IsOnThisMachine || Platform.Device.PlaysFilms ? MediaService.Current : MediaService.Carried;

    public void ToggleVideoPlayback()
    {
        toggleClickSound.Play();
        if (search is { IsDone: false }) return;
        // What went wrong before may go well now.
        CheckForOnlineStatus();
        if (_decURL is null)
        {
            ShowThatItLoads();
            search = StartRoutine(GetDecryptedVideoUrl(PlayVideo));
        }
        else if (!videoPlayer.IsPlaying) PlayVideo();
        else StopAndHidePlayer();
    }

    public void PauseVideo()
    {
        toggleClickSound.Play();
        videoPlayer.Pause();
        pauseSign.IsActive = PaoTV.IsSet("Playing"); // A tap may still come while it goes back.
        Platform.LetSleep(this);
    }

    public void ResumeVideo()
    {
        toggleClickSound.Play();
        videoPlayer.Play();
        pauseSign.IsActive = false;
        Platform.StayAwake(this);
    }

    public void StopAndHidePlayer()
    {
        search?.Stop();
        StopVideoPlayback();
        SendPlayerToBackground();
    }

    public void BringPlayerToFront() => PaoTV.Set("Playing", true);

    public void SendPlayerToBackground() => PaoTV.Set("Playing", false);

    public void ShowOfflineContent()
    {
        Analytics.Event(EventName, ("successful", false));
        Log.Info("Showing offline content");
        BringPlayerToFront();
        videoPlayer.Stop();
        videoPlayer.GameObject.IsActive = renderTexForPlayback.GameObject.IsActive = playButton.IsActive = loadingAnimation.IsActive =
            false;
        offlineContent.GameObject.IsActive = true;
        noise.IsActive = false;
    }

    /// <summary>Whatever it shows, the child has seen enough.</summary>
    public void TurnOff()
    {
        toggleClickSound.Play();
        if (offlineContent.GameObject.IsActive) HideOfflineContent();
        StopAndHidePlayer();
        CheckForOnlineStatus();
    }

    public void HideOfflineContent()
    {
        offlineContent.GameObject.IsActive = false;
        videoPlayer.GameObject.IsActive = renderTexForPlayback.GameObject.IsActive = playButton.IsActive = true;
    }
}
