namespace Pao.Goos.Castle;

/// <summary>Gooey crawls into a pipe and pops out behind the wall, beside the button.</summary>
sealed class Castle03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Pipe("pipe");
        level.Pantry("pantry", level.Button("button-1", opens: level.Door("door", staysOpen: true)));
        level.Machine("polisher", Polish(), "broom", 0.3f);
    }

    static Animation Polish() => new Animation("polish")
        .Rotate("brush-arm", (0, 0), (0.4f, -9, Ease.InOutSine), (0.7f, 7), (1, -9), (1.3f, 7), (1.8f, 0, Ease.InOutSine))
        .Rotate("boot", (0, 0), (0.4f, 3), (0.7f, -3), (1, 3), (1.3f, -3), (1.8f, 0))
        .Rotate("wheel", (0, 0), (1.8f, 360, Ease.InOutSine))
        .Show("shine", (0, false), (1.4f, true), (3, false));
}
