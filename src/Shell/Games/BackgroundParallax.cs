namespace Pao.Shell.Games;

/// <summary>Goes along with the camera for a part of its way, and so seems to lie far off.</summary>
public sealed class BackgroundParallax : Component
{
    /// <summary>The part: 0 stands still like the ground, 1 is as far as the sky.</summary>
    public float parallaxSpeed;

    public GameObject camera = null!;

    float seenAt;

    protected override void Start() => seenAt = camera.Position.X;

    protected override void Update()
    {
        float x = camera.Position.X;
        Position += new Vector3((x - seenAt) * parallaxSpeed, 0, 0);
        seenAt = x;
    }
}
