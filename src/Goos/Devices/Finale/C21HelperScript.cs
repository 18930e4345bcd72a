namespace Pao.Goos;

/// <summary>Puts things on marked points as soon as a scene has settled: the first on its child "point0", the next on "point1".</summary>
public sealed class C21HelperScript : Component
{
    const float Settling = 0.5f;

    /// <summary>An empty first one stands for the camera.</summary>
    public GameObject?[] objectsToMove = [null];

    protected override void Start() => StartRoutine(Place());

    IEnumerator<Wait> Place()
    {
        yield return Wait.Seconds(Settling);
        objectsToMove[0] ??= World.Scenes.FindTagged("MainCamera");
        foreach ((int i, GameObject? thing) in objectsToMove.Index())
        {
            if (thing == null || GameObject.Find($"point{i}") is not { } point) continue;
            thing.IsActive = false;
            thing.Position = point.Position;
            thing.IsActive = true;
        }
    }
}
