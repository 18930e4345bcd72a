namespace Pao.Goos;

public static class RendererExtensions
{
    public static bool IsVisibleFrom(this Renderer renderer, Camera camera) =>
        camera.ScreenArea(renderer.Bounds) is { } area && area.Overlaps(Screen.Bounds);
}

/// <summary>An endless strip: what has left the picture on the left comes again on the right.</summary>
public sealed class ScrollingScript : Component
{
    public Vector2 speed = new(10);
    public bool isLooping;

    List<Renderer> backgroundPart = [];

    protected override void Start() => backgroundPart =
        [.. GameObject.Children.Select(child => child.Get<Renderer>()).OfType<Renderer>().OrderBy(part => part.Position.X)];

    protected override void Update()
    {
        Camera view = Camera.Main!;
        var step = new Vector3(speed * direction * Time.Delta, 0);
        Position += step;
        if (isLinkedToCamera) view.Position += step;
        if (!isLooping || backgroundPart is not [var first, .., var last]) return;
        if (first.Position.X >= view.Position.X || first.IsVisibleFrom(view)) return;
        first.Position = first.Position with { X = last.Position.X + last.Bounds.Max.X - last.Bounds.Min.X };
        backgroundPart.RemoveAt(0);
        backgroundPart.Add(first);
    }

    // No scene sets these.
    public Vector2 direction = new(-1, 0);

    /// <summary>Takes the camera along.</summary>
    public bool isLinkedToCamera;
}

/// <summary>Drifts by, and comes again as another one at another pace.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class CloudScript : Component
{
    public bool isLooping;
    public required Sprite[] Images;

    /// <summary>Of its pace, which is 2, 3 or 4 units a second.</summary>
    public float share = 1;

    /// <summary>Where it comes in again.</summary>
    public Vector3 startPosition;

    float speed;

    protected override void Start()
    {
        Need<SpriteRenderer>().Sprite = Chance.Pick<Sprite>(Images);
        PickSpeed();
    }

    protected override void Update()
    {
        Position += new Vector3(speed * direction.X * Time.Delta, 0, 0);
        Camera view = Camera.Main!;
        if (!isLooping || Position.X > view.Position.X || Need<SpriteRenderer>().IsVisibleFrom(view)) return;
        Position = startPosition;
        PickSpeed();
    }

    void PickSpeed() => speed = share * (2 + Chance.Next(3));

    // No scene sets this.
    public Vector2 direction = new(-1, 0);
}

/// <summary>Far away, it follows the view. Its own z says how far: 0 is as near as the ground, 1 never gets any nearer.</summary>
public sealed class ParallaxScrollingScript : Component
{
    Vector3 initialPosition;

    /// <summary>After all that moves the camera.</summary>
    public ParallaxScrollingScript() => Order = 1;

    protected override void Start() => initialPosition = Position;

    protected override void LateUpdate() =>
        Position = initialPosition + new Vector3(Camera.Main!.Position.ToVector2() * initialPosition.Z, 0);
}
