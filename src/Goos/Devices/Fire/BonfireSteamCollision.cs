namespace Pao.Goos;

/// <summary>Steam that puts out a great fire for good.</summary>
public sealed class BonfireSteamCollision : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == GreatFireBuilding.Name) other.GameObject.Need<FlameScript3>().TurnLightFullyOff();
    }
}

/// <summary>Boils as long as its hearth burns. Then one push of the bellows is one long whistle.</summary>
public sealed class BoilingScript : Component
{
    const float Whistle = 2.4f;

    public FlameScript3 hearth = null!;
    public SteamMachineScript machine = null!;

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
    }
}
