using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>The input of a running world.</summary>
sealed class InputSystem
{
    /// <summary>How much an arrow key tilts in a second.</summary>
    const float TiltSpeed = 3;

    string typing = "";

    public TouchList Touches { get; } = new();
    public LeadingFinger Leading { get; } = new();
    public KeyList Keys { get; } = new();
    public GestureListeners Listeners { get; } = new();
    public GestureRecognizer Gestures { get; } = new();
    public OneHand Presses { get; } = new();
    public OneHand Taps { get; } = new();
    public Vector2 Tilt { get; private set; }
    public string Typed { get; private set; } = "";

    /// <summary>Seconds from one look at the fingers to the next. A slow computer plays several frames after each.</summary>
    public float LookInterval { get; set; }

    /// <summary>All that have woken, on or off.</summary>
    public List<EventSystem> EventSystems { get; } = [];

    /// <summary>Scenes without an event system have pointer events too.</summary>
    public bool HasPointerEvents
    {
        get
        {
            foreach (EventSystem system in EventSystems)
                if (system.IsActiveAndEnabled)
                    return true;
            return EventSystems.Count == 0;
        }
    }

    public void Type(char letter)
    {
        if (!char.IsControl(letter) || letter == '\b') typing += letter;
    }

    public void Update()
    {
        (Typed, typing) = (typing, "");
        Keys.Advance();
        Tilt = new Vector2(
            Lean(Tilt.X, Microsoft.Xna.Framework.Input.Keys.Left, Microsoft.Xna.Framework.Input.Keys.Right),
            Lean(Tilt.Y, Microsoft.Xna.Framework.Input.Keys.Down, Microsoft.Xna.Framework.Input.Keys.Up));
        Touches.Advance();
        Leading.Update(Touches.Touches);
        Gestures.Update(Touches.Touches);
    }

    /// <summary>The app is left: nothing stays pressed or held.</summary>
    public void LetGo()
    {
        Gestures.CancelAll();
        Touches.CancelAll();
        Keys.ReleaseAll();
    }

    float Lean(float now, Keys less, Keys more)
    {
        float target = (Keys.IsHeld(more) ? 1 : 0) - (Keys.IsHeld(less) ? 1 : 0), step = TiltSpeed * Time.UnscaledDelta;
        return Math.Clamp(target, now - step, now + step);
    }
}
