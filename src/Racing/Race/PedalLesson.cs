namespace Pao.Racing;

/// <summary>
/// Who drives for the first time must not wait for help: each race shows the pedal as soon as a game shows its first move.
/// </summary>
public sealed class PedalLesson : Component
{
    public required GameKit kit;

    protected override void OnEnable() => kit.hand.Shows(RacingScene.Next);
}
