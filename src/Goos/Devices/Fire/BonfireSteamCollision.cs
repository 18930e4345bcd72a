namespace Pao.Goos;

/// <summary>A puff of steam, soon gone. It shows the hose which campfire it has met.</summary>
public sealed class BonfireSteamCollision : Component
{
    const float Seconds = 0.5f;

    public TurnOffFire turnOffFire = null!;

    protected override void OnEnable() => CallLater(nameof(Vanish), Seconds);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == GreatFireBuilding.Name) turnOffFire.bonfireScript = other.GameObject.Need<FlameBonfireScript>();
    }

    void Vanish() => GameObject.IsActive = false;
}

/// <summary>Boils as long as its hearth burns. Then one push of the bellows is one long whistle.</summary>
public sealed class BoilingScript : Component
{
    const float Whistle = 2.4f, Reach = 0.4f;

    public FlameScript3 hearth = null!;
    public SteamMachineScript machine = null!;

    /// <summary>What the whistle blows into the fire, and what that puts out.</summary>
    public BonfireSteamCollision puff = null!;

    bool isPushed, hasWhistled;

    public void Activate()
    {
        isPushed = true;
        if (!hearth.isLit) machine.Tickle();
    }

    public void Deactivate() => isPushed = hasWhistled = false;

    protected override void Update()
    {
        if (!isPushed || hasWhistled || !hearth.isLit) return;
        hasWhistled = true;
        machine.Deactivate();
        machine.CallLater(nameof(SteamMachineScript.Activate), Whistle);
        puff.GameObject.IsActive = true;
        puff.turnOffFire.CallLater(nameof(TurnOffFire.TurnOffBonfire), Reach);
    }
}
