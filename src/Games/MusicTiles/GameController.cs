namespace Pao.Games.MusicTiles;

/// <summary>
/// Candles come down in three lanes, and each sings its piece of the song when it is lit. Who lights them in the rhythm gets the whole
/// star.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed partial class GameController : Component
{
    const string MasterPitch = "masterPitch", TileGroup = "Tiles";

    /// <summary>In samples: short, because a candle must sing as soon as it is touched.</summary>
    const int QuickBuffer = 256;

    const float IntroDelay = 1.6f, ReplayDelay = 1, ButtonTime = 0.5f;

    /// <summary>Whoever still hammers at the candles would miss what comes after the song.</summary>
    const float ReplayRests = 1;

    const float StartShown = 0, StartHidden = 9.5f, ReplayShown = -3.5f, ReplayHidden = -10.5f;

    /// <summary>How much of the star's filling passes before everybody is glad.</summary>
    const float GladAfter = 0.9f;

    public required SongAsseto song;
    public required GameObject tileHolder, tilePrefab;
    public required Clip wrongSound;
    public required GameObject bgWrongHitGraphic, startButton, replayButton, loadingAnimation;
    public required List<DancerController> dancers;
    public required AudioSource introSound;
    public required EndAnimationController endAnimation;
    public bool randomizeLanes;
    public List<SongSwitcher> songBtns = [];

    public int beatsPerMinute, beatsPerBar;
    public float scrollSpeed, sliderPosition;
    public bool songIsPlaying, bgIsAnimating;

    MixerParameters tileAudioMixer = null!;
    Bus tileBus = null!;
    int origAudioBuffer;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>The star has been filled, and there is time for what comes after the song. An empty star earns nothing.</summary>
    public SceneEvent OnResultShown { get; } = new();

    /// <summary>Of all candles of the song, how many are lit by now.</summary>
    public float LitShare => songTiles.Count == 0 ? 0 : (float)tilesLit / songTiles.Count;

    /// <summary>What to touch next, if it can be seen.</summary>
    public GameObject? NextMove
    {
        get
        {
            if (!songIsPlaying)
                return Array.Find([startButton, replayButton], button => button.IsActive && button.Need<BoxCollider2D>().Enabled);
            if (tapTileIndex >= songTiles.Count) return null;
            MusicTile next = songTiles[tapTileIndex];
            return next.LocalPosition.Y + next.GetHeight() / 2 < 0 ? next.tileGraphic : null;
        }
    }

    public float GetHitMargin() => perfectHitMargin;

    public int GetBeatsPerMinute() => beatsPerMinute;

    /// <summary>Says what to do, unless somebody has begun by then.</summary>
    public void Welcome() => CallLater(nameof(DelayedIntroSound), IntroDelay);

    public void StartSong()
    {
        if (!songIsPlaying && songTiles.Count > 0)
        {
            songIsPlaying = true;
            if (startButton.LocalPosition.Y < StartHidden) tweenOutButton(startButton, StartHidden);
            MusicTile first = songTiles[0];
            first.LocalPosition = first.LocalPosition with { Y = -first.GetHeight() / 2 };
            first.SetMarked();
            movingTiles.Add(first);
            tilesAdded = 1;
        }
        CancelCalls(nameof(DelayedIntroSound));
        introSound.Stop();
    }

    /// <summary>Lets the candles stand still.</summary>
    public void StopSong() => songIsPlaying = false;

    public void RestartGame()
    {
        tweenOutButton(replayButton, ReplayHidden);
        endAnimation.TweenOut();
        ResetVars();
        CallLater(nameof(StartSong), ReplayDelay);
    }

    public void tweenOutButton(GameObject button, float endPosY)
    {
        button.Need<BoxCollider2D>().Enabled = false;
        button.MoveTo(Axis.Y, endPosY, ButtonTime, Ease.InBack);
    }

    public void tweenInButton(GameObject button, float endPosY)
    {
        button.Need<BoxCollider2D>().Enabled = true;
        button.MoveTo(Axis.Y, endPosY, ButtonTime, Ease.OutBack);
    }

    public void ResetDancer()
    {
        foreach (DancerController dancer in dancers) dancer.Reset();
    }

    public void DancersCelebrate()
    {
        foreach (DancerController dancer in dancers) dancer.Celebrate();
    }

    public void ShowPlayAgain()
    {
        tweenInButton(replayButton, ReplayShown);
        replayButton.Need<BoxCollider2D>().Enabled = false;
        CallLater(nameof(TakeReplay), ReplayRests);
        if (tapsCorrect > 0) OnResultShown.Invoke();
    }

    protected override void Awake()
    {
        Mixer mixer = Sound.Mixer;
        origAudioBuffer = mixer.BufferFrames;
        mixer.BufferFrames = QuickBuffer;
        tileBus = mixer.FindBus(TileGroup) ?? mixer.AddBus(TileGroup);
        Bus bus = tileBus;
        tileAudioMixer = mixer.Parameters;
        tileAudioMixer.Add(MasterPitch, 1, pitch => bus.Pitch = pitch);
        Audio.Clip = wrongSound;
    }

    protected override void Start()
    {
        endAnimation.SetGreatScorePercent(greatScorePercent);
        ClearStage();
        PrepareSong();
    }

    protected override void Update()
    {
        if (!songIsPlaying) return;
        foreach (MusicTile tile in movingTiles) MoveTile(tile);
        CheckHighestTile();
        CheckTilesToDeactivate();
        CheckLowestTile();
        CheckSongStatus();
    }

    protected override void OnDestroy() => Sound.Mixer.BufferFrames = origAudioBuffer;

    void ClearStage()
    {
        PutAway(startButton, StartHidden);
        PutAway(replayButton, ReplayHidden);
        bgWrongHitGraphic.IsActive = false;
        endAnimation.Hide();
    }

    static void PutAway(GameObject button, float y)
    {
        button.StopTweens();
        (button.IsActive, button.LocalScale) = (false, Vector3.One);
        button.LocalPosition = button.LocalPosition with { Y = y };
    }

    void DelayedIntroSound() => introSound.Play();

    void TakeReplay() => replayButton.Need<BoxCollider2D>().Enabled = true;
}
