namespace Pao.Goos;

/// <summary>Greedy, and holds on to something. Pulled by the sticky goo it lets go; left alone it reaches out again.</summary>
public sealed class Mushroom2 : Component
{
    /// <summary>How far she gets until it lets go, and until it slips off her.</summary>
    const float Grip = 0.8f, Reach = 4;

    const float LastBreath = 0.5f, PoofSeconds = 1;

    /// <summary>It has its fruit once its hand is so near.</summary>
    const float Near = 1;

    public required GameObject look;
    public required ParticleSystem poofEffect;
    public required Clip grabSound, stickSound, detachSound;

    /// <summary>Null where it wants no fruit, only her.</summary>
    public Arm? arm;

    GameObject? sticky;
    float near;
    Routine? grab;

    /// <summary>It has hold of what it wants.</summary>
    public bool isConnected { get; private set; } = true;

    public bool IsReaching => grab is { IsDone: false };

    /// <summary>It has let go for good.</summary>
    public bool Released { get; private set; }

    public void Giggle() => look.ShakeRotation(10, 0.6f);

    /// <summary>She pulls at it.</summary>
    public void Stick()
    {
        if (Released || sticky is not null || World.Scenes.Find(GooKind.Sticky) is not { } goo) return;
        Sound.Play(stickSound);
        grab?.Stop();
        sticky = goo;
        near = Away.Length();
    }

    /// <summary>She has let go of it.</summary>
    public void Unstick()
    {
        if (sticky is null) return;
        sticky = null;
        StartGrab();
    }

    public void StartGrab()
    {
        if (Released) return;
        Withdraw();
        grab = StartRoutine(Grab());
    }

    /// <summary>Back to its place.</summary>
    public void Withdraw() => look.MoveTo(Position, 0.5f, Ease.OutElastic);

    public void StopGrab()
    {
        if (Released) return;
        Released = true;
        isConnected = false;
        sticky = null;
        grab?.Stop();
        Sound.Play(detachSound);
        Withdraw();
        CallLater(nameof(Poof), LastBreath);
    }

    public void Poof()
    {
        look.ScaleTo(0, 0.3f, Ease.InBack);
        poofEffect.Emit(16);
        CallLater(nameof(KillMe), PoofSeconds);
    }

    public void KillMe() => GameObject.Parent!.IsActive = false;

    IEnumerator<Wait> Grab()
    {
        while (arm is not null && arm.Distance >= Near) yield return Wait.Frame;
        isConnected = true;
        Sound.Play(grabSound);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (Released || other.GameObject.Tag != "Goo" || sticky is not null) return;
        Giggle();
        if (other.GameObject.Name == GooKind.Sticky) Stick();
    }

    protected override void Update()
    {
        if (sticky is null) return;
        near = MathF.Min(near, Away.Length()); // she may have come closer since it caught her
        float stretch = Away.Length() - near;
        look.Position = Position + new Vector3(Vector2.Normalize(Away) * Math.Clamp(stretch, 0, 1) * 0.5f, 0);
        if (isConnected && stretch > Grip)
        {
            isConnected = false;
            Sound.Play(detachSound);
        }
        if (stretch > Reach) Unstick();
    }

    Vector2 Away => (sticky!.Position - Position).ToVector2();
}

/// <summary>What two of them pull at. It tumbles to the one that still holds it.</summary>
public sealed class TugOfWar : Component
{
    const float Quick = 0.14f, Roll = 60;

    public required Mushroom2 first, second;
    public Vector2 middle, atFirst, atSecond;

    protected override void FixedUpdate()
    {
        Vector2 goal = first.isConnected == second.isConnected ? middle : first.isConnected ? atFirst : atSecond;
        Vector2 step = (goal - Position.ToVector2()) * Quick;
        Position += new Vector3(step, 0);
        GameObject.Children[0].LocalAngle -= Roll * (step.X + step.Y);
    }
}

/// <summary>Reaches from the mushroom to what it holds or wants, or hangs down.</summary>
[Requires(typeof(LineRenderer))]
public sealed class Arm : Component
{
    const float Limp = 0.35f, Speed = 8;

    public required Mushroom2 mushroom;
    public required GameObject apple, shoulder;

    Vector3 hand;

    /// <summary>From its hand to the apple.</summary>
    public float Distance => Vector3.Distance(hand, apple.Position);

    protected override void LateUpdate()
    {
        var line = Need<LineRenderer>();
        if (mushroom.isConnected) hand = apple.Position;
        else
        {
            Vector3 goal = mushroom.IsReaching ? apple.Position : Vector3.Lerp(shoulder.Position, apple.Position, Limp);
            hand = Vector3.Lerp(hand, goal, 1 - MathF.Exp(-Speed * Time.Delta));
        }
        line.Points.Clear();
        line.Points.AddRange([shoulder.Position, hand]);
    }
}
