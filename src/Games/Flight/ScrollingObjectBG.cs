namespace Pao.Games.Flight;

/// <summary>Clouds that drift by on their own until the flight has ended too early.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ScrollingObjectBG : Component
{
    public static ScrollingObjectBG _instance = null!;

    public void StartCloudScroll() => Need<Rigidbody2D>().Velocity = new Vector2(GameControl.instance.cloudScrollSpeed, 0);

    public void StopCloudScroll() => Need<Rigidbody2D>().Velocity = Vector2.Zero;

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
        else if (_instance != this) GameObject.Destroy();
    }
}
