namespace Pao.Games.PresentRunner;

/// <summary>Comes softly after the runner, and stays with him when he tumbles.</summary>
[Requires(typeof(Camera))]
public sealed class CameraMove : Component
{
    const float NarrowScreen = 1.34f, Lowest = 3, Highest = 5;

    public required GameObject _target;
    public required PlayerController _playerController;
    public float _smoothTime = 0.3f, smoothY = 0.5f, wideSize, narrowSize;

    float _velocityX, _velocityY;

    /// <summary>How far it has moved aside in this frame.</summary>
    public float CameraXDeltaMovement { get; private set; }

    protected override void Start()
    {
        Camera camera = Need<Camera>();
        camera.OrthographicSize = camera.Aspect < NarrowScreen ? narrowSize : wideSize;
    }

    protected override void LateUpdate()
    {
        CameraXDeltaMovement = 0;
        if (_playerController.IsHit) return;
        Vector3 wanted = _target.Position;
        smoothY = Position.Y - 0.5f < wanted.Y ? 0.5f : 0.1f;
        float x = Damping.Towards(wanted.X, Position.X, ref _velocityX, _smoothTime, Time.Delta);
        float y = Damping.Towards(wanted.Y, Position.Y, ref _velocityY, smoothY, Time.Delta);
        CameraXDeltaMovement = x - Position.X;
        Position = new Vector3(x, Math.Clamp(y, Lowest, Highest), Position.Z);
    }
}

/// <summary>The faster the run, the farther ahead the camera looks.</summary>
public sealed class CameraTargetOffsetter : Component
{
    const float Slowness = 5.2f;

    PlayerController _playerController = null!;

    protected override void Start() => _playerController = GameObject.GetInParents<PlayerController>()!;

    protected override void FixedUpdate()
    {
        if (!_playerController.IsHit) LocalPosition += new Vector3(_playerController.XAcceleration * Time.FixedStep / Slowness, 0, 0);
    }
}
