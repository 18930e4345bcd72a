using Mox.Kaprio;

namespace Pao.Rooms.Attic;

/// <summary>Sucks socks in, and shakes the drawer for its soap with joy. Its animation says when.</summary>
public sealed class SockMachineController : Component
{
    public const string Sucking = "SockMachine_Suck", Suck = "Suck";

    const float SuckTime = 4.5f, WiggleTime = 0.05f, WiggleAngle = 3;
    const int Wiggles = 4;

    public required Animator anim;
    public required AudioSource suckSound, idleSound, screamSound, drawerAudio;
    public required SimpleAudio sockScreams;
    public required GameObject drawer;

    bool isAnimating;
    int drawerWiggleCount;

    public void StartMachine()
    {
        if (isAnimating) anim.Play(Sucking, from: 0);
        else anim.Trigger(Suck);
        isAnimating = true;
        CallLater(nameof(ResetMachine), SuckTime);
    }

    public void ResetMachine() => isAnimating = false;

    public void PlaySuckingSound()
    {
        suckSound.Play();
        screamSound.Play(sockScreams);
    }

    public void PlayIdleSound() => idleSound.Play();

    public void ShakeDrawer()
    {
        drawerWiggleCount = 0;
        wiggleDrawerLeft();
        drawerAudio.Play();
    }

    public void wiggleDrawerLeft()
    {
        if (drawerWiggleCount++ >= Wiggles) ResetDrawerRot();
        else drawer.RotateTo(WiggleAngle, WiggleTime).Named("wiggleLeft").Then(this, nameof(wiggleDrawerRight));
    }

    public void wiggleDrawerRight() => drawer.RotateTo(-WiggleAngle, WiggleTime).Named("wiggleRight").Then(this, nameof(wiggleDrawerLeft));

    public void ResetDrawerRot() => (drawer.LocalAngle, drawerWiggleCount) = (0, 0);

    /// <summary>Its animation ends when the room is left.</summary>
    protected override void OnDisable()
    {
        CancelCalls();
        ResetMachine();
        drawer.StopTweens();
        ResetDrawerRot();
    }
}
