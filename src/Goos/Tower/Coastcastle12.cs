namespace Pao.Goos.Tower;

/// <summary>A curtain of buoys swings back into place. Sturdy leans against it while his friend slips by.</summary>
sealed class Coastcastle12 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.BuoyCurtain("buoys");
        level.Button("rose", opens: level.Door("door", staysOpen: true), limit: 2); // nobody bathes before both are here
    }
}
