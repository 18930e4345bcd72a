using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>
/// Fingers and keys as the machine reports them, one state a frame. <see cref="Gestures"/> and the pointer events
/// (<see cref="IPointerClick"/> and its like) say what they mean.
/// </summary>
public static class Input
{
    static InputSystem System => World.Current.Input;

    /// <summary>All fingers on the screen, and those that left it in this frame.</summary>
    public static ReadOnlySpan<Touch> Touches => System.Touches.Touches;

    /// <summary>
    /// The finger that steers, for whatever follows one: the newest press or, once that has left, whoever moves next. Null while there is
    /// none, though a hand may rest on the screen. As <see cref="Gesture.Leads"/>.
    /// </summary>
    public static Touch? Leading
    {
        get
        {
            foreach (Touch touch in Touches)
                if (touch.Finger == System.Leading.Number)
                    return touch;
            return null;
        }
    }

    /// <summary>As <see cref="Gesture.OnlyRests"/>, for whoever follows touches.</summary>
    public static bool OnlyRests(int finger) => System.Leading.OnlyRests(finger);

    /// <summary>For whoever follows touches, too: that finger carries something now, and doesn't pull at what it came down on.</summary>
    public static void Catch(int finger) => System.Gestures.Find(finger)?.Catch();

    /// <summary>Every place where a finger was since the last frame, for lines that follow it exactly.</summary>
    public static ReadOnlySpan<Touch> Moves => System.Touches.Moves;

    public static bool AllowsSeveralFingers
    {
        get => System.Touches.AllowsSeveral;
        set => System.Touches.AllowsSeveral = value;
    }

    public static bool IsAnythingHeld => System.Keys.IsAnyHeld || Touches.Length > 0;

    /// <summary>How the device is held: x to the right and y away from the viewer, -1 to 1. Arrow keys tilt a desktop.</summary>
    public static Vector2 Tilt => System.Tilt;

    /// <summary>What was typed since the last frame, for text fields; a backspace comes as '\b'.</summary>
    public static string Typed => System.Typed;

    public static bool IsHeld(Keys key) => System.Keys.IsHeld(key);

    /// <summary>Went down in this frame.</summary>
    public static bool IsPressed(Keys key) => System.Keys.IsPressed(key);

    /// <summary>Went up in this frame.</summary>
    public static bool IsReleased(Keys key) => System.Keys.IsReleased(key);

    /// <summary>True when the back key (Escape) was pressed in this frame and nobody has answered it yet. The asker now has.</summary>
    public static bool TakeBack() => System.Keys.Take(Keys.Escape);

    /// <summary>A finger comes, moves or goes. The window, tests and tools all report here; it shows in the next frame.</summary>
    public static void Push(int finger, TouchPhase phase, Vector2 screen) => System.Touches.Report(new Touch(finger, phase, screen));

    public static void Push(Keys key, bool isDown) => System.Keys.Report(key, isDown);

    public static void Push(char typed) => System.Type(typed);

    /// <summary>The mouse wheel turns, away from the user for positive steps. It pinches, with Shift it twists.</summary>
    public static void PushWheel(float steps, Vector2 screen) => System.Gestures.Turn(steps, screen);
}
