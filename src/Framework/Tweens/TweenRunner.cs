namespace Mox.Kaprio.TweenIT;

/// <summary>Stands for the tweens among the app-wide systems. Each tween runs by itself.</summary>
public sealed class TweenRunner : AppWideKompo<TweenRunner>
{
    public override bool DebugThisClass => false;

    public override string Namespace => "App";
}
