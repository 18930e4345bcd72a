namespace Pao.Goos.Forest;

/// <summary>A moss owl lacks two eyes, beak and belly. Anybody may be an eye, and so they come in any colours. She hoots.</summary>
sealed class ForestPuzzle : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject owl = level.Stage.Piece("owl-awake");
        owl.Add(new AudioSource { Clip = level.Sound("owl"), PlayOnAwake = true });
        level.Picture(owl, hollows: [("eye 1", null), ("eye 2", null), ("beak", GooKind.Sticky), ("belly", GooKind.Sturdy)]);
    }
}
