namespace Pao.Goos;

/// <summary>A fire that is afraid of some goos. All others make it laugh, and it puffs them back.</summary>
public sealed class ForestFireScript : Component
{
    const float Puff = 700;

    /// <summary>Hears that somebody came whom it fears.</summary>
    public required GameObject flame;

    public bool sturdyCanExtinguish, stickyCanExtinguish, bouncyCanExtinguish, gooeyCanExtinguish;
    public required GameObject look;
    public required Clip laugh;

    bool isOut;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (isOut || goo.Tag != "Goo") return;
        isOut = goo.Name switch
        {
            GooKind.Sturdy => sturdyCanExtinguish,
            GooKind.Sticky => stickyCanExtinguish,
            GooKind.Bouncy => bouncyCanExtinguish,
            GooKind.Gooey => gooeyCanExtinguish,
            _ => false,
        };
        if (isOut)
        {
            flame.Send(Messages.Activate);
            return;
        }
        Sound.Play(laugh);
        look.PunchScale(0.15f, 0.6f);
        goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * Puff);
    }
}

/// <summary>The nearer it comes, the more it trembles.</summary>
public sealed class ShiverScript : Component
{
    const float Beat = 0.3f, Near = 6, Most = 9;

    public required GameObject look, feared;

    protected override void Start() => CallRepeatedly(nameof(Shiver), Beat, Beat);

    void Shiver()
    {
        float nearness = 1 - Vector3.Distance(feared.Position, Position) / Near;
        if (nearness > 0 && look.IsActive) look.ShakeRotation(Most * nearness, Beat);
    }
}
