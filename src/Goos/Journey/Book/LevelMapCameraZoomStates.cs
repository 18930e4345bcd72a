namespace Pao.Goos.Journey;

/// <summary>Comes from near at hand, and looks from further away with each world that is finished.</summary>
public sealed class LevelMapCameraZoomStates : Component
{
    const float Nearest = 5.05f, Furthest = 5.4f, AtFirst = 3.2f;

    /// <summary>Parts of the rest of the way in a second.</summary>
    const float cameraSpeed = 4;

    /// <summary>How the last visit ended: the next begins so.</summary>
    static float lastSize = AtFirst;

    Camera View => field ??= Need<Camera>();

    static float currentZoomState =>
        MathHelper.Lerp(Nearest, Furthest, (float)GooWorld.All.Average(world => DataStorage.IsLevelPassed(world.LastLevel) ? 1 : 0));

    protected override void Awake() => View.OrthographicSize = lastSize;

    protected override void Update() =>
        lastSize = View.OrthographicSize =
            MathHelper.Lerp(View.OrthographicSize, currentZoomState, 1 - MathF.Exp(-cameraSpeed * Time.Delta));
}
