namespace Pao.Goos;

/// <summary>Greedy, and holds on to something. Pulled by the sticky goo it lets go; left alone it reaches out again.</summary>
public sealed class Mushroom2 : Component
{
    /// <summary>How far she gets until it lets go, and until it slips off her.</summary>
    const float Grip = 0.8f, Reach = 4;

    public GameObject look = null!;
    public Clip? grabSound, stickSound, detachSound;

    GameObject? sticky;
    float near;

    /// <summary>It has hold of what it wants.</summary>
    public bool IsConnected { get; private set; } = true;

    public void Giggle() => look.ShakeRotation(10, 0.6f);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo" || sticky is not null) return;
        Giggle();
        if (other.GameObject.Name != GooKind.Sticky) return;
        Sound.Play(stickSound);
        sticky = other.GameObject;
        near = Away.Length();
    }

    protected override void Update()
    {
        if (sticky is null) return;
        float stretch = Away.Length() - near;
        look.Position = Position + new Vector3(Vector2.Normalize(Away) * Math.Clamp(stretch, 0, 1) * 0.5f, 0);
        if (IsConnected && stretch > Grip)
        {
            IsConnected = false;
            Sound.Play(detachSound);
        }
        if (stretch > Reach) SlipOff();
    }

    Vector2 Away => (sticky!.Position - Position).ToVector2();

    void SlipOff()
    {
        sticky = null;
        IsConnected = true;
        Sound.Play(grabSound);
        look.MoveTo(Position, 0.5f, Ease.OutElastic);
    }
}

/// <summary>What two of them pull at. It tumbles to the one that still holds it.</summary>
public sealed class TugOfWar : Component
{
    const float Quick = 0.14f, Roll = 60;

    public Mushroom2 first = null!, second = null!;
    public Vector2 middle, atFirst, atSecond;

    protected override void FixedUpdate()
    {
        Vector2 goal = first.IsConnected == second.IsConnected ? middle : first.IsConnected ? atFirst : atSecond;
        Vector2 step = (goal - Position.ToVector2()) * Quick;
        Position += new Vector3(step, 0);
        GameObject.Children[0].LocalAngle -= Roll * (step.X + step.Y);
    }
}

/// <summary>Reaches from the mushroom to what it holds, or hangs down.</summary>
[Requires(typeof(LineRenderer))]
sealed class Arm : Component
{
    const float Limp = 0.35f;

    public Mushroom2 mushroom = null!;
    public GameObject apple = null!, shoulder = null!;

    protected override void LateUpdate()
    {
        var line = Need<LineRenderer>();
        Vector3 hand = mushroom.IsConnected ? apple.Position : Vector3.Lerp(shoulder.Position, apple.Position, Limp);
        line.Points.Clear();
        line.Points.AddRange([shoulder.Position, hand]);
    }
}
