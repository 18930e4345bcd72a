namespace Pao.Goos;

/// <summary>Wakes somebody large when the first goo comes by.</summary>
public sealed class StartTheForestBoss : Component, ISignals
{
    public required GameObject boss;

    /// <summary>They appear with it.</summary>
    public required GameObject goos, evilFlower;

    IEnumerable<Signal> ISignals.Signals => [new Signal(boss, Messages.BossStart)];

    public void ActivateTheBoss()
    {
        boss.Send(Messages.BossStart);
        foreach (GameObject? hidden in (ReadOnlySpan<GameObject?>)[goos, evilFlower])
            if (hidden != null) hidden.IsActive = true;
        GameObject.Destroy();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") ActivateTheBoss();
    }
}
