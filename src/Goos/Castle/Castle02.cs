namespace Pao.Goos.Castle;

/// <summary>
/// A gear has slipped off its axle. Shove it back along its groove, and everything turns: a huge machine that butters one slice of bread.
/// </summary>
sealed class Castle02 : Level
{
    static readonly Animation butter = new Animation("butter")
        .Move("knife", Axis.X, (0, 0), (0.7f, 1.2f, Ease.InOutSine), (1.4f, 0.3f, Ease.InOutSine), (2.1f, 1.2f, Ease.InOutSine),
            (2.9f, 0, Ease.InOutSine))
        .Rotate("knife", (0, 0), (0.7f, -12), (1.4f, 8), (2.1f, -12), (2.9f, 0))
        .Show("butter", (0, false), (1.1f, true));

    public override void Build(LevelBuilder level)
    {
        GameObject kitchen = level.Stage.GameObject;
        kitchen.GetOrAdd<AnimationPlayer>().Add(butter).PlaysByItself = false;
        kitchen.Add<SimpleAnimationScript>();

        CogControllerScript rack = level.GearDoor("rack", cog: "cog", level.ShowGear("gear-1"), level.ShowGear("gear-2", -70), kitchen);
        level.GearButton("button-1", rack, needs: StoneBuilding.StoneIsThere("cog"));
    }
}
