namespace Pao.Racing;

/// <summary>
/// Lets a finger take a decoration off the garage's vehicle, or to another place on it. On the road, whoever drags it drives the vehicle.
/// </summary>
public sealed class DecorationRemoveButtonBehaviour : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Among all decorations.</summary>
    public required int decorationIndex;

    VehiclesController? myGarage;

    public bool IsHeld { get; private set; }

    protected override void Awake()
    {
        myGarage = GameObject.GetInParents<VehiclesController>();
        Enabled = myGarage is not null;
        if (Enabled) TouchArea.Ensure(GameObject);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        Log.Info("DECORATION: Lift!");
        IsHeld = true;
        Need<DecorationObjectBehaviour>().Detach();
        myGarage!.LiftDecoration(decorationIndex);
    }

    void IDrag.OnDrag(Gesture gesture) => Position = gesture.InWorld();

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        IsHeld = false;
        myGarage!.DropDecoration(decorationIndex, Position);
    }
}
