namespace Pao.Racing;

public sealed class VehicleSelectButtonBehaviour : SelectButtonBehaviour
{
    public VehiclesController myGarage = null!;

    protected override void Select() => myGarage.SelectVehicle(index);
}
