namespace Pao.Racing;

/// <summary>Plays a race as a child does: holds the gas, lets go in between, taps the vehicle and whatever looks nice.</summary>
public sealed class ChildAtThePedals : Component
{
    static readonly Vector2 gas = new(1400, 120);

    public required GameKit kit;
    public required GameController race;

    protected override void OnEnable() => kit.ownPlayer = Play;

    protected override void OnDisable() => kit.ownPlayer = null;

    void Play(PlayingChild child)
    {
        if (race.isControlsDisabled)
        {
            child.Wait(0.5f);
            return;
        }
        switch (Chance.Next(8))
        {
            case 0:
                child.Finger.Tap(race.currentPlayerVehicle);
                break;
            case 1:
                child.Finger.Tap(new Vector2(Chance.Float(300, Screen.Width), Chance.Float(0, Screen.Height)));
                break;
            default:
                child.Finger.Press(gas + new Vector2(Chance.Float(-300, 300), Chance.Float(-80, 80)));
                child.Wait(Chance.Float(1, 6));
                child.Finger.Release();
                break;
        }
    }
}
