namespace Pao.Goos.Castle;

/// <summary>Each press turns the dial: sun, moon, cloud, star. The door likes only the moon.</summary>
sealed class Castle10 : Level
{
    const int Moon = 2;

    public override void Build(LevelBuilder level)
    {
        level.Dial("dial", "button-1", level.Door("door", staysOpen: true), wanted: Moon);
        level.Machine("crane", DipTeaBag(), "pipe-in", 0.7f);
    }

    static Animation DipTeaBag() => new Animation("dip tea bag")
        .Move("tea-bag", Axis.Y, (0, 0), (0.7f, -0.62f, Ease.InOutSine), (1.1f, -0.4f), (1.5f, -0.62f), (2.3f, 0, Ease.InOutSine))
        .Scale("string", Axis.Y, (0, 1), (0.7f, 2, Ease.InOutSine), (1.1f, 1.65f), (1.5f, 2), (2.3f, 1, Ease.InOutSine))
        .Rotate("winch", (0, 0), (0.7f, -200, Ease.InOutSine), (1.5f, -200), (2.3f, 0, Ease.InOutSine));
}
