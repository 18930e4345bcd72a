namespace Pao.Shell;

/// <summary>
/// A place that is seen over the whole screen, wherever the scene's own camera looks. What hangs on it is placed from the screen's middle.
/// </summary>
public sealed class Overlay : Component
{
    /// <summary>Between the places of two depths. No picture is nearly as large.</summary>
    const float Apart = 50;

    const float Highest = 100;

    static readonly Vector3 belowAllRooms = new(0, -1000, 0), infront = new(0, 0, -10);

    public required Camera view;

    /// <param name="depth">The highest lies in front of all others. Only one of each depth is seen at a time.</param>
    public static Overlay Build(SceneBuilder scene, float depth, string name = "Overlay", GameObject? parent = null)
    {
        GameObject stage = scene.Add(name, parent), eye = scene.Add("camera", stage);
        stage.LocalPosition = belowAllRooms - new Vector3(0, Math.Min(depth, Highest) * Apart, 0);
        eye.LocalPosition = infront;
        Camera view = eye.Add(new Camera { Depth = depth });
        return stage.Add(new Overlay { view = view });
    }

    /// <summary>Also shows what hangs elsewhere, such as the buttons of a screen that comes and goes.</summary>
    public void Show(GameObject thing)
    {
        thing.Position = Position;
        thing.Add(new Overlay { view = view });
    }
}
