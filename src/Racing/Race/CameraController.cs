namespace Pao.Racing;

/// <summary>Moves the one camera that all screens share: each puts it somewhere, and a race lets it follow the vehicle.</summary>
public sealed class CameraController : Component
{
    public GameObject? followTarget;
    public float offsetX = 4, offsetY = 1.2f, offsetZ = -9.35f;

    /// <summary>The share of the way that it catches up in a second.</summary>
    public float followSpeed = 5;

    /// <summary>Comes after softly, instead of sitting on the target.</summary>
    public bool smoothFollow;

    /// <summary>Stays where it is.</summary>
    public bool isStaticCamera;

    Vector3 Wanted => new(followTarget!.Position.X + offsetX, followTarget.Position.Y + offsetY, offsetZ);

    public void SetFollowTarget(GameObject target)
    {
        followTarget = target;
        Log.Info("CAMERA: following " + target.Name);
    }

    public void SetPosition(float x, float y, float z) => Position = new Vector3(x, y, z);

    protected override void FixedUpdate()
    {
        if (followTarget == null || isStaticCamera || !smoothFollow) return;
        float part = Math.Clamp(Time.FixedStep * followSpeed, 0, 1);
        Position = Vector3.Lerp(Position, Wanted, part) with { Z = offsetZ };
    }

    protected override void LateUpdate()
    {
        if (followTarget != null && !isStaticCamera && !smoothFollow) Position = Wanted;
    }
}
