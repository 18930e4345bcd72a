namespace Pao.Games.PresentRunner;

/// <summary>Comes softly after the runner, and stays with him when he tumbles.</summary>
[Requires(typeof(Camera))]
public sealed class CameraMove : Component
{
    const float NarrowScreen = 1.34f, Lowest = 3, Highest = 5;

    public GameObject target = null!;
    public PlayerController playerController = null!;
    public float smoothTime = 0.3f, smoothY = 0.5f, wideSize, narrowSize;

    float velocityX, velocityY;

    protected override void Start()
    {
        Camera camera = Need<Camera>();
        camera.OrthographicSize = camera.Aspect < NarrowScreen ? narrowSize : wideSize;
    }

    protected override void LateUpdate()
    {
        if (playerController.IsHit) return;
        Vector3 wanted = target.Position;
        smoothY = Position.Y - 0.5f < wanted.Y ? 0.5f : 0.1f;
        float x = Damping.Towards(wanted.X, Position.X, ref velocityX, smoothTime, Time.Delta);
        float y = Damping.Towards(wanted.Y, Position.Y, ref velocityY, smoothY, Time.Delta);
        Position = new Vector3(x, Math.Clamp(y, Lowest, Highest), Position.Z);
    }
}

/// <summary>The faster the run, the farther ahead the camera looks.</summary>
public sealed class CameraTargetOffsetter : Component
{
    const float Slowness = 5.2f;

    PlayerController playerController = null!;

    protected override void Start() => playerController = GameObject.GetInParents<PlayerController>()!;

    protected override void FixedUpdate()
    {
        if (!playerController.IsHit) LocalPosition += new Vector3(playerController.XAcceleration * Time.FixedStep / Slowness, 0, 0);
    }
}
