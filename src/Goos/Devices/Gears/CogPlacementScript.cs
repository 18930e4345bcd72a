namespace Pao.Goos;

/// <summary>A gear that has slipped off its axle. Back on it, its machine works again.</summary>
[Requires(typeof(StoneScript)), Requires(typeof(SliderJoint2D))]
public sealed class CogPlacementScript : Component, ISignals
{
    const float Hop = 5, HopTime = 0.5f, Home = 5, Strength = 200;

    public required GameObject markerShadow;

    /// <summary>Keeps goos off the axle until the gear comes.</summary>
    public required GameObject shield;

    /// <summary>The machine that it belongs to, if any.</summary>
    public GameObject? cogController;

    /// <summary>All that it sets in motion besides.</summary>
    public required List<GameObject> secondaryGears;

    public required ParticleSystem particleObject;
    public required Clip placementSound;

    IEnumerable<Signal> ISignals.Signals =>
        [new Signal(cogController, Messages.GearPlaced), .. Signal.ToAll(secondaryGears)];

    public bool HasBeenPlaced { get; private set; }

    /// <summary>It sits fast.</summary>
    public void Lock()
    {
        Need<SliderJoint2D>().UsesMotor = false;
        Need<Rigidbody2D>().Kind = BodyKind.Static;
    }

    /// <summary>It is free to slide along its groove again.</summary>
    public void Unlock()
    {
        Need<StoneScript>().Loosen();
        Need<AudioLoopFadeScript>().Enable();
        Need<Rigidbody2D>().Kind = BodyKind.Dynamic;
    }

    /// <summary>A poke makes it hop off its axle, and it rolls back by itself.</summary>
    public void Jump()
    {
        if (!HasBeenPlaced || Need<Rigidbody2D>().Kind != BodyKind.Static) return;
        Unlock();
        Roll(Hop);
        CallLater(nameof(RollHome), HopTime);
    }

    void RollHome() => Roll(-Home);

    protected override void Start() => Need<StoneScript>().OnArrival.Add(this, cog => cog.Place());

    void Place()
    {
        Lock();
        Sound.Play(placementSound);
        if (HasBeenPlaced) return;
        HasBeenPlaced = true;
        particleObject.Emit(40);
        markerShadow.IsActive = shield.IsActive = false;
        cogController.Send(Messages.GearPlaced);
        secondaryGears.Send(Messages.Activate);
    }

    void Roll(float speed) => (Need<SliderJoint2D>().Motor, Need<SliderJoint2D>().UsesMotor) = (new JointMotor2D(speed, Strength), true);
}
