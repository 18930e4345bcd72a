namespace Pao.Racing;

public sealed class VehicleSelectButtonBehaviour : SelectButtonBehaviour
{
    public required VehiclesController myGarage;

    protected override void Select() => myGarage.SelectVehicle(index);
}
