namespace Pao.Games.Flight;

/// <summary>The land that comes towards the bird, a little faster all the time, until the mouse is there.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ScrollingObject : Component
{
    public static ScrollingObject _instance = null!;

    /// <summary>Where the land has come to its end.</summary>
    public const float Destination = -166;

    public float scrollspeed;

    /// <summary>In a frame.</summary>
    public float decreaseAmount = 0.001f;

    public bool isDestincationReached;

    bool isMoving;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public void StartBGScroll()
    {
        (isDestincationReached, isMoving, scrollspeed) = (false, true, GameControl.instance.scrollSpeed);
        Body.Velocity = new Vector2(scrollspeed, 0);
    }

    public void StopBGScroll()
    {
        isMoving = false;
        Body.Velocity = Vector2.Zero;
    }

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
    }

    protected override void Update()
    {
        if (!isMoving) return;
        scrollspeed -= decreaseAmount;
        Body.Velocity = new Vector2(scrollspeed, 0);
        if (LocalPosition.X > Destination) return;
        StopBGScroll();
        isDestincationReached = true;
        Bird.instance.DestinationReached();
    }
}
