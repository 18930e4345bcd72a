namespace Pao.Goos;

/// <summary>A world's first level begins close to those who splash already, and then shows how near the others are.</summary>
[Requires(typeof(Camera))]
public sealed class LevelCameraAnimator : Component
{
    const float RestTime = 1.2f, FlightTime = 2.2f;

    /// <summary>Where the camera begins: x and y are its place, z is half the height that it sees.</summary>
    public Vector3 start;

    Camera view = null!;
    float endSize;

    public void Begin() => CallLater(nameof(DrawBack), RestTime);

    protected override void Awake()
    {
        view = Need<Camera>();
        endSize = view.OrthographicSize;
        Show(0);
    }

    void DrawBack() => this.TweenValue(0, 1, FlightTime, Show, Ease.InOutSine);

    void Show(float share)
    {
        Position = Vector3.Lerp(start, Vector3.Zero, share) with { Z = Position.Z };
        view.OrthographicSize = MathHelper.Lerp(start.Z, endSize, share);
    }
}
