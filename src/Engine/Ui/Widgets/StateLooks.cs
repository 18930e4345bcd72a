/*
 * Answers which tint or sprite belongs to a state; Selectable.ShowState asks through the Of
 * methods and applies the result to its target. The properties can be set only while a record is
 * created, so another look needs a new record.
 */
namespace Pao.Engine;

/// <summary>What a widget's target is multiplied with in each state.</summary>
public sealed record StateColors
{
    public Color Normal { get; init; } = Color.White;
    public Color Highlighted { get; init; } = Color.White;
    public Color Pressed { get; init; } = new(0xC8, 0xC8, 0xC8);
    public Color Selected { get; init; } = Color.White;
    public Color Disabled { get; init; } = new(0xC8, 0xC8, 0xC8, 0x80);

    public Color Of(SelectableState state) => state switch
    {
        SelectableState.Highlighted => Highlighted,
        SelectableState.Pressed => Pressed,
        SelectableState.Selected => Selected,
        SelectableState.Disabled => Disabled,
        _ => Normal,
    };
}

/// <summary>The sprites that replace the normal one; null keeps it.</summary>
public sealed record StateSprites
{
    public Sprite? Highlighted { get; init; }
    public Sprite? Pressed { get; init; }
    public Sprite? Selected { get; init; }
    public Sprite? Disabled { get; init; }

    /// <summary>
    /// Null, for the normal state or a sprite left unset, makes Selectable fall back to the normal
    /// sprite it remembers.
    /// </summary>
    public Sprite? Of(SelectableState state) => state switch
    {
        SelectableState.Highlighted => Highlighted,
        SelectableState.Pressed => Pressed,
        SelectableState.Selected => Selected,
        SelectableState.Disabled => Disabled,
        _ => null,
    };
}
