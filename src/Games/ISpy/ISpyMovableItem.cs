namespace Pao.Games.ISpy;

/// <summary>Something that stands before a hiding place. Tapped, it slides aside, and comes back after a while.</summary>
[Requires(typeof(AudioSource))]
public sealed class ISpyMovableItem : Component
{
    const float AwaySpeed = 10, BackSpeed = 3, TimeAway = 3;

    public float moveX, moveY;

    Vector3 origPosition, moveLocation;
    bool clicked;

    TouchArea Area => field ??= Need<TouchArea>();

    public void Click()
    {
        if (clicked || Position != origPosition) return;
        clicked = true;
        Area.Enabled = false;
        Need<AudioSource>().Play();
    }

    protected override void Start()
    {
        origPosition = Position;
        moveLocation = origPosition + new Vector3(moveX, moveY, 0);
    }

    /// <summary>Its room may close in the middle.</summary>
    protected override void OnDisable()
    {
        if (clicked) Area.Enabled = true;
        clicked = false;
    }

    protected override void Update()
    {
        MoveItem(clicked ? moveLocation : origPosition, clicked ? AwaySpeed : BackSpeed);
        if (Position == moveLocation && !Area.Enabled) StartRoutine(WaitBetween());
    }

    void MoveItem(Vector3 target, float speed)
    {
        Vector3 way = target - Position;
        float step = speed * Time.Delta;
        Position = way.Length() <= step ? target : Position + Vector3.Normalize(way) * step;
    }

    IEnumerator<Wait> WaitBetween()
    {
        Area.Enabled = true;
        yield return Wait.Seconds(TimeAway);
        clicked = false;
    }
}
