/*
 * Plays a song in the hall and counts the hits up on a label while it sounds. The controller
 * starts CountHits as a routine and keeps it in endCo; ClearEnd stops that routine and clears what
 * it has shown, so that the next game starts afresh. The animator's two flags follow the phases of
 * song and speech, and the events tell listeners of each counted hit and of the song's end. The
 * place in the list of songs is kept from one concert to the next.
 */
namespace Pao.Games.Moles;

/// <summary>The moles' concert. Meanwhile all hats are counted that were knocked off.</summary>
[Requires(typeof(AudioSource))]
public sealed class WhackAMoleEnd : Component
{
    const string MusicPlaying = "musicPlaying", NarratorTalking = "narratorTalking";

    const float TimeToArrive = 1.5f, FirstPause = 0.5f, ShortestPause = 0.1f, Faster = 0.9f, Growth = 0.3f, ButtonRises = 3;

    static readonly Vector3 leap = new(2, 2, 0);

    public required WhackAMoleController contr;

    /// <summary>Says something between the songs.</summary>
    public required Character bird;

    public required Clip goodScoreSound, zeroScoreSound, scoreCounterSound, afterSongLine, afterAllLine;

    /// <summary>One for each game, in turn.</summary>
    public required Clip[] songs;

    public required GameObject playAgainButton, particleSystems;
    public required Label scoreText;
    public required Animator endAnimator;
    public required AudioSource scoreAudioSource;

    List<ParticleSystem> celebration = [];
    /// <summary>
    /// Counts the songs played in this round, so after a concert it is one past the song just
    /// heard. It equals the length of the list after the last one.
    /// </summary>
    int songCounter;

    AudioSource Audio => field ??= Need<AudioSource>();

    public SceneEvent OnCounted { get; } = new();
    public SceneEvent OnSongOver { get; } = new();

    public bool IsSinging => endAnimator.IsSet(MusicPlaying);

    public IEnumerator<Wait> CountHits(float delay)
    {
        yield return Wait.Seconds(TimeToArrive);
        foreach (ParticleSystem particles in celebration) particles.Play();
        // With three songs the concerts play 0, 1, 2 and then 0 again. The list must hold at least
        // one song, or the index fails.
        if (songCounter == songs.Length) songCounter = 0;
        Audio.PlayOneShot(songs[songCounter++]);
        Log.Info($"Song no. {songCounter}");
        endAnimator.Set(MusicPlaying, true);
        yield return Wait.Seconds(delay);

        scoreText.Text = "0";
        playAgainButton.IsActive = true;
        playAgainButton.MoveFrom(Axis.Y, playAgainButton.LocalPosition.Y - ButtonRises, 0.6f, Ease.OutBack, Space.Local);
        // Each pause is nine tenths of the one before: 0.45 s after the first hit, then 0.405 s,
        // and 0.1 s from the sixteenth on.
        float pause = FirstPause;
        for (int hit = 1; hit <= contr.Hits; hit++)
        {
            scoreAudioSource.PlayOneShot(scoreCounterSound);
            scoreText.Text = $"{hit}";
            OnCounted.Invoke();
            Vector3 size = scoreText.LocalScale;
            // The number is larger by 30 percent for a single frame, and then gets back the size
            // saved before, so that the growth does not add up.
            scoreText.LocalScale = size + new Vector3(size.X, size.Y, 0) * Growth;
            yield return Wait.Frame;
            scoreText.LocalScale = size;
            pause = Math.Max(ShortestPause, pause * Faster);
            yield return Wait.Seconds(pause);
        }

        while (Audio.IsPlaying) yield return Wait.Frame;
        // The song may outlast the counting, or the other way round; the moles stop singing only
        // when both are over.
        endAnimator.Set(MusicPlaying, false);
        StopCelebration();
        OnSongOver.Invoke();
        // The division drops the rest: 45 seconds ask for 22 hits. From 1 to 21 hits neither sound
        // is played.
        if (contr.Hits >= contr.gameTime / 2) Applaud(goodScoreSound);
        else if (contr.Hits == 0) Applaud(zeroScoreSound);

        while (Audio.IsPlaying) yield return Wait.Frame;
        endAnimator.Set(NarratorTalking, true);
        // The index was already raised when the song began, so this holds just after the last song
        // of the round.
        bird.Say(songCounter == songs.Length ? afterAllLine : afterSongLine);
        while (bird.IsTalking) yield return Wait.Frame;
        endAnimator.Set(NarratorTalking, false);
    }

    /// <summary>
    /// Runs before each new game, also after one that ended in the shop, so it has to cope with a
    /// concert that never began.
    /// </summary>
    public void ClearEnd()
    {
        scoreText.Text = "";
        endAnimator.Set(MusicPlaying, false);
        endAnimator.Set(NarratorTalking, false);
        Audio.Stop();
        bird.BeQuiet();
        StopCelebration();
        playAgainButton.IsActive = false;
        // A count that was still running would go on writing to the label and show the button
        // again.
        contr.endCo?.Stop();
    }

    /// <summary>
    /// The particles are gathered and stopped here, so that they wait for CountHits.
    /// </summary>
    protected override void Start()
    {
        celebration = particleSystems.GetAllInChildren<ParticleSystem>();
        StopCelebration();
    }

    void Applaud(Clip? clip)
    {
        Audio.PlayOneShot(clip);
        scoreText.PunchScale(leap, 2.5f);
    }

    void StopCelebration()
    {
        foreach (ParticleSystem particles in celebration) particles.Stop();
    }
}
