namespace Pao.Goos.Castle;

/// <summary>One gear door for two doorways. One press, and it rumbles over to the other one. Another press, all the way back.</summary>
sealed class Castle01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        CogControllerScript rack = level.GearDoor("rack", isOpenAtFirst: true);
        rack.elsewhere = level.Doorway("other-doorway");
        level.Riddle.Open("other-doorway", now => !now.IsOpen("rack"));
        foreach (string button in new[] { "button-1", "button-2" }) level.GearButton(button, rack);
        level.Machine("bellows", BlowOut(), "puff", 0.9f);
    }

    static Animation BlowOut() => new Animation("blow out")
        .Scale("bag", Axis.Y, (0, 1), (0.7f, 1.35f, Ease.OutSine), (0.95f, 0.55f, Ease.InQuad), (1.6f, 1, Ease.InOutSine))
        .Show("flame", (0, true), (1, false), (2.6f, true))
        .Scale("flame", (0, 1), (0.7f, 1.2f), (1, 0.6f), (2.6f, 0.2f), (3, 1, Ease.OutBack))
        .Rotate("flame", (0, 0), (0.9f, 0), (1, -50), (2.6f, 0), (3, 0));
}
