namespace Pao.Games.UpsideDown;

/// <summary>What happens when he runs into something. It sits on his collider.</summary>
public sealed class EndlessRunnerCollisionChecker : Component
{
    /// <summary>Obstacles do no harm at present.</summary>
    public static bool powerupEnabled;

    const float PowerLasts = 5, Tick = 0.1f, Blinks = 1;

    static readonly Vector3 punch = new(1.5f, 1.5f, 1);

    EndlessRunnerPlayerController pContr = null!;
    EndlessRunnerController contr = null!;
    EndlessRunnerUI UI = null!;

    Animator PlayerAnimator => field ??= GameObject.GetInParents<Animator>()!;

    public void DisableOther(Collider2D col)
    {
        col.Enabled = false;
        if (col.Get<SpriteRenderer>() is { } picture) picture.Enabled = false;
    }

    public void DisableOther(Collision2D col) => col.Other.Enabled = false;

    public IEnumerator<Wait> PowerupTimer(float time)
    {
        if (time < 0)
        {
            Log.Info("Time for powerup was less than 0");
            yield break;
        }
        powerupEnabled = true;
        bool isShown = true;
        for (float left = time; left > 0; left -= Tick)
        {
            isShown = left > Blinks || !isShown;
            pContr.powerUpGraphics.IsActive = isShown;
            yield return Wait.RealSeconds(Tick);
        }
        pContr.powerUpGraphics.IsActive = false;
        powerupEnabled = false;
    }

    /// <summary>He is on his way out: nothing touches him any more, not even what he met in the same moment.</summary>
    bool IsLeaving => contr.score >= contr.maxScore;

    /// <summary>Somebody may have gone home in the middle of it.</summary>
    protected override void Awake() => powerupEnabled = false;

    protected override void Start()
    {
        pContr = EndlessRunnerPlayerController.instance;
        contr = EndlessRunnerController.instance;
        UI = EndlessRunnerUI.instance;
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (IsLeaving || FindThing(collision.Other, EndlessRunnerObject.Obstacle) is not { } obstacle) return;
        DisableOther(collision);
        if (powerupEnabled || obstacle.scoreTriggered) return;
        obstacle.scoreTriggered = true;
        if (contr.score > 0)
        {
            contr.score--;
            PunchScore();
        }
        PlayerAnimator.Trigger("gotHit");
        obstacle.audio.PlayOneShot(pContr.PickRandomSound(pContr.hitSounds));
        if (!UI.useAltScoreDisplay) UI.Light(contr.score, isLit: false);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsLeaving) return;
        if (FindThing(other, EndlessRunnerObject.Pickable) is { } pickable)
        {
            PickUp(pickable, other);
            if (!UI.useAltScoreDisplay) UI.Light(contr.score, isLit: true);
            contr.score++;
            PunchScore();
            if (contr.score == contr.maxScore) pContr.StartRoutine(pContr.Ending());
        }
        if (FindThing(other, EndlessRunnerObject.Power) is not { } power) return;
        PickUp(power, other);
        StopRoutine(nameof(PowerupTimer));
        StartRoutine(nameof(PowerupTimer), PowerLasts);
    }

    void PickUp(EndlessRunnerObject thing, Collider2D collider)
    {
        thing.audio.PlayOneShot(pContr.PickRandomSound(pContr.pickupSounds));
        DisableOther(collider);
    }

    void PunchScore()
    {
        if (UI.scoreText != null) UI.scoreText.PunchScale(punch, 1);
    }

    static EndlessRunnerObject? FindThing(Collider2D touched, string kind) =>
        touched.GameObject.Parent is { } parent && parent.Name.Contains(kind) ? parent.Get<EndlessRunnerObject>() : null;
}
