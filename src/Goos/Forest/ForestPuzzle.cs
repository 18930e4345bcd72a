namespace Pao.Goos.Forest;

/// <summary>A moss owl lacks two eyes, beak and belly. Each goo fits one hollow. She hoots.</summary>
sealed class ForestPuzzle : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject owl = level.Stage.Piece("owl-awake");
        owl.Add<AudioSource>(hoot => (hoot.Clip, hoot.PlayOnAwake) = (level.Sound("owl"), true));
        level.Picture(owl);
    }
}
