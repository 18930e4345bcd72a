namespace Pao.Goos.DarkAutumn;

/// <summary>Eldur always sneezes at the marshmallow. Roll it into the corner, and the lane is free.</summary>
sealed class Autumn24 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Rock("loaf", "loaf");
        level.Sneezer("eldur", at: level.Stone("marshmallow"));
        foreach (string line in new[] { "lane", "sparks" })
        {
            level.Riddle.AddGate(line, letsThrough: GooKind.Gooey);
            level.Riddle.Open(line, now => now.IsDone(StoneBuilding.StoneIsThere("marshmallow")));
        }
        level.Riddle.AddGate("behind eldur");
        level.Riddle.Extras.UnionWith(["lane", "sparks", "behind eldur"]); // each matters to whoever comes from another side
        // From its corner it draws his sparks here, and a pantry opens.
        level.CampBush("bush");
        level.Riddle.Open("bush", now => now.IsDone(StoneBuilding.StoneIsThere("marshmallow")));
        level.Riddle.Extras.Add("bush");
    }
}
