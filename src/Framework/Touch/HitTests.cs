namespace Mox.Kaprio;

public static class PointerEventDataExtensions
{
    /// <summary>Whether the finger is on a piece of the canvas.</summary>
    public static bool DidHitCanvasUI(this Gesture ped, Canvas gr) => gr.IsHit(ped.Position);
}

public static class TouchExtensions
{
    /// <summary>Whether the touch is on a piece of the canvas.</summary>
    public static bool HitCanvasUI(this Touch touch, Canvas gr) => gr.IsHit(touch.Position);
}

public static class GraphicRaycasterExtensions
{
    /// <summary>Adds the pieces of the canvas that lie under the touch, the front one first.</summary>
    public static void Raycast(this Canvas gr, Touch t, List<PickHit> results) => results.AddRange(
        Picking.All(t.Position).Where(hit => hit.GameObject.Get<Graphic>() is not null && hit.GameObject.IsWithin(gr.GameObject)));
}
