namespace Pao.Racing;

/// <summary>Tries on some of what is there, as a child does, and drives on. A clumsy one drags things anywhere.</summary>
public sealed class ChildInTheGarage : Component
{
    public required GameKit kit;
    public required GameObject pedal;

    protected override void OnEnable() => kit.ownPlayer = Play;

    protected override void OnDisable() => kit.ownPlayer = null;

    void Play(PlayingChild child)
    {
        // It may have chosen the way on before, and the screen is closing.
        for (int things = Chance.Next(child.IsClumsy ? 9 : 3); things > 0 && this != null; things--)
        {
            Component thing = Chance.Pick<Component>(
                [.. GameObject.GetAllInChildren<SelectButtonBehaviour>(), .. GameObject.GetAllInChildren<DecorationRemoveButtonBehaviour>()]);
            if (ScriptedFinger.FindPlace(thing.GameObject, out _) is { } place) Touch(child, place);
        }
        if (this != null && ScriptedFinger.FindPlace(pedal, out _) is { } way) child.Finger.Tap(way);
    }

    static void Touch(PlayingChild child, Vector2 thing)
    {
        if (Chance.Next(2) == 0) child.Finger.Tap(thing);
        else child.Finger.Drag(thing, child.IsClumsy ? Anywhere() : OnVehicle(), Chance.Float(0.2f, 0.6f));
        child.Wait(Chance.Float(0, 0.5f));
    }

    static Vector2 OnVehicle() => new(Chance.Float(800, 1100), Chance.Float(450, 750));

    static Vector2 Anywhere() => new(Chance.Float(0, Screen.Width), Chance.Float(0, Screen.Height));
}
