/*
 * Edits a line of text while this widget is the selected one. Each Update compares the selection
 * with IsTyping, which still holds the last frame's answer, to notice when typing ends. Enter and
 * touches elsewhere only deselect; OnDone follows from that comparison.
 */
using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>A line that can be typed into once it was tapped.</summary>
public sealed class TextField : Selectable, IHearsTouches
{
    const double BlinkSeconds = 0.5;

    [Copied] string text = "";

    /// <summary>Shows what was typed.</summary>
    public Label? Label { get; set; }

    /// <summary>Seen while nothing was typed.</summary>
    public GameObject? Hint { get; set; }

    /// <summary>Takes digits only.</summary>
    public bool IsNumeric { get; set; }

    /// <summary>0 is no limit.</summary>
    public int CharacterLimit { get; set; }

    public SceneEvent<string> OnChanged { get; } = new();

    /// <summary>Enter was pressed, or something else was touched.</summary>
    public SceneEvent<string> OnDone { get; } = new();

    public string Text
    {
        get => text;
        set
        {
            // Cut before comparing, so typing at the limit changes nothing and raises no event.
            if (CharacterLimit > 0 && value.Length > CharacterLimit) value = value[..CharacterLimit];
            if (text == value) return;
            text = value;
            if (!GameObject.IsAsleep) OnChanged.Invoke(value);
        }
    }

    public bool IsTyping { get; private set; }

    protected override void Update()
    {
        bool isSelected = ReferenceEquals(Selected, this) && IsInteractable;
        if (isSelected) Type(Input.Typed);
        if (IsTyping && !isSelected) OnDone.Invoke(text);
        IsTyping = isSelected;
        // Comes after the OnDone check, so Enter is reported in the next Update.
        if (isSelected && Input.IsPressed(Keys.Enter)) Deselect();
        Show();
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        // A touch that picked nothing gives null here, which also counts as outside.
        if (ReferenceEquals(Selected, this) && gesture.Picked?.IsWithin(GameObject) != true) Deselect();
    }

    void Type(string typed)
    {
        if (typed.Length == 0) return;
        // Gathers the whole batch first, so OnChanged comes at most once; "a" and then a backspace
        // raise nothing.
        string changed = text;
        foreach (char letter in typed)
            if (letter == '\b') changed = changed.Length > 0 ? changed[..^1] : changed;
            else if (IsNumeric ? char.IsAsciiDigit(letter) : !char.IsControl(letter)) changed += letter;
        Text = changed;
    }

    void Show()
    {
        if (Hint is { IsDestroyed: false }) Hint.IsActive = text.Length == 0 && !IsTyping;
        if (Label is null) return;
        // The cursor shows during the first half of each second.
        string shown = IsTyping && Time.UnscaledNow % (BlinkSeconds * 2) < BlinkSeconds ? $"{text}|" : text;
        if (Label.Text != shown) Label.Text = shown;
    }
}
