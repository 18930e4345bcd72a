namespace Pao.Goos;

/// <summary>The throne wakes: its pumps rest, and a moment later all its jewels glow.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class C21EndAnimationScript : Component
{
    const float WaitForPumps = 2;

    public C21PumpRelayScript[] pumps = [];
    public Clip? glowSound;

    public void AllLightsLit()
    {
        foreach (C21PumpRelayScript pump in pumps) pump.StopGear();
        CallLater(nameof(AnimateObjects), WaitForPumps);
    }

    void AnimateObjects()
    {
        Sound.Play(glowSound);
        Need<AnimationPlayer>().Play();
    }
}
