namespace Pao.Rooms.Garden;

/// <summary>Grows as soon as a finger lands on it, also one that then moves on.</summary>
public sealed class FlowerPot : GrowingPot, IPointerDown
{
    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IPointerDown.OnPointerDown(Gesture gesture) => GrowNext();
}

/// <summary>Grows by a bound tap, and its plants can be tapped too: see <see cref="PlantController"/>.</summary>
public sealed class FlowerPot_canvas : GrowingPot
{
    public void OnPotTouched() => GrowNext();

    protected override void OnDisable() => isAnimating = false;
}
