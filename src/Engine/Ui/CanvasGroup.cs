namespace Pao.Engine;

/// <summary>Fades and locks all below it at once.</summary>
public sealed class CanvasGroup : Component, IColored
{
    Nearest<CanvasGroup> outer;

    public float Alpha { get; set; } = 1;

    /// <summary>So that a group fades like anything else: <c>group.FadeTo(0)</c>.</summary>
    Color IColored.Color
    {
        get => Color.White * Alpha;
        set => Alpha = value.A / 255f;
    }

    /// <summary>Off: the widgets below it answer no finger and look disabled.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: fingers pass through to what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;

    /// <summary>Groups above it don't count for it.</summary>
    public bool IgnoresOuterGroups { get; set; }

    internal float FullAlpha => Enabled ? Alpha * (Outer?.FullAlpha ?? 1) : Outer?.FullAlpha ?? 1;

    internal bool AllowsInteraction => (Interactable || !Enabled) && Outer is null or { AllowsInteraction: true };

    internal bool AllowsTouches => (BlocksTouches || !Enabled) && Outer is null or { AllowsTouches: true };

    CanvasGroup? Outer => IgnoresOuterGroups ? null : outer.From(GameObject.Parent);
}
