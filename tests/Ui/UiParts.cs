namespace Pao.Tests;

/// <summary>Short forms for scenes with widgets.</summary>
static class UiParts
{
    public static GameObject AddScreen(this SceneBuilder scene) => scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;

    /// <summary>A rectangle with its middle at a point of its parent, measured from there to the parent's middle.</summary>
    public static RectTransform AddRect(this SceneBuilder scene, GameObject parent, string name, Vector2 size, float x = 0, float y = 0) =>
        scene.Add(name, parent).Add<RectTransform>(r => (r.SizeDelta, r.AnchoredPosition) = (size, new Vector2(x, y)));
}
