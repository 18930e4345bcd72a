namespace Pao.Goos;

/// <summary>
/// Roots that jam a revolving door. They shrink back from fire, and let it go if it is pulling just then. Otherwise they soon grow again.
/// </summary>
public sealed class FlameRootsRevolvingDoor : Component
{
    const float Withering = 0.8f, waitTime = 3;

    public FreeTurningRevolverRoots revolvingDoor = null!;
    public TriggerScript2 button = null!;
    public GameObject look = null!;
    public Clip? crackle;

    public bool purged { get; private set; }

    public IEnumerator<Wait> EnteredFire()
    {
        if (purged) yield break;
        purged = true;
        Sound.Play(crackle);
        look.ShakeRotation(8, Withering);
        look.FadeTo(0, Withering);
        if (button.IsActivated) revolvingDoor.SetFree();
        yield return Wait.Seconds(Withering + waitTime);
        if (revolvingDoor.IsFree) yield break;
        Sound.Play(crackle);
        look.FadeTo(1, Withering);
        yield return Wait.Seconds(Withering);
        purged = revolvingDoor.IsFree;
    }
}
