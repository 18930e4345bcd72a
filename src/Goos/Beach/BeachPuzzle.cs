namespace Pao.Goos.Beach;

/// <summary>A sand whale has four pools, and everybody sits in the wrong colour. Below one walks over, above the mussels help.</summary>
sealed class BeachPuzzle : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("mussel-a", "mussel-b");
        GameObject spout = level.Stage.Piece("spout");
        spout.Add(new AudioSource { Clip = level.Sound("puff"), PlayOnAwake = true });
        spout.Add<SqueezeEffect>();
        level.Picture(spout);
        level.Kit.buttonsAtSide = 1; // the whale smiles on the left
        // The water rises over pools and mussels, and the spout over the water.
        level.Things.Find(LevelBuilder.Bath)!.SiblingIndex = level.Things.Children.Count - 1;
        spout.SetParent(level.Things);
    }
}
