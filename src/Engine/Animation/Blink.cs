namespace Pao.Engine;

/// <summary>Shuts a figure's eyes for a moment now and then. While other eyes are shown than the open ones, it leaves them alone.</summary>
public sealed class Blink : Component
{
    const float Shut = 0.12f, ShortestRest = 3, LongestRest = 6;

    GameObject? open, shut;
    float rest;
    bool isShut;

    /// <summary>The pieces' names, anywhere below the object.</summary>
    public string OpenEyes { get; set; } = "eyes-open";

    public string ShutEyes { get; set; } = "eyes-shut";

    protected override void Start()
    {
        open = GameObject.FindAnywhere(OpenEyes);
        shut = GameObject.FindAnywhere(ShutEyes);
        if (open is null || shut is null) Log.Error($"{this} needs the pieces '{OpenEyes}' and '{ShutEyes}'.", this);
        rest = NextRest();
    }

    protected override void Update()
    {
        if (open == null || shut == null) return;
        rest -= Time.Delta;
        if (rest > 0) return;
        bool isUsual = isShut ? shut.IsActive : open.IsActive && !shut.IsActive;
        isShut = !isShut && isUsual;
        if (isUsual) (open.IsActive, shut.IsActive) = (!isShut, isShut);
        rest = isShut ? Shut : NextRest();
    }

    static float NextRest() => Chance.Float(ShortestRest, LongestRest);
}
