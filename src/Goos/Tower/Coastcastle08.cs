namespace Pao.Goos.Tower;

/// <summary>Two belts run side by side, to and fro. Where one ends lies the button for a hatch beside the other.</summary>
sealed class Coastcastle08 : Level
{
    const float Brisk = 5, Wide = 2.9f;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Belt("belt-east", Brisk, Wide, level.Stage.Piece("sardine"));
        level.Belt("belt-west", Brisk, Wide, level.Stage.Piece("letter"));
        level.LastingButton("button", level.Door("door", staysOpen: true));
        level.Riddle.AddGate("stream"); // nobody walks up a belt
        level.Riddle.Extras.Add("stream");
    }
}
