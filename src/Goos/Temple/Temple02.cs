namespace Pao.Goos.Temple;

/// <summary>One press puts the beam to bed, and wakes its twin, which paces before the crystal. Lie down once, and don't fidget.</summary>
sealed class Temple02 : Level
{
    public override void Build(LevelBuilder level)
    {
        TriggerScript2 button = level.Lazor("beam").TurnedBy(level, "button", bars: "way");
        LazorScript twin = level.Lazor("twin", speed: 3);
        (twin.isOnByDefault, twin.startWaypoint) = (false, 1);
        button.targets.Add(twin.GameObject);
    }
}
