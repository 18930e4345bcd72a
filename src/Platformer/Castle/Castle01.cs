namespace Pao.Platformer.Castle;

/// <summary>One press, and the gear door rumbles all the way open. Another press, all the way back.</summary>
sealed class Castle01 : Level
{
    public override void Build(LevelBuilder level) => level.GearButton("button-1", level.GearDoor("rack"));
}
