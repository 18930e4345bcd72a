namespace Pao.Goos;

/// <summary>
/// Roots that jam a revolving door. They shrink back from fire, and let it go if it is pulling just then. Otherwise they soon grow again.
/// </summary>
public sealed class FlameRootsRevolvingDoor : Component
{
    const float Withering = 0.8f;

    public required FreeTurningRevolverRoots revolvingDoor;
    public List<RootDoorButton> buttons = [];
    public required GameObject look;
    public required Clip crackle;

    public bool purged { get; private set; }

    /// <summary>Somebody lies on one of its buttons.</summary>
    public bool IsPulled => buttons.Exists(button => button.IsActive);

    public IEnumerator<Wait> EnteredFire()
    {
        if (purged) yield break;
        purged = true;
        Sound.Play(crackle);
        look.ShakeRotation(8, Withering);
        look.FadeTo(0, Withering);
        if (IsPulled) revolvingDoor.StopCoroutine();
        foreach (RootDoorButton button in buttons)
            if (button.IsActive) button.ActiveItems();
        yield return Wait.Seconds(Withering);
        if (!returnRoots) yield break;
        yield return Wait.Seconds(waitTime);
        if (!revolvingDoor.IsMachineOn) ReturnRootsforDoor(); // else a while after its button is let go
    }

    public void ReturnRootsforDoor()
    {
        if (!purged) return;
        purged = false;
        Sound.Play(crackle);
        look.FadeTo(1, Withering);
    }

    // No scene sets these.
    public bool returnRoots = true;
    public float waitTime = 3;
}
