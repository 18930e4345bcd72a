namespace Pao.Goos;

/// <summary>The throne wakes: its pumps rest, and a while later it shudders, and then glows with all its jewels.</summary>
[Requires(typeof(AnimationPlayer)), Requires(typeof(AudioSource))]
public sealed class C21EndAnimationScript : Component
{
    public const string Activation = "CastleTeleportActivation", On = "CastleTeleportOn", Blink = "button_blink_with_teleport";

    const string Glow = "Glow";
    const float PumpsTime = 5;

    public required C21PumpRelayScript[] pumps;

    /// <summary>Those whose name begins with "Glow" blink; the others only belong to it.</summary>
    public required GameObject[] animationObject;

    public void AllLightsLit()
    {
        foreach (C21PumpRelayScript pump in pumps) pump.StopGear();
        StartRoutine(WaitForPumps());
    }

    public void PlaySound(Clip clip) => Need<AudioSource>().PlayOneShot(clip);

    /// <summary>On and on, in place of what played before.</summary>
    public void PlayLoopSound(Clip clip)
    {
        var aud = Need<AudioSource>();
        (aud.Clip, aud.Loop) = (clip, true);
        aud.Play();
    }

    IEnumerator<Wait> WaitForPumps()
    {
        yield return Wait.Seconds(PumpsTime);
        AnimateObjects();
    }

    void AnimateObjects()
    {
        var anim = Need<AnimationPlayer>();
        anim.Play(Activation);
        anim.Queue(On);
        foreach (GameObject thing in animationObject)
            if (thing.Name.StartsWith(Glow, StringComparison.Ordinal)) thing.Need<AnimationPlayer>().Play(Blink);
    }
}
