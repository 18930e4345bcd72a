namespace Pao.Rooms.Garden;

/// <summary>Grows as soon as a finger lands on it, also one that then moves on.</summary>
public sealed class FlowerPot : GrowingPot
{
    public void On_TouchStart(Gesture gesture)
    {
        if (gesture.Picked == GameObject) GrowNext();
    }

    protected override void Awake() => TouchArea.Ensure(GameObject);

    protected override void OnEnable() => Gestures.TouchStart += On_TouchStart;

    protected override void OnDisable() => Gestures.TouchStart -= On_TouchStart;
}

/// <summary>Grows by a bound tap, and its plants can be tapped too: see <see cref="PlantController"/>.</summary>
public sealed class FlowerPot_canvas : GrowingPot
{
    public void OnPotTouched() => GrowNext();

    protected override void OnDisable() => isAnimating = false;
}
