namespace Pao.Goos;

/// <summary>Wakes somebody large when the first goo comes by.</summary>
public sealed class StartTheForestBoss : Component, ISignals
{
    public GameObject boss = null!;

    IEnumerable<Signal> ISignals.Signals => [new Signal(boss, Messages.BossStart)];

    public void ActivateTheBoss()
    {
        boss.Send(Messages.BossStart);
        GameObject.Destroy();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") ActivateTheBoss();
    }
}
