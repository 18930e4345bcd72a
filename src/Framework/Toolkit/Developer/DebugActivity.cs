namespace Mox.Kaprio;

/// <summary>Logs when its object is switched on and off.</summary>
public sealed class DebugActivity : DebuggableKompo
{
    public override bool DebugThisClass => true;

    protected override void OnEnable() => Log(Name + " was enabled");

    protected override void OnDisable() => Log(Name + " was disabled");
}
