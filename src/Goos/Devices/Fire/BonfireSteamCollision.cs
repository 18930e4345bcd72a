namespace Pao.Goos;

/// <summary>A puff of steam, soon gone. It shows the hose which campfire it has met.</summary>
public sealed class BonfireSteamCollision : Component
{
    const float Seconds = 0.5f;

    public required TurnOffFire turnOffFire;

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

    public required FlameScript3 hearth;
    public required SteamMachineScript machine;

    /// <summary>What the whistle blows into the fire, and what that puts out.</summary>
    public required BonfireSteamCollision puff;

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
