namespace Pao.Goos;

/// <summary>A boxing glove on a spring. It winds up, which is when to pass; whoever waits in front of it gets a free ride.</summary>
public sealed class PunchScript : Component
{
    const float Warning = 0.7f, Hold = 0.25f, Swing = 1.5f, CrashSpeed = 10;

    /// <summary>It seldom stops.</summary>
    const float Softly = 0.5f;

    /// <summary>How long its spring is drawn.</summary>
    const float DrawnLength = 250 / LevelPlan.Unit;

    public required GameObject Hand, spring, calm, punching;
    public required Collider2D glove;
    public required Clip boing;

    /// <summary>What switches it off, and where it flies when it breaks.</summary>
    public GameObject? button, crashpoint;

    /// <summary>How far the glove flies.</summary>
    public float reach;

    readonly List<Collider2D> hit = [];
    bool idle, isCrashing;

    public bool readyToPunch => !idle;

    /// <summary>It takes a nap, as long as somebody sees to it.</summary>
    public void Activate() => idle = true;

    public void Deactivate() => idle = isCrashing;

    /// <summary>It punches itself off its base, and that was that.</summary>
    public void PunchToCrash()
    {
        idle = isCrashing = true;
        if (button != null) button.IsActive = false;
    }

    protected override void Start()
    {
        Stretch(Hand.LocalPosition.Y);
        StartRoutine(Box());
    }

    protected override void Update()
    {
        if (!isCrashing || crashpoint == null) return;
        Vector3 way = crashpoint.Position - Position;
        float step = CrashSpeed * Time.Delta;
        Position += way.Length() > step ? Vector3.Normalize(way) * step : way;
    }

    IEnumerator<Wait> Box()
    {
        float rest = Hand.LocalPosition.Y, at = rest;
        while (true)
        {
            yield return Wait.Until(() => !idle);
            yield return Wait.Seconds(offsetTime - Warning);
            if (idle) continue;
            Hand.ShakePosition(new Vector3(0.12f, 0.06f, 0), Warning);
            yield return Wait.Seconds(Warning);
            Look(true);
            Sound.Play(boing, Softly);
            for (; at < reach; at += punchSpeed * Time.FixedStep)
            {
                Stretch(at);
                Push();
                yield return Wait.FixedStep;
            }
            yield return Wait.Seconds(Hold);
            Look(false);
            for (; at > rest; at -= rewindSpeed * Time.FixedStep)
            {
                Stretch(at);
                yield return Wait.FixedStep;
            }
            Stretch(at = rest);
        }
    }

    void Look(bool isPunching) => (punching.IsActive, calm.IsActive) = (isPunching, !isPunching);

    void Stretch(float length)
    {
        Hand.LocalPosition = new Vector3(0, length, 0);
        spring.LocalScale = new Vector3(1, length / DrawnLength, 1);
    }

    void Push()
    {
        glove.OverlapAll(hit, GooLayers.Goos);
        Vector2 way = Vector2.Normalize((Hand.Position - Position).ToVector2());
        foreach (Collider2D goo in hit)
        {
            goo.GameObject.Send(Messages.LoseTouch, required: false);
            if (goo.Body is { } body) body.Velocity = way * punchSpeed * Swing;
        }
    }

    // No scene sets these.

    /// <summary>Seconds between two punches.</summary>
    public float offsetTime = 2.6f;

    public float punchSpeed = 18, rewindSpeed = 5;
}
