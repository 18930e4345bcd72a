namespace Pao.Goos.Temple;

/// <summary>The left half of a mosaic shows, as in a mirror, where the goos belong on the right.</summary>
sealed class TemplePuzzle : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject cat = level.Stage.Piece("cat-awake");
        cat.Add(new AudioSource { Clip = level.Sound("purr"), PlayOnAwake = true });
        level.Picture(cat);
    }
}
