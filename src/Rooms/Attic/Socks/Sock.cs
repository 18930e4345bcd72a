namespace Pao.Rooms.Attic;

/// <summary>A sock on the line. The machine that eats it makes somebody happy.</summary>
[Requires(typeof(PolygonCollider2D))]
public sealed class Sock : Hung<SockHome>
{
    const float MachineDelay = 0.3f;

    public required SockController sockController;

    /// <summary>Loops while a finger holds it.</summary>
    public required AudioSource dragLoopFX;

    public required Clip grabSound, clickSound;
    public float sockRespawnTime = 10;

    protected override Collider2D Mouth => sockController.sockMachineHit;

    protected override float RespawnTime => sockRespawnTime;

    public void StartMachine() => sockController.sockMachineHolder.StartMachine();

    protected override bool FindPlace() => sockController.RandomizeNewHome(this);

    protected override void OnGrabbed()
    {
        this.StopTweens();
        LocalScale = OrigScale;
        Need<AudioSource>().PlayOneShot(grabSound);
        dragLoopFX.Play();
    }

    protected override void OnReleased() => dragLoopFX.Stop();

    protected override void OnDropped(bool isSucked)
    {
        if (isSucked)
        {
            Disappear();
            CallLater(nameof(StartMachine), MachineDelay);
            sockController.characterSompa.Trigger("Happy");
        }
        else if (IsHome)
        {
            SnapToHome();
            Need<AudioSource>().PlayOneShot(clickSound);
        }
    }

    protected override void Disappear()
    {
        base.Disappear();
        this.RotateBy(480, WayIntoMachine);
    }
}
