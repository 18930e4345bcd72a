using Mox.Kaprio.Analytics;

namespace Pao.Shell.Media;

/// <summary>
/// Tells the newest story: it plays while it is still being loaded, and what was loaded whole is kept for days without a network.
/// The book around it is an animator with "Open", "Offline" and "Playing".
/// </summary>
[Requires(typeof(Animator))]
public sealed partial class VistraAudioStream : VistraPlayer
{
    const string EventName = "PAO_Sagan", NoNetwork = "Hoppsan! Ingen nätkontakt!";

    /// <summary>From here on a story counts as told to its end.</summary>
    const float AlmostTheEnd = 0.995f;

    public required AudioSource storySource;

    /// <summary>Shows how much has been told.</summary>
    public required Image progressFill;

    public required AudioSource openBookAudio, closeBookAudio, openOfflineAudio, closeOfflineAudio, openCastleAudio, closeCastleAudio;
    public required TouchButton openBtn, playBtn, pauseBtn;
    public required GameObject bufferingIcon;

    Routine? listening;
    bool isPaused;
    float told;

    Animator Animator => field ??= Need<Animator>();

    public VistraAudioStream() => _validBitrates = ["192"];

    protected override string BitrateMember => "audioBitrateKbps";

    protected override string UsualSeries => Service.StorySeries;

    float StoryLength => wholeLength ?? Math.Max(storySource.Clip!.Length, expectedLength);

    public void OpenBook()
    {
        CheckForSavedEpisode();
        Log.Info($"Do we have (any) saved version of PAO-sagan? {savedFileExists}");
        Analytics.Event(EventName, ("tapped", IsOnline() ? "Opened Online" : "Opened Offline"));
        openBtn.GameObject.IsActive = false;
        Animator.Set("Offline", !IsOnline() && !savedFileExists);
        Animator.Set("Open", true);
        openBookAudio.Play();
    }

    public void CloseBook()
    {
        Animator.Set("Open", false);
        Animator.Set("Offline", false);
        openBtn.GameObject.IsActive = true;
    }

    public void OnPlayButtonPressed()
    {
        if (storySource.Clip is not null)
        {
            isPaused = false;
            BeginToTell();
        }
        else if (latestEpisodeIsSaved) StartRoutine(LoadAudio());
        else if (IsOnline() && _decURL is not null) StartRoutine(StreamAudio());
        else if (IsOnline()) StartRoutine(GetMediaUrlAndPlay());
        else if (savedFileExists) StartRoutine(LoadAudio());
        else GiveUp();
    }

    public void PauseAudio()
    {
        if (!storySource.IsPlaying) return;
        Log.Info("PAUSE");
        storySource.Pause();
        isPaused = true;
        StopListening();
        ShowButtons(play: true);
    }

    /// <summary>Something else wants to be heard: what is told waits, and what still loads doesn't begin.</summary>
    public void MakeWay()
    {
        if (bufferingIcon.IsActive) OnStopButtonPressed();
        else PauseAudio();
    }

    public void UnPauseAudio()
    {
        if (storySource.Clip is null || !Animator.IsSet("Open")) return;
        storySource.UnPause();
        isPaused = false;
        BeginToListen();
        ShowButtons(pause: true);
    }

    public void OnStopButtonPressed()
    {
        StopTelling();
        CloseBook();
        StopAllRoutines();
        ShowButtons(play: true);
    }

    public void PlayCloseBookAudio() => closeBookAudio.Play();

    public void PlayOpenOffline() => openOfflineAudio.Play();

    public void PlayCloseOffline() => closeOfflineAudio.Play();

    public void PlayOpenCastle() => openCastleAudio.Play();

    public void PlayCloseCastle() => closeCastleAudio.Play();

    protected override void Start()
    {
        StartRoutine(GetMediaUrl());
        Animator.KeepsState = true;
    }

    /// <summary>Takes up what ended when the room was switched off.</summary>
    protected override void OnEnable()
    {
        if (webRequest is not null) StartRoutine(FollowStream());
        else if (bufferingIcon.IsActive) ShowButtons(play: true);
    }

    /// <summary>What waits for the network now waits for the child.</summary>
    protected override void OnDisable()
    {
        if (!storySource.IsPlaying) Platform.LetSleep(this);
    }

    protected override void Update()
    {
        if (storySource.Clip is null || isPaused || !Animator.IsSet("Playing")) return;
        progressFill.FillAmount = told / StoryLength;
        if (progressFill.FillAmount >= AlmostTheEnd && wholeLength is not null) OnStopButtonPressed();
    }

    protected override void OnDestroy() => StopTelling();

    /// <summary>Plays the clip that is there.</summary>
    void BeginToTell()
    {
        // It goes on while the child looks at other rooms.
        storySource.GameObject.SetParent(GameObject.Root);
        storySource.Play();
        BeginToListen();
        Animator.Set("Playing", true);
        ShowButtons(pause: true);
        Analytics.Event(EventName, ("tapped", "Started playing"));
    }

    void StopTelling()
    {
        if (!Animator.IsSet("Playing")) return;
        if (storySource.Clip is not null) SendStoppingAnalytics();
        StopAudio();
    }

    void StopAudio()
    {
        progressFill.FillAmount = told = 0;
        storySource.Stop();
        isPaused = false;
        Animator.Set("Playing", false);
        StopListening();
        if (webRequest is null) return; // What came from the saved file stays at hand.
        storySource.Clip = null;
        if (audioDownloaded && !latestEpisodeIsSaved && (wholeLength ??= LengthOf(webRequest.Bytes)) > 0) SaveAudioToFile(webRequest);
        webRequest.Dispose();
        webRequest = null;
    }

    void BeginToListen()
    {
        listening?.Stop();
        listening = storySource.StartRoutine(Listen());
        Platform.StayAwake(this);
    }

    void StopListening()
    {
        listening?.Stop();
        Platform.LetSleep(this);
    }

    /// <summary>To its end, or to where the network broke off. Either may come while this room is off.</summary>
    IEnumerator<Wait> Listen()
    {
        do
        {
            told = storySource.Time;
            yield return Wait.Frame;
        }
        while (storySource.IsPlaying);
        told = storySource.Clip!.Length;
        Platform.LetSleep(this);
    }

    void GiveUp()
    {
        ParentsPanelController panel = ParentsPanelController.instance!;
        panel.SetActive(ParentsPanelController.PanelSize.small, panel.defaultIconNoInternet, NoNetwork);
        CloseBook();
        ShowButtons(play: true);
    }

    void ShowButtons(bool play = false, bool pause = false, bool buffering = false)
    {
        playBtn.GameObject.IsActive = play;
        pauseBtn.GameObject.IsActive = pause;
        bufferingIcon.IsActive = buffering;
    }

    void SendStoppingAnalytics()
    {
        int percent = (int)MathF.Ceiling(MathF.Round(told / StoryLength * 100) / 10) * 10;
        Analytics.Event(EventName, ("playbackStoppedInMinutes", MathF.Round(told / 60 * 100) / 100),
            ("playbackStoppedAtPercentage", percent));
        Analytics.Event(EventName, ("finishedWholeStory", percent > 94));
    }
}
