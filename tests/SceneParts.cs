namespace Pao.Tests;

/// <summary>Things that many test scenes need.</summary>
static class SceneParts
{
    /// <summary>A camera that shows the world's origin in the middle of the screen, 100 points a unit.</summary>
    public static Camera AddCamera(this SceneBuilder scene)
    {
        GameObject camera = scene.Add("camera");
        camera.LocalPosition = new Vector3(0, 0, -10);
        return camera.Add<Camera>();
    }

    /// <summary>An invisible object that can be touched in a rectangle of the screen.</summary>
    public static GameObject AddPatch(this SceneBuilder scene, string name, float x, float y, float width, float height,
        GameObject? parent = null)
    {
        GameObject patch = scene.Add(name, parent);
        patch.Position = new Vector3((x + width / 2 - Screen.Width / 2f) / 100, (y + height / 2 - Screen.Height / 2f) / 100, 0);
        patch.Add(new TouchArea { Area = new RectF(-width / 200, -height / 200, width / 100, height / 100) });
        return patch;
    }
}
