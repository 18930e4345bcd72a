namespace Pao.Goos.DarkAutumn;

/// <summary>The gate is afraid of the dark. Sticky lights the lantern beside it, and it dares to open.</summary>
sealed class Autumn19 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Hearth("hearth");
        level.Lantern("lantern", opens: level.Door("gate", staysOpen: true));
        level.Rock("loaf", "loaf");
        level.Riddle.Extras.Add("loaf");
    }
}
