/*
 * Runs one mole through its cycle. GoUpground takes a face from the controller's pool, slides the
 * mole up and starts a routine that counts goDownTimer down. A touch or the end of that time leads
 * through Hit or Miss to Sink, which slides it down and gives the face back. IsDown changes when a
 * slide begins, not when it ends, so a mole that is still sinking already counts as down. Hits and
 * misses go to the controller, which sets its pace by them.
 */
namespace Pao.Games.Moles;

/// <summary>Comes up with a hat on. Whoever knocks it off hears the note that the hole is tuned to.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(SpriteRenderer)), Requires(typeof(TouchArea))]
public sealed class Mole : Component
{
    const float MoveTime = 0.5f, ParticleTime = 2;

    static readonly Vector3 startled = new(-1, -2, 0);

    /// <summary>Seen from the hole.</summary>
    public Vector3 undergroundPos, upgroundPos;

    public required Clip[] notes;
    public required Clip goUpSound, missSound, tapMissSound;
    public Clip? goDownSound;
    public required GameObject hitParticle;

    /// <summary>The seconds left until it has had enough of the view.</summary>
    public float goDownTimer;

    public required Hat hat;

    /// <summary>An open mouth, which covers the sulking one.</summary>
    public required GameObject song;

    Sprite? face;
    Routine? waiting;

    AudioSource Audio => field ??= Need<AudioSource>();
    SpriteRenderer Picture => field ??= Need<SpriteRenderer>();
    TouchArea Area => field ??= Need<TouchArea>();
    WhackAMoleController Controller => field ??= GameObject.GetInParents<WhackAMoleController>()!;

    public bool IsDown { get; private set; } = true;

    public void GoUpground()
    {
        face = Controller.GetAvailableSprite();
        // With no face left in the pool the mole stays down and silent, and the controller tries
        // again after its usual wait.
        if (face is null) return;
        Picture.Sprite = face;
        song.IsActive = false;
        hat.PutOn();
        this.MoveTo(upgroundPos, MoveTime, Ease.OutBack, Space.Local);
        IsDown = false;
        Area.Enabled = true;
        Play(goUpSound);
        goDownTimer = Controller.timeMoleStaysUp;
        // A countdown that has not yet seen the mole go down would run on beside the new one and
        // shorten goDownTimer twice a frame.
        waiting?.Stop();
        waiting = StartRoutine(DownTimerUpdate());
    }

    /// <summary>Somebody has touched it.</summary>
    public void GoUnderground()
    {
        if (!IsDown && Controller.GameplayRunning) Hit();
        else Miss(tapMissSound);
        Sink();
    }

    /// <summary>
    /// With wasMiss false it only sinks, which is how the controller clears the meadow before a
    /// game without counting misses.
    /// </summary>
    public void GoUnderground(bool wasMiss)
    {
        if (wasMiss) Miss(missSound);
        Sink();
    }

    public void Hit()
    {
        if (notes.Length > 0) goDownSound = Chance.Pick(notes);
        Audio.PlayOneShot(goDownSound);
        GameObject burst = hitParticle.Copy();
        (burst.Position, burst.LocalRotation, burst.IsActive) = (Position, GameObject.LocalRotation, true);
        burst.Destroy(ParticleTime);
        song.IsActive = true;
        hat.FlyOff();
        this.PunchScale(startled, 1);
        Controller.NoteHit();
    }

    public void Miss(Clip? clip)
    {
        // A sound that is still playing is not cut off, but the miss counts all the same.
        if (!Audio.IsPlaying) Play(clip);
        Controller.NoteMiss();
        Log.Info(clip == tapMissSound ? "Tap Miss" : "Miss");
    }

    /// <summary>Somebody has touched the hill while nobody looked out.</summary>
    public void TapMiss() => Miss(tapMissSound);

    void Sink()
    {
        // Face and hat have to stay visible on the way down, so Vanish waits for the end of the
        // slide.
        this.MoveTo(undergroundPos, MoveTime, Ease.InBack, Space.Local).Then(this, nameof(Vanish));
        Area.Enabled = false;
        IsDown = true;
        // The face is free for another mole at once, though this one shows it until Vanish.
        // Setting it to null keeps a second Sink from returning it again.
        Controller.ReturnUsedSprite(face);
        face = null;
    }

    /// <summary>Tall hats would look out of the hole.</summary>
    void Vanish()
    {
        Picture.Sprite = null;
        hat.GameObject.IsActive = song.IsActive = false;
    }

    void Play(Clip? clip)
    {
        Audio.Clip = clip;
        Audio.Play();
    }

    IEnumerator<Wait> DownTimerUpdate()
    {
        while (!IsDown)
        {
            yield return Wait.Frame;
            goDownTimer -= Time.Delta;
            // IsDown is asked again because a touch may have come during the wait, and a hit would
            // then be followed by a miss.
            if (goDownTimer <= 0 && !IsDown) GoUnderground(wasMiss: true);
        }
    }
}
