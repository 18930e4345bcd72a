namespace Pao.Goos.Tower;

/// <summary>Three round corridors, one inside another. Each button turns one of them. Line up the gaps.</summary>
sealed class Coastcastle14 : Level
{
    /// <summary>The outer corridor is larger than the drawing, and drawn smaller.</summary>
    const float OuterDrawn = 0.84f;

    const float Width = 60, Right = 0, Left = 180;

    static readonly string[] corridors = ["outer", "middle", "inner"];

    public override void Build(LevelBuilder level)
    {
        RingKeeper keeper = level.Things.Add(new RingKeeper { bath = level.Plan.Reach(LevelBuilder.Bath) });
        foreach (string corridor in corridors)
        {
            RevolverScript ring = level.Revolver(corridor, [90, 270], Width);
            ring.TurnedBy(level, corridor + "-button", Right, Left);
            (ring.doorways, ring.stuckSound) = ([Doorway(level, ring, 90), Doorway(level, ring, 270)], level.Sound("rattle"));
            ring.deadEnds = 180;
            foreach (GameObject picture in level.Stage.Piece(corridor + "-pictures").Children) picture.Add<UprightScript>();
            keeper.rings.Add((ring, level.Plan.Reach(corridor)));
        }
        GameObject outer = level.Things.Find(corridors[0])!;
        outer.Children[0].LocalScale /= OuterDrawn;
        outer.Add<CrystalRide>();
        GameObject rail = level.Stage.Piece("rail"); // the outer corridor turns under it
        rail.SetParent(level.Things);
    }

    static Collider2D Doorway(LevelBuilder level, RevolverScript ring, float angle)
    {
        GameObject doorway = level.Scene.Add("doorway", ring.GameObject);
        doorway.Layer = GooLayers.Touchable;
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        doorway.LocalPosition = level.Plan.Reach(ring.GameObject.Name) * new Vector3(cos, sin, 0);
        return doorway.Add(new CircleCollider2D { Radius = 0.9f, IsTrigger = true });
    }
}

/// <summary>The level's crystal hangs on this, and turns with it.</summary>
sealed class CrystalRide : Component
{
    protected override void Start() => GameObject.Scene.Roots.First(o => o.Name == "crystal").SetParent(GameObject);
}

/// <summary>
/// Whoever slips in while a corridor turns may leave nobody outside to press its button. Then those that hold everybody in open by
/// themselves, and so does the outer one when nobody is left on its button's side.
/// </summary>
sealed class RingKeeper : Component
{
    const float Patience = 3;

    public readonly List<(RevolverScript Ring, float Reach)> rings = [];
    public float bath;

    float waited;

    protected override void Update()
    {
        (RevolverScript outer, float edge) = rings[0];
        Vector3[] goos = [.. World.Scenes.FindAllTagged("Goo").Select(goo => goo.Position - outer.Position)];
        float farthest = goos.Max(goo => goo.Length());
        bool canPress = goos.Any(goo => goo.X < 0 && goo.Length() > edge);
        RevolverScript[] shut = [.. rings.Where(r => r.Reach > farthest || r.Ring == outer && !canPress)
            .Select(r => r.Ring).Where(ring => ring.targetAngle % 180 == 0)];
        waited = shut.Length > 0 && farthest > bath ? waited + Time.Delta : 0;
        if (waited < Patience) return;
        waited = 0;
        foreach (RevolverScript ring in shut)
        {
            ring.TurnCW();
            ring.Deactivate();
        }
    }
}
