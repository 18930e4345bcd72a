namespace Pao.Goos;

/// <summary>A campfire. Put out it smoulders, and wakes as soon as nobody sits on it any more.</summary>
public sealed class FlameBonfireScript : FlameScript3
{
    /// <summary>So long it stays out after the last goo has left.</summary>
    public float drowsiness;

    readonly HashSet<Collider2D> gooList = [];
    bool shouldBeLit;

    public override void LightOff()
    {
        shouldBeLit = false;
        base.LightOff();
    }

    /// <summary>It stays out until fire reaches it again.</summary>
    public void TurnLightFullyOff()
    {
        shouldBeLit = false;
        if (isLit) GoOut();
    }

    protected override void LightOn()
    {
        shouldBeLit = true;
        base.LightOn();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        base.OnTriggerEnter2D(other);
        if (other.GameObject.Tag != "Goo") return;
        gooList.Add(other);
        canBeLit = false;
        CancelCalls(nameof(WakeUp));
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!gooList.Remove(other) || gooList.Count > 0) return;
        canBeLit = true;
        CallLater(nameof(WakeUp), drowsiness);
    }

    void WakeUp()
    {
        if (shouldBeLit) LightOn();
    }
}
