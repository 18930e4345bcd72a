namespace Pao.Platformer.Castle;

/// <summary>Gooey giggles inside a hollow log and can't get out. Sturdy cracks it like a nut.</summary>
sealed class Castle06 : Level
{
    public override void Build(LevelBuilder level) => level.HollowLog("log");
}
