namespace Mox.Kaprio;

static class ScreenAreas
{
    public static Camera? CameraOf(GameObject go) => go.GetInParents<Canvas>() is { } canvas ? canvas.SeenBy : Camera.Main;

    /// <summary>What an object covers of the screen, in whole points from the lower left; null when it can't be seen.</summary>
    public static Rectangle? Of(GameObject go)
    {
        Camera? camera = CameraOf(go);
        BoundingBox? box = go.Rect is { } rect ? rect.Area.Around(go.WorldMatrix) : go.Get<Renderer>()?.Bounds;
        if (camera is null || box is null || camera.ScreenArea(box.Value) is not { } area) return null;
        return new((int)MathF.Round(area.X), (int)MathF.Round(area.Y), (int)MathF.Round(area.Width), (int)MathF.Round(area.Height));
    }
}
