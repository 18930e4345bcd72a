namespace Pao.Goos;

/// <summary>Steams across the way, until it is switched on: then it rests.</summary>
public sealed class SteamMachineScript : Component
{
    public bool isCalm;
    public required LeakScript[] leakScripts;

    /// <summary>Its two faces.</summary>
    public GameObject? calm, steaming;

    public required Clip ventOpenSound, ventCloseSound;

    int triggerCount;

    public void Activate() => Count(1);

    public void Deactivate() => Count(-1);

    public void Tickle()
    {
        Sound.Play(leakScripts[0].puff);
        GameObject.Children[0].PunchScale(0.18f, 0.6f);
    }

    protected override void Start()
    {
        triggerCount = isCalm ? 1 : 0;
        Show();
    }

    /// <summary>Of several buttons one is enough.</summary>
    void Count(int change)
    {
        triggerCount += change;
        if (isCalm == triggerCount > 0) return;
        isCalm = !isCalm;
        Sound.Play(isCalm ? ventCloseSound : ventOpenSound);
        Show();
    }

    void Show()
    {
        foreach (LeakScript leak in leakScripts)
            if (isCalm) leak.StopLoop();
            else leak.Play();
        if (calm is not null) calm.IsActive = isCalm;
        if (steaming is not null) steaming.IsActive = !isCalm;
    }
}

/// <summary>A jet of steam. Nobody gets through; whoever tries is puffed back.</summary>
public sealed class LeakScript : Component
{
    public required ParticleSystem psys;
    public required Collider2D solid;

    /// <summary>Only there while it steams.</summary>
    public required GameObject jet;

    public required Clip puff;

    public void Play() => Steam(true);

    public void StopLoop() => Steam(false);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (solid.IsTrigger || other.GameObject.Tag != "Goo") return;
        Vector3 across = Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix);
        other.GameObject.Send(Messages.Nudge, across * MathF.Sign(Vector3.Dot(other.GameObject.Position - Position, across)));
        other.GameObject.Send(Messages.PlaySound, "Surprise");
        psys.Emit(8);
        Sound.Play(puff);
    }

    void Steam(bool isOn)
    {
        (solid.IsTrigger, jet.IsActive) = (!isOn, isOn);
        if (isOn) psys.Play();
        else psys.Stop();
    }
}
