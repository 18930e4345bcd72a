namespace Pao.Goos.DarkAutumn;

/// <summary>Stove rings glow in turn: one, two, three. Hop onto the one that has just cooled.</summary>
sealed class Autumn28 : Level
{
    public override void Build(LevelBuilder level) => level.Stove(beat: 1.9f, "ring-1", "ring-2", "ring-3");
}
