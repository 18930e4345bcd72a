namespace Pao.Engine;

/// <summary>Hands on what a window hears of fingers, mouse and keys, in <see cref="Screen"/> points.</summary>
public sealed class WindowInput
{
    readonly GameWindow window;
    readonly List<long?> fingers = [];

    public WindowInput(GameWindow window)
    {
        this.window = window;
        window.KeyDown += (_, e) => Input.Push(e.Key, true);
        window.KeyUp += (_, e) => Input.Push(e.Key, false);
        window.TextInput += (_, e) => Input.Push(e.Character);
        SdlTouches.Start();
    }

    /// <summary>To be called before each frame of the world.</summary>
    public void Feed()
    {
        while (SdlTouches.Take(out SdlTouches.Report report))
        {
            Vector2 place = ToScreen(report);
            switch (report.Kind)
            {
                case SdlTouches.Kind.Wheel:
                    Input.PushWheel(report.Steps, place);
                    break;
                case SdlTouches.Kind.Down:
                    Input.Push(NumberFor(report.Device), TouchPhase.Began, place);
                    break;
                case var kind when fingers.IndexOf(report.Device) is >= 0 and var number:
                    if (kind == SdlTouches.Kind.Up) fingers[number] = null;
                    Input.Push(number, kind == SdlTouches.Kind.Up ? TouchPhase.Ended : TouchPhase.Moved, place);
                    break;
            }
        }
    }

    /// <summary>Fingers are counted from 0, as the mouse is; one that comes takes the first free number.</summary>
    int NumberFor(long device)
    {
        int number = fingers.IndexOf(device);
        if (number < 0) number = fingers.IndexOf(null);
        if (number < 0)
        {
            number = fingers.Count;
            fingers.Add(null);
        }
        fingers[number] = device;
        return number;
    }

    /// <summary>Beside the picture, in the black bars, a finger counts as on its edge.</summary>
    Vector2 ToScreen(SdlTouches.Report report)
    {
        Vector2 pixel = report.Device == SdlTouches.Mouse ? report.Place : report.Place * window.ClientBounds.Size.ToVector2();
        return Vector2.Clamp(Screen.FromWindow(pixel), Vector2.Zero, Screen.Size);
    }
}
