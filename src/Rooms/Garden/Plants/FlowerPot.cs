namespace Pao.Rooms.Garden;

/// <summary>Grows as soon as a finger lands on it, also one that then moves on.</summary>
public sealed class FlowerPot : GrowingPot, IHearsTouches
{
    public void On_TouchStart(Gesture gesture)
    {
        if (gesture.Picked == GameObject) GrowNext();
    }

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IHearsTouches.OnTouchStart(Gesture gesture) => On_TouchStart(gesture);
}

/// <summary>Grows by a bound tap, and its plants can be tapped too: see <see cref="PlantController"/>.</summary>
public sealed class FlowerPot_canvas : GrowingPot
{
    public void OnPotTouched() => GrowNext();

    protected override void OnDisable() => isAnimating = false;
}
