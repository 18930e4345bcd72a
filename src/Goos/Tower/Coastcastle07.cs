namespace Pao.Goos.Tower;

/// <summary>A clingy anemone drags its stone after sticky. Take it for a walk, away from the door.</summary>
sealed class Coastcastle07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Anemone("anemone-1", doorway: "doorway").settleDistance = 5; // the room is small
        level.Anemone("anemone-2");
    }
}
