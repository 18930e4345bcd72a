namespace Pao.Goos.Tower;

/// <summary>A clingy anemone drags its stone after sticky. Take it for a walk, away from the door.</summary>
sealed class Coastcastle07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Anemone("anemone-1", doorway: "doorway").settleDistance = 5; // the room is small
        level.Anemone("anemone-2");
        foreach (string anemone in (string[])["anemone-1", "anemone-2"])
            level.Things.Find(anemone)!.Children[0].LocalScale *= 1.25f; // it fills the doorway
    }
}
