namespace Pao.Platformer.Castle;

/// <summary>Each press turns the dial: sun, cloud, moon, star. The door likes only the moon.</summary>
sealed class Castle10 : Level
{
    const int Moon = 3;

    public override void Build(LevelBuilder level) => level.Dial("dial", "button-1", level.Door("door", staysOpen: true), wanted: Moon);
}
