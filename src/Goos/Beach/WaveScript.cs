namespace Pao.Goos.Beach;

/// <summary>
/// Runs up the beach, and on its way back takes along whoever has no sandcastle between the sea and itself, and doesn't lie in the bath.
/// </summary>
sealed class WaveScript : Component
{
    const float UpTime = 0.9f, BackTime = 1.6f;

    /// <summary>How near a castle shelters, and how far from its edge the water pulls.</summary>
    const float Lee = 3, Grip = 1.8f;

    /// <summary>The sea, and where the wave turns back.</summary>
    public float from, to;

    public required Clip rush;

    GameObject[] goos = [];
    bool isGoingBack;

    public void Activate()
    {
        Sound.Play(rush);
        GameObject.FadeTo(1, 0.2f);
        GameObject.MoveTo(Axis.X, to, UpTime, Ease.OutCubic).Then(this, nameof(GoBack));
    }

    public void Deactivate() => isGoingBack = false;

    protected override void Start()
    {
        goos = [.. GooKind.All.Select(kind => World.Scenes.Find(kind.Name)!)];
        Position = new Vector3(from, Position.Y, Position.Z);
        GameObject.FadeTo(0, 0);
    }

    protected override void FixedUpdate()
    {
        if (!isGoingBack) return;
        foreach (GameObject goo in goos)
            if (MathF.Abs(goo.Position.X - Position.X) < Grip && !IsSheltered(goo.Position.ToVector2())
                && !goo.Need<EmotionController>().IsJumping)
                Take(goo);
    }

    void GoBack()
    {
        isGoingBack = true;
        GameObject.MoveTo(Axis.X, from, BackTime, Ease.InOutSine);
        GameObject.FadeTo(0, BackTime, Ease.InQuart);
    }

    void Take(GameObject goo)
    {
        goo.Send(Messages.LoseTouch);
        Rigidbody2D body = goo.Need<Rigidbody2D>();
        body.Velocity = new Vector2((from - to) / BackTime, body.Velocity.Y);
    }

    static bool IsSheltered(Vector2 place) =>
        Physics2D.Linecast(place, place - new Vector2(Lee, 0), 1u << GooLayers.Wall, triggers: false) is not null;
}
