namespace Pao.Racing;

/// <summary>Makes the templates of the screens.</summary>
public sealed class ScreenBuilder(SceneBuilder scene, Shutter shutter)
{
    /// <summary>An empty one, switched off. What is built into it is copied with it.</summary>
    public SceneBehaviour Add(string name)
    {
        GameObject screen = scene.Add(name);
        screen.IsActive = false;
        return screen.Add<SceneBehaviour>(s => (s.shutter, s.loadingIndicator) = (shutter.Blades, shutter.Indicator));
    }
}
