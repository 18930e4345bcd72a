namespace Pao.Goos.DarkAutumn;

/// <summary>Stove rings glow in turn: one, two, three. Hop onto the one that has just cooled. Two knobs open the oven's gate.</summary>
sealed class Autumn28 : Level
{
    const int Knobs = 2;

    public override void Build(LevelBuilder level)
    {
        level.Stove(beat: 1.9f, "ring-1", "ring-2", "ring-3");
        GameObject gate = level.Door("gate", staysOpen: true, limit: Knobs);
        for (int i = 1; i <= Knobs; i++) level.PlainButton($"button-{i}", gate);
        level.Riddle.Open("gate", now => now.IsPressed("button-1") && now.IsPressed("button-2"));
    }
}
