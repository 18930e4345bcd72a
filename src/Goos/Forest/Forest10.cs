namespace Pao.Goos.Forest;

/// <summary>A mushroom as fat as a sofa blocks the way. Sticky tugs until it pops off.</summary>
sealed class Forest10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Mushroom("mushroom");
        level.Mushroom("mushroom-2");
        level.Riddle.Extras.Add("mushroom-2"); // the crystal's
    }
}
