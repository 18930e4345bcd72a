namespace Pao.Rooms.Playground;

/// <summary>What lies in the box: its piece is called "toy-…", its voice "hit-…".</summary>
/// <param name="Radius">Of a round one.</param>
/// <param name="Size">Of one with corners, which can be stacked.</param>
sealed record Toys(string Name, float Bounce, float Mass = 1, float Radius = 0, Vector2 Size = default)
{
    const float Weight = 1.6f;

    public static readonly Toys[] All =
    [
        new("ball", Bounce: 0.72f, Radius: 0.57f),
        new("duck", Bounce: 0.45f, Radius: 0.54f),
        new("cube", Bounce: 0.15f, Size: new(1.04f, 1.02f)),
        new("bear", Bounce: 0.3f, Radius: 0.57f),
        new("drum", Bounce: 0.25f, Size: new(1.2f, 0.98f)),
        new("car", Bounce: 0.2f, Size: new(1.36f, 0.94f)),
    ];

    public GameObject Make(Artwork room)
    {
        GameObject toy = room.Piece($"toy-{Name}");
        toy.Add(new Rigidbody2D { Mass = Mass, GravityScale = Weight, AngularDrag = 0.6f });
        var rubber = new PhysicsMaterial2D(Friction: 0.5f, Bounce);
        if (Radius > 0) toy.Add(new CircleCollider2D { Radius = Radius, Material = rubber });
        else toy.Add(new BoxCollider2D { Size = Size, Material = rubber });
        toy.Add(new TargetJoint2D { MaxForce = 1500, Frequency = 9 });
        toy.Add(new TouchArea { Margin = 25 });
        toy.Add(new TrampolineItem { groundHit = room.Sound("ground-hit"), genericHit = room.Sound($"hit-{Name}") });
        return toy;
    }
}
