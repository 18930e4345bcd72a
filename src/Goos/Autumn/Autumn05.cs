namespace Pao.Goos.Autumn;

/// <summary>Sticky pulls a long branch aside and clings there, while gooey ducks under it.</summary>
sealed class Autumn05 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Branch("branch", knot: "knot");
        // Nobody bathes before both are here.
        level.Button("cloth", opens: level.Door("geese", staysOpen: true), limit: 2);
    }
}
