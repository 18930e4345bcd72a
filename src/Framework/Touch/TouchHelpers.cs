namespace Mox.Kaprio;

public static class TouchHelpers
{
    /// <summary>Also true for the object itself.</summary>
    public static bool hasParent(GameObject? child, GameObject? parent) => child != null && parent != null && child.IsWithin(parent);

    /// <summary>The same by the exact name of an ancestor.</summary>
    public static bool hasParent(GameObject? child, string parentName)
    {
        for (GameObject? o = child; o != null; o = o.Parent)
            if (o.Name == parentName)
                return true;
        return false;
    }

    public static bool hasChild(GameObject? parent, GameObject? child) => hasParent(child, parent);

    /// <summary>The piece of a canvas that lies in front under the finger.</summary>
    public static GameObject? GetForegroundUIElement(Gesture gesture)
    {
        foreach (PickHit hit in Picking.All(gesture.Position))
            if (hit.GameObject.Get<Graphic>() is not null)
                return hit.GameObject;
        return null;
    }

    public static int toleranceInDotsForMillimeters(float toleranceInMillimeters) =>
        (int)MathF.Round(Platform.Device.DotsPerInch * toleranceInMillimeters / 25.4f);
}

public static class GestureExtensions
{
    /// <summary>The finger has only wobbled so far.</summary>
    public static bool IsTap(this Gesture gesture) => gesture.Swipe.Length() <= Gestures.Wobble;
}
