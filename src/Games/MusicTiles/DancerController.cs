/*
 * Makes a dancer sway for as many beats as it is told. InitializeVars has to come first, since the
 * tempo and the bar decide the length of each sway. Dance starts the Sway routine anew; when that
 * has ended, Update waits a moment and brings the dancer upright through Reset, unless another
 * Dance comes before. ReactToWrong and Celebrate trigger the animator, which is separate from the
 * tweens of the swaying.
 */
namespace Pao.Games.MusicTiles;

/// <summary>Sways to the beats of each candle that is lit, and gets a hat over the eyes when it was the wrong one.</summary>
public sealed class DancerController : Component
{
    const float SwayAngle = 10, Squashed = 0.8f, SquashShare = 0.6f, HappyDelay = 1.7f;

    public int beats, beatsPerBar, beatsPerMinute;
    public float secsPerBeat, newRot, waitBeforeReset;
    public double waitStart;
    public string dancerName = "";
    public bool checkForReset;

    Animator animator = null!;
    AudioSource? happySound;

    public void InitializeVars(int bpb, int bpm, string name)
    {
        (beatsPerBar, dancerName) = (bpb, name);
        UpdateTempo(bpm);
        newRot = SwayAngle;
        waitStart = 0;
        waitBeforeReset = 1.5f;
        checkForReset = false;
    }

    /// <summary>
    /// At 120 beats a minute a beat lasts 0.5 s. The tempo must be above zero, as the sways and the
    /// turn back are timed by it.
    /// </summary>
    public void UpdateTempo(int newBpm) => (beatsPerMinute, secsPerBeat) = (newBpm, 60f / newBpm);

    public void Dance(int b)
    {
        beats = b;
        // Without this an older sway would go on turning the dancer against the new one.
        StopRoutine(nameof(Sway));
        StartRoutine(nameof(Sway));
    }

    /// <summary>Moves the lips to it.</summary>
    public void Sing(AudioSource music) => GameObject.GetInChildren<Character>()!.face.Speak(music);

    public void ReactToWrong()
    {
        Reset();
        animator.Trigger("GoOops");
    }

    public void Reset()
    {
        checkForReset = false;
        StopRoutine(nameof(Sway));
        // Turns still under way would pull against RotateToZero, so they end first.
        GameObject.StopTweens();
        LocalScale = Vector3.One;
        // After a reset the next dance leans to the same side as the first one did.
        newRot = SwayAngle;
        RotateToZero();
    }

    public void RotateToZero() => GameObject.RotateTo(0, secsPerBeat).Named($"resetTween_{dancerName}{Time.Frame}");

    public void Celebrate()
    {
        animator.Trigger("GoHappy");
        // The sound comes 1.7 s after the trigger; a dancer without an AudioSource celebrates
        // silently.
        CallLater(nameof(PlayHappySound), HappyDelay);
    }

    public void PlayHappySound() => happySound?.Play();

    protected override void Awake()
    {
        animator = GameObject.GetInChildren<Animator>()!;
        happySound = Get<AudioSource>();
    }

    protected override void Update()
    {
        if (checkForReset && Time.Now >= waitStart + waitBeforeReset) Reset();
    }

    IEnumerator<Wait> Sway()
    {
        GameObject.StopTweens();
        checkForReset = false;
        // Chooses the beats per sway so that they divide the beats evenly. A bar of 3 with 6 beats
        // gives 3, so two sways; a bar of 4 with 4 beats gives 2; a bar of 4 with 3 beats gives 1,
        // so three sways.
        int step = beatsPerBar % 3 == 0 && beats % 3 == 0 ? 3 : beatsPerBar % 2 != 0 || beats % 2 != 0 ? 1 : 2;
        float swayTime = secsPerBeat * step;
        for (int sways = beats / step; sways > 0; sways--)
        {
            // Squashed at once to 0.8 and stretched back within 60 percent of the sway, which
            // gives a bounce on each.
            LocalScale = new Vector3(1, Squashed, 1);
            GameObject.ScaleTo(Axis.Y, 1, SquashShare * swayTime, Ease.OutQuad).Named($"yTween_{dancerName}{Time.Frame}");
            GameObject.RotateTo(newRot, swayTime, Ease.OutQuad).Named($"rotTween_{dancerName}{Time.Frame}");
            // The side is kept when the routine ends: after an odd number of sways a dance that
            // follows before the reset leans the other way.
            newRot = -newRot;
            yield return Wait.Seconds(swayTime);
        }
        // From here Update counts 1.5 s. With no beats at all the loop is skipped and this is
        // reached at once.
        waitStart = Time.Now;
        checkForReset = true;
    }
}
