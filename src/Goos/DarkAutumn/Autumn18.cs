namespace Pao.Goos.DarkAutumn;

/// <summary>Eldur sneezes sparks down the lane. Gooey goes first, as the umbrella.</summary>
sealed class Autumn18 : Level
{
    const string Umbrella = "umbrella";

    public override void Build(LevelBuilder level)
    {
        GameObject end = level.Scene.Add("end of the lane");
        end.Position = new Vector3(level.Plan.Spot("aim"), 0);
        level.Sneezer("eldur", at: end);
        level.Riddle.AddSpot(Umbrella);
        level.Riddle.AddGate("lane", letsThrough: GooKind.Gooey);
        level.Riddle.Open("lane", now => now.Has(Umbrella, GooKind.Gooey));
    }
}
