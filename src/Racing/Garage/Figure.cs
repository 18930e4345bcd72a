namespace Pao.Racing;

/// <summary>A small still picture of something that is put together from many pieces.</summary>
static class Figure
{
    /// <summary>Standing on the object's place, as large as fits.</summary>
    public static GameObject Of(GameObject thing, GameObject under, Vector2 size)
    {
        var figure = new GameObject("figure", under);
        SpriteRenderer[] parts = [.. thing.GetAllInChildren<SpriteRenderer>(includeInactive: true)
            .Where(part => IsShown(part.GameObject, thing)).OrderBy(part => part.SortingOrder)];
        (Vector2 low, Vector2 high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (SpriteRenderer part in parts)
            foreach (Vector2 corner in (Vector2[])[part.Area.Min, part.Area.Min + part.Area.Size])
            {
                Vector3 place = thing.ToLocal(part.GameObject.ToWorld(new Vector3(corner, 0)));
                (low, high) = (Vector2.Min(low, new Vector2(place.X, place.Y)), Vector2.Max(high, new Vector2(place.X, place.Y)));
            }

        float scale = MathF.Min(size.X / (high.X - low.X), size.Y / (high.Y - low.Y));
        var foot = new Vector3((low.X + high.X) / 2, low.Y, 0);
        // All in one layer, one after the other: then each figure is painted in one go.
        foreach (SpriteRenderer part in parts)
            new GameObject(part.Name, figure)
            {
                LocalPosition = (thing.ToLocal(part.Position) - foot) * scale,
                LocalRotation = part.GameObject.Rotation,
                LocalScale = part.GameObject.LossyScale * scale,
            }.Add(new SpriteRenderer { Sprite = part.Sprite });
        return figure;
    }

    static bool IsShown(GameObject part, GameObject root)
    {
        for (GameObject? o = part; o != root && o is not null; o = o.Parent)
            if (!o.IsActive)
                return false;
        return true;
    }
}
