namespace Pao.Goos.Autumn;

/// <summary>Five goslings waddle after bouncy wherever he goes. Lead them onto the plate; together they open their gate.</summary>
sealed class Autumn12 : Level
{
    const int Goslings = 5;
    const string Gathered = "goslings gathered";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject geese = level.Door("geese", staysOpen: true);
        level.PlainButton("plate", geese, limit: Goslings + 1);
        for (int i = 1; i <= Goslings; i++) level.Gosling($"gosling-{i}", GooKind.Bouncy);

        level.Riddle.When("plate", GooKind.Bouncy, (now, _) => now.Do(Gathered));
        level.Riddle.Open("geese", now => now.IsDone(Gathered));
        level.Riddle.Sign(Gathered, () => geese.Need<BoxCollider2D>().IsTrigger);
    }
}
