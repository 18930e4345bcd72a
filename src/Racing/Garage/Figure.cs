namespace Pao.Racing;

/// <summary>A small picture of something that is put together from many pieces.</summary>
static class Figure
{
    /// <summary>Standing on the object's place, as large as fits.</summary>
    public static GameObject Of(GameObject thing, GameObject under, Vector2 size)
    {
        var figure = new GameObject("figure", under);
        GameObject copy = Copy(thing, figure);
        copy.IsActive = true;
        (copy.LocalPosition, copy.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        (Vector2 low, Vector2 high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (SpriteRenderer part in copy.GetAllInChildren<SpriteRenderer>(includeInactive: true).Where(p => IsShown(p.GameObject, figure)))
            foreach (Vector2 corner in (Vector2[])[part.Area.Min, part.Area.Min + part.Area.Size])
            {
                Vector3 place = figure.ToLocal(part.GameObject.ToWorld(new Vector3(corner, 0)));
                (low, high) = (Vector2.Min(low, new Vector2(place.X, place.Y)), Vector2.Max(high, new Vector2(place.X, place.Y)));
            }
        float scale = MathF.Min(size.X / (high.X - low.X), size.Y / (high.Y - low.Y));
        copy.LocalPosition = new Vector3(-(low.X + high.X) / 2, -low.Y, 0) * scale;
        copy.LocalScale *= scale;
        return figure;
    }

    static bool IsShown(GameObject part, GameObject root)
    {
        for (GameObject? o = part; o != root && o is not null; o = o.Parent)
            if (!o.IsActive)
                return false;
        return true;
    }

    static GameObject Copy(GameObject from, GameObject under)
    {
        var to = new GameObject(from.Name, under) { LocalPosition = from.LocalPosition, LocalRotation = from.LocalRotation, LocalScale = from.LocalScale };
        if (from.Get<SpriteRenderer>() is { } picture)
            to.Add<SpriteRenderer>(r => (r.Sprite, r.Color, r.SortingOrder) = (picture.Sprite, picture.Color, picture.SortingOrder));
        foreach (GameObject child in from.Children) Copy(child, to);
        to.IsActive = from.IsActive;
        return to;
    }
}
