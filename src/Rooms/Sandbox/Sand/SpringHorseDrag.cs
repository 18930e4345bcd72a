using Pao.Rooms.Playground;

namespace Pao.Rooms.Sandbox;

/// <summary>A horse on a spring, which a child can pull as far as the spring gives. Let go, it rocks itself to rest.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class SpringHorseDrag : DragCanvasObject
{
    const float Reach = 1.7f;

    /// <summary>Where it rests.</summary>
    public required GameObject home;

    public required Clip neigh, boing;

    PlaygroundInteractionCounter? counter;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public override void OnBeginDrag(Gesture eventData)
    {
        base.OnBeginDrag(eventData);
        Need<AudioSource>().PlayOneShot(neigh);
        counter?.AddInteractionCount(PlaygroundInteractionCounter.InteractionSource.SPRINGHORSE);
    }

    public override void OnDrag(Gesture eventData)
    {
        base.OnDrag(eventData);
        Body.IsSimulated = false;
        Vector3 way = Position - home.Position;
        if (way.Length() > Reach) Position = home.Position + Vector3.Normalize(way) * Reach;
    }

    public override void OnEndDrag(Gesture eventData)
    {
        base.OnEndDrag(eventData);
        if (IsActiveAndEnabled) Rock(Vector2.Zero);
    }

    /// <summary>A tap is a pat on the back.</summary>
    public void Pat() => Rock(new Vector2(Chance.Float(-3, 3), -9));

    protected override void Start() => counter = PlaygroundInteractionCounter.Find();

    protected override void OnDisable()
    {
        Position = home.Position;
        (Body.IsSimulated, Body.Velocity) = (true, Vector2.Zero);
    }

    void Rock(Vector2 speed)
    {
        (Body.IsSimulated, Body.Velocity) = (true, speed);
        Need<AudioSource>().PlayOneShot(boing);
    }
}
