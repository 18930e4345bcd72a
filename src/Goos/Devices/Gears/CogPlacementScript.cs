namespace Pao.Goos;

/// <summary>A gear that has slipped off its axle. Back on it, its machine works again.</summary>
[Requires(typeof(StoneScript))]
public sealed class CogPlacementScript : Component, ISignals
{
    public GameObject markerShadow = null!;

    /// <summary>The machine that it belongs to, if any.</summary>
    public GameObject? cogController;

    /// <summary>All that it sets in motion besides.</summary>
    public List<GameObject> secondaryGears = [];

    IEnumerable<Signal> ISignals.Signals =>
        [new Signal(cogController, Messages.GearPlaced), .. Signal.ToAll(secondaryGears)];

    protected override void Start() => Need<StoneScript>().OnArrival.Add(this, cog => cog.Place());

    void Place()
    {
        markerShadow.IsActive = false;
        cogController.Send(Messages.GearPlaced);
        secondaryGears.Send(Messages.Activate);
    }
}
