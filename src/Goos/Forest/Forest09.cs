namespace Pao.Goos.Forest;

/// <summary>A stone can lie on a button as well as a goo can. Nobody has to stay behind.</summary>
sealed class Forest09 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm");
        level.Button("button-1", opens: worm);
        level.Stone("stone");
        level.Riddle.Open("worm", now => now.IsDone(StoneBuilding.StoneIsThere("stone")));
    }
}
