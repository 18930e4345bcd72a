namespace Pao.Goos.Autumn;

/// <summary>Dovre sleeps across the path. Sticky brings the chick back to his head, and he gets up.</summary>
sealed class Autumn14 : Level
{
    const string Follows = "chick follows", IsUp = "dovre is up";
    const float Width = 8.6f, Notices = 7.5f;

    public override void Build(LevelBuilder level)
    {
        GameObject chick = Chick(level), path = level.Thing("dovre", "dovre"), feeler = level.Scene.Add("feeler", path);
        Collider2D solid = level.Bar(path, Width);
        Vector2 middle = level.Plan.Spot("dovre");
        feeler.Layer = GooLayers.Touchable;
        feeler.Position = new Vector3(middle, 0);
        feeler.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (Notices, true));
        var dovre = feeler.Add<Dovre>(d =>
        {
            (d.chick, d.look, d.head) = (chick, path.Children[0], middle + new Vector2(0, 2.8f));
            (d.asleep, d.awake) = (path.FindAnywhere("dovre-asleep")!, path.FindAnywhere("dovre-awake")!);
            (d.solid, d.yawn) = (solid, level.Sound("dovre"));
        });
        path.OnTap(dovre, d => d.Mumble());

        level.Riddle.When("chick", GooKind.Sticky, (now, _) => now.Do(Follows));
        level.Riddle.When("beside", GooKind.Sticky, (now, _) => now.IsDone(Follows) ? now.Do(IsUp) : now);
        level.Riddle.Open("dovre", now => now.IsDone(IsUp));
        level.Riddle.Sign(Follows, () => chick.Need<StickyTetherScript>().IsHeld);
        level.Riddle.Sign(IsUp, () => dovre.IsUp);
    }

    static GameObject Chick(LevelBuilder level)
    {
        GameObject chick = level.Thing("chick", "chick"), feeler = level.Scene.Add("feeler", chick);
        chick.Layer = GooLayers.Boulder;
        chick.Add<Rigidbody2D>(b =>
        {
            b.Mass = 0.2f;
            b.Drag = 5;
            b.Freeze = Freeze2D.Rotation;
            b.IsSmooth = true;
        });
        chick.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (0.6f, new PhysicsMaterial2D(0)));
        feeler.Layer = GooLayers.Touchable;
        feeler.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.5f, true));
        chick.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (3, 0.8f));
        chick.Add<StickyTetherScript>(t =>
        {
            (t.breakDistance, t.setParentKinematic) = (5, false);
            (t.stickSound, t.unstickSound, t.nudgeSound) = (level.Sound("peep"), level.Sound("unstick"), level.Sound("peep"));
        });
        return chick;
    }
}
