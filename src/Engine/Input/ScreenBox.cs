namespace Pao.Engine;

static class ScreenBox
{
    /// <summary>The rectangle on the screen around a box in the world; null where it reaches behind the camera.</summary>
    public static RectF? Of(Camera camera, BoundingBox box)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        // Seen straight from the front, two opposite corners tell it all.
        int step = camera.IsOrthographic && camera.GameObject.Rotation == Quaternion.Identity ? 7 : 1;
        for (int corner = 0; corner < 8; corner += step)
        {
            Vector3 point = camera.WorldToScreen(new Vector3(
                (corner & 1) == 0 ? box.Min.X : box.Max.X,
                (corner & 2) == 0 ? box.Min.Y : box.Max.Y,
                (corner & 4) == 0 ? box.Min.Z : box.Max.Z));
            if (point.Z <= 0) return null;
            min = Vector2.Min(min, new Vector2(point.X, point.Y));
            max = Vector2.Max(max, new Vector2(point.X, point.Y));
        }
        return new RectF(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }
}
