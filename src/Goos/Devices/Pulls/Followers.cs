namespace Pao.Goos;

/// <summary>Swings back to where it began.</summary>
[Requires(typeof(SpringJoint2D))]
public sealed class SpringCenterScript : Component
{
    protected override void Start() => Need<SpringJoint2D>().ConnectedAnchor = Position.ToVector2();
}

/// <summary>Trots after something.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class SimpleMoveToScript : Component
{
    public GameObject? targetObject;
    public float forceMultiplier = 1;

    /// <summary>It stops so far before it.</summary>
    public float distance = 1e-5f;

    protected override void FixedUpdate()
    {
        if (targetObject == null) return;
        Vector2 way = (targetObject.Position - Position).ToVector2();
        if (way.Length() > distance) Need<Rigidbody2D>().AddForce(Vector2.Normalize(way) * forceMultiplier);
    }
}

/// <summary>Flies slowly after a finger, unless that is on something which lies over the level, such as the night.</summary>
public sealed class SimpleDrag : Component
{
    public float speed = 2;

    protected override void Update()
    {
        if (Input.Leading is not { } finger || Picking.At(finger.Position)?.GetInParents<Overlay>() != null) return;
        Vector2 way = (Camera.Main!.ScreenToWorld(finger.Position, 20) - Position).ToVector2();
        float step = speed * Time.Delta;
        Position += new Vector3(way.Length() > step ? Vector2.Normalize(way) * step : way, 0);
    }
}
