namespace Pao.Goos.Castle;

/// <summary>Gooey giggles inside a hollow log and can't get out. Sturdy cracks it like a nut.</summary>
sealed class Castle06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.HollowLog("log");
        level.Machine("egg-machine", TakeHatOff(), "crack", 0.8f);
    }

    static Animation TakeHatOff() => new Animation("take hat off")
        .Rotate("spoon", (0, 0), (0.5f, 24, Ease.OutSine), (0.8f, -30, Ease.InQuad), (1.1f, -22), (2.2f, 0, Ease.InOutSine))
        .Move("egg-hat", (0, 0, 0), (0.8f, 0, 0), (1.1f, 0.1f, 0.7f, Ease.OutQuad), (1.5f, 0.25f, 0.55f), (2.2f, 0, 0, Ease.InOutSine))
        .Rotate("egg-hat", (0, 0), (0.8f, 0), (1.1f, -25), (2.2f, 0))
        .Show("yolk", (0, false), (0.8f, true), (2.1f, false))
        .Rotate("egg-gear", (0, 0), (2.2f, 180, Ease.InOutSine))
        .Rotate("egg", (0, 0), (0.8f, 0), (0.9f, 8), (1, -8), (1.1f, 0));
}
