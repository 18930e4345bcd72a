namespace Pao.Goos.Journey;

/// <summary>Follows the goos over a map that is larger than the screen, upwards or sideways. A finger may look ahead.</summary>
public sealed class LevelMapScript : Component
{
    /// <summary>Parts of the rest of the way in a second; the last levels lie so high that it looks up slowly.</summary>
    const float Pace = 6, SlowPace = 1.2f;

    public required GameObject view;
    public required LevelSelectMenuScript menu;

    /// <summary>All that there is to see.</summary>
    public RectF backgroundRect;

    /// <summary>From here on it moves slowly; null for nowhere.</summary>
    public LevelButton? high;

    GameObject? followed;

    /// <summary>As far as the picture goes.</summary>
    public void LookAt(Vector3 place)
    {
        Vector2 half = new Vector2(Screen.Width, Screen.Height) / Screen.UnitsPerWorldUnit / 2;
        view.LocalPosition = new Vector3(
            Math.Clamp(place.X, backgroundRect.X + half.X, backgroundRect.Right - half.X),
            Math.Clamp(place.Y, backgroundRect.Y + half.Y, backgroundRect.Far - half.Y),
            view.LocalPosition.Z);
    }

    public void Drag(Gesture gesture)
    {
        followed = null;
        LookAt(view.LocalPosition - new Vector3(gesture.Delta, 0) / Screen.UnitsPerWorldUnit);
    }

    protected override void LateUpdate()
    {
        if (menu.IsWalking) followed = menu.goo;
        if (followed is null) return;
        bool isHigh = high is not null && menu.buttons.IndexOf(menu.selectedLevelButton) >= menu.buttons.IndexOf(high);
        LookAt(Vector3.Lerp(view.LocalPosition, followed.Position, 1 - MathF.Exp(-(isHigh ? SlowPace : Pace) * Time.Delta)));
    }
}
