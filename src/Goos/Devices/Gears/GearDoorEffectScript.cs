namespace Pao.Goos;

/// <summary>A heavy door raises dust while it moves, and lands with a thud.</summary>
public sealed class GearDoorEffectScript : Component
{
    public required ParticleSystem dustPsys;
    public required Clip thud;

    public void MoveStarted() => dustPsys.Play();

    public void MoveEnded()
    {
        dustPsys.Stop();
        Sound.Play(thud);
    }
}

/// <summary>Where a toothed door's way ends. It tells the machine above it.</summary>
public sealed class GearDoorLimitScript : Component
{
    public const string Stopper = nameof(Stopper);

    /// <summary>Doors that stand there from the start haven't hit anything.</summary>
    const float Settling = 1;

    public required GameObject targetDoorObject;
    public required ParticleSystem psys;
    public required Clip clank;

    double beginning;

    public void SetTargetDoorObject(GameObject door) => targetDoorObject = door;

    protected override void Start() => beginning = Time.Now;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject stopper = other.GameObject;
        if (Time.Now < beginning + Settling || stopper.Name != Stopper || stopper.Parent?.Parent != targetDoorObject) return;
        GameObject.Parent.Send(Messages.DoorLimitHit, InstanceId);
        Sound.Play(clank);
        psys.Emit(8);
    }
}
