namespace Pao.Goos.DarkForest;

/// <summary>Silke the moth follows your finger with a lantern. Night flowers open where she flies and show the path.</summary>
sealed class Darkforest13 : Level
{
    public override void Build(LevelBuilder level) => level.Silke("moth");
}
