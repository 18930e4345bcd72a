namespace Pao.Goos.Autumn;

/// <summary>Snail slime and honey slow bouncy down. Find the dry run-up to the jump.</summary>
sealed class Autumn10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Slime("slime");
        level.Honey("honey");
        level.Ditch("ditch");
        level.Jumptrack("jump");
        level.Jumptrack("way-back"); // from the far bank to the crystal
    }
}
