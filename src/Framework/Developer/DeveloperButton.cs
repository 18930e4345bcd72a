namespace Mox.Kaprio;

/// <summary>The plain button of all developer tools: a text on a dark plate.</summary>
public static class DeveloperButton
{
    public static Button Add(GameObject parent, string text, Vector2 size)
    {
        var plate = new GameObject(text, parent);
        plate.Add(new Image { Color = new Color(0x3A, 0x2A, 0x44) });
        plate.Rect!.SizeDelta = size;
        var label = new GameObject("text", plate);
        label.Add(new Label
        {
            Text = text,
            FontSize = 36,
            FitsRect = true,
            IsTouchTarget = false,
        });
        label.Rect!.Cover(margin: 10);
        return plate.Add<Button>();
    }
}
