namespace Pao.Shell;

public static class Numbers
{
    /// <summary>
    /// A number that stands among drawn pieces, sorted as they are. Fingers pass through it.
    /// <code>scene.Number(sign, new Vector3(0, 0.9f, 0), 84).Text = "3";</code>
    /// </summary>
    /// <param name="size">Of its digits, in points of a drawing.</param>
    public static Label Number(this SceneBuilder scene, GameObject? under, Vector3 place, float size)
    {
        GameObject number = scene.Add("number", under);
        // Labels count in design units, drawings in world units.
        number.LocalScale = new Vector3(1 / Screen.UnitsPerWorldUnit);
        number.LocalPosition = place;
        Label label = number.Add(new Label { FontSize = size, IsTouchTarget = false });
        label.Rect.Size = new Vector2(4, 2) * size;
        return label;
    }
}
