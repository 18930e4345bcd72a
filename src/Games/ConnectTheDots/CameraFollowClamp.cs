namespace Pao.Games.ConnectTheDots;

/// <summary>Looks at all stars, or goes near and follows the line.</summary>
[Requires(typeof(Camera))]
public sealed class CameraFollowClamp : Component
{
    /// <summary>Narrower screens see less of the width, so they stay further away.</summary>
    const float NarrowAspect = 1.34f;

    public GameObject? target;
    public required GameObject plusButton, minusButton;

    /// <summary>How far from the middle it goes.</summary>
    public Vector2 bounds;

    public float followSpeed = 2.5f, lowZoom43, lowZoom169, highZoom, lowZoom;
    public Vector3 newPos;
    public bool isZoomed;

    Camera Camera => field ??= Need<Camera>();

    static ConnectTheDotsController? Game => ConnectTheDotsController.Instance;

    static bool IsGameRunning => Game is { gameRunning: true };

    public void ZoomIn()
    {
        if (!IsGameRunning) return;
        isZoomed = true;
        lowZoom = Camera.Aspect < NarrowAspect ? lowZoom43 : lowZoom169;
    }

    public void ZoomOut()
    {
        if (IsGameRunning) isZoomed = false;
    }

    protected override void Awake()
    {
        lowZoom = lowZoom169;
        newPos = Position;
    }

    protected override void Update()
    {
        bool isNear = IsGameRunning && isZoomed;
        minusButton.IsActive = isNear;
        plusButton.IsActive = IsGameRunning && !isNear;
        Camera.OrthographicSize += ((isNear ? lowZoom : highZoom) - Camera.OrthographicSize) * MathF.Min(1, followSpeed * Time.Delta);
        target = isNear ? Game!.GetLastConnected()?.GameObject : null;
        Vector3 place = target?.Position ?? Vector3.Zero;
        GoTo(new Vector3(Math.Clamp(place.X, -bounds.X, bounds.X), Math.Clamp(place.Y, -bounds.Y, bounds.Y), Position.Z));
    }

    /// <summary>One way for each new star: begun anew in every frame, it would never arrive.</summary>
    void GoTo(Vector3 place)
    {
        if (place == newPos) return;
        newPos = place;
        GameObject.MoveTo(newPos, followSpeed);
    }
}
