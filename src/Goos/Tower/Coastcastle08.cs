namespace Pao.Goos.Tower;

/// <summary>Two belts run side by side, to and fro. Change belts at the right gap in the railing.</summary>
sealed class Coastcastle08 : Level
{
    const float Brisk = 5, Wide = 2.9f;

    public override void Build(LevelBuilder level)
    {
        level.Belt("belt-east", Brisk, Wide, level.Stage.Piece("sardine"));
        level.Belt("belt-west", Brisk, Wide, level.Stage.Piece("letter"));
        // Nobody walks up a belt.
        foreach (string upstream in new[] { "stream-1", "stream-2" })
        {
            level.Riddle.AddGate(upstream);
            level.Riddle.Extras.Add(upstream);
        }
    }
}
