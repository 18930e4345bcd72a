/*
 * Lends its Play method to the kit while enabled and takes it back when disabled. Each call of
 * Play makes one move with the child's finger: a tap, a hold or a slide, or just a pause while the
 * race refuses commands.
 */
namespace Pao.Racing;

/// <summary>Plays a race as a child does: holds the gas, lets go in between, taps the vehicle and whatever looks nice.</summary>
public sealed class ChildAtThePedals : Component
{
    static readonly Vector2 gas = new(1400, 120), brake = new(300, 120);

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
        // A child who isn't clumsy draws from 8 numbers: two are taps, the other six fall to
        // default and hold the gas. A clumsy one draws from 12, which adds three slides and the
        // brake, so gas drops to six in twelve.
        switch (Chance.Next(child.IsClumsy ? 12 : 8))
        {
            case 0:
                child.Finger.Tap(race.currentPlayerVehicle);
                break;
            case 1:
                child.Finger.Tap(Anywhere());
                break;
            case 8:
                Slide(child, ScriptedFinger.PlaceOf(race.currentPlayerVehicle));
                break;
            case 9:
                Slide(child, Anywhere());
                break;
            case 10:
                Slide(child, gas);
                break;
            case 11:
                Hold(child, brake, 3);
                break;
            default:
                Hold(child, gas, 6);
                break;
        }
    }

    static void Hold(PlayingChild child, Vector2 pedal, float longest)
    {
        // The press lands up to 300 beside the pedal's point and 80 above or below it: for the
        // gas, x from 1100 to 1700 and y from 40 to 200.
        child.Finger.Press(pedal + new Vector2(Chance.Float(-300, 300), Chance.Float(-80, 80)));
        child.Wait(Chance.Float(1, longest));
        child.Finger.Release();
    }

    /// <summary>Pulls at it, or loses it without noticing.</summary>
    static void Slide(PlayingChild child, Vector2 from)
    {
        child.Finger.Press(from);
        child.Finger.MoveTo(Anywhere(), Chance.Float(0.2f, 1));
        child.Wait(Chance.Float(0, 2));
        child.Finger.Release();
    }

    /// <summary>Right of the way home.</summary>
    static Vector2 Anywhere() => new(Chance.Float(300, Screen.Width), Chance.Float(0, Screen.Height));
}
