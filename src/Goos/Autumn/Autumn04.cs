namespace Pao.Goos.Autumn;

/// <summary>Snail slime and honey slow bouncy down. Find the dry run-up to the jump.</summary>
sealed class Autumn04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Slime("slime");
        level.Honey("honey");
        DitchScript ditch = level.Ditch("ditch", stone: "pumpkin");
        level.Stone("pumpkin");
        level.Jumptrack("jump");
        (ditch.jumptrack1, ditch.jumptrack2) = (level.Things.Find("jump 0"), level.Things.Find("jump 1")); // now he can walk
        level.Jumptrack("way-back"); // from the far bank to the crystal
    }
}
