namespace Pao.Games.Moles;

/// <summary>Comes up with a hat on. Whoever knocks it off hears the note that the hole is tuned to.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(SpriteRenderer)), Requires(typeof(BoxCollider2D))]
public sealed class Mole : Component
{
    const float MoveTime = 0.5f, ParticleTime = 2;

    static readonly Vector3 startled = new(-1, -2, 0);

    /// <summary>Seen from the hole.</summary>
    public Vector3 undergroundPos, upgroundPos;

    public Clip[] notes = [];
    public Clip? goDownSound, goUpSound, missSound, tapMissSound;
    public required GameObject hitParticle;

    /// <summary>The seconds left until it has had enough of the view.</summary>
    public float goDownTimer;

    public required Hat hat;

    /// <summary>An open mouth, which covers the sulking one.</summary>
    public required GameObject song;

    AudioSource source = null!;
    SpriteRenderer picture = null!;
    BoxCollider2D area = null!;
    WhackAMoleController controller = null!;
    Sprite? face;
    Routine? waiting;

    public bool IsDown { get; private set; } = true;

    public void GoUpground()
    {
        face = controller.GetAvailableSprite();
        if (face is null) return;
        picture.Sprite = face;
        song.IsActive = false;
        hat.PutOn();
        this.MoveTo(upgroundPos, MoveTime, Ease.OutBack, Space.Local);
        IsDown = false;
        area.Enabled = true;
        Play(goUpSound);
        goDownTimer = controller.timeMoleStaysUp;
        waiting?.Stop();
        waiting = StartRoutine(DownTimerUpdate());
    }

    /// <summary>Somebody has touched it.</summary>
    public void GoUnderground()
    {
        if (!IsDown && controller.GameplayRunning) Hit();
        else Miss(tapMissSound);
        Sink();
    }

    public void GoUnderground(bool wasMiss)
    {
        if (wasMiss) Miss(missSound);
        Sink();
    }

    public void Hit()
    {
        if (notes.Length > 0) goDownSound = Chance.Pick(notes);
        source.PlayOneShot(goDownSound);
        GameObject burst = hitParticle.Copy();
        (burst.Position, burst.LocalRotation, burst.IsActive) = (Position, GameObject.LocalRotation, true);
        burst.Destroy(ParticleTime);
        song.IsActive = true;
        hat.FlyOff();
        this.PunchScale(startled, 1);
        controller.NoteHit();
    }

    public void Miss(Clip? clip)
    {
        if (!source.IsPlaying) Play(clip);
        controller.NoteMiss();
        Log.Info(clip == tapMissSound ? "Tap Miss" : "Miss");
    }

    /// <summary>Somebody has touched the hill while nobody looked out.</summary>
    public void TapMiss() => Miss(tapMissSound);

    protected override void Awake()
    {
        source = Need<AudioSource>();
        picture = Need<SpriteRenderer>();
        area = Need<BoxCollider2D>();
        controller = GameObject.GetInParents<WhackAMoleController>()!;
    }

    void Sink()
    {
        this.MoveTo(undergroundPos, MoveTime, Ease.InBack, Space.Local).Then(this, nameof(Vanish));
        area.Enabled = false;
        IsDown = true;
        controller.ReturnUsedSprite(face);
        face = null;
    }

    /// <summary>Tall hats would look out of the hole.</summary>
    void Vanish()
    {
        picture.Sprite = null;
        hat.GameObject.IsActive = song.IsActive = false;
    }

    void Play(Clip? clip)
    {
        source.Clip = clip;
        source.Play();
    }

    IEnumerator<Wait> DownTimerUpdate()
    {
        while (!IsDown)
        {
            yield return Wait.Frame;
            goDownTimer -= Time.Delta;
            if (goDownTimer <= 0 && !IsDown) GoUnderground(wasMiss: true);
        }
    }
}
