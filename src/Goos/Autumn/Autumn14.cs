namespace Pao.Goos.Autumn;

/// <summary>Dovre sleeps across the path. Sticky brings the chick back to his head, and he gets up.</summary>
sealed class Autumn14 : Level
{
    const string Follows = "chick follows", IsUp = "dovre is up";
    const float Width = 8.6f, Notices = 7.5f;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1; // he stands at the lower edge then
        GameObject chick = Chick(level), path = level.Thing("dovre", "dovre"), feeler = level.Scene.Add("feeler", path);
        Collider2D solid = level.Bar(path, Width);
        Vector2 middle = level.Plan.Spot("dovre");
        feeler.Layer = GooLayers.Touchable;
        feeler.Position = new Vector3(middle, 0);
        feeler.Add(new CircleCollider2D { Radius = Notices, IsTrigger = true });
        path.Add(new Rigidbody2D { Kind = BodyKind.Static }); // so that he feels what the feeler does, and bumps
        var dovre = path.Add(new Dovre
        {
            chick = chick,
            look = path.Children[0],
            head = middle + new Vector2(0, 2.8f),
            asleep = path.FindAnywhere("dovre-asleep")!,
            awake = path.FindAnywhere("dovre-awake")!,
            dream = path.FindAnywhere("dovre-dream")!,
            solid = solid,
            yawn = level.Sound("dovre"),
        });
        path.OnTap(dovre, d => d.Mumble());
        level.Kit.OnSeen.Add(dovre, d => d.CallLater(nameof(Dovre.Mumble), 1.5f));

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
        chick.Add(new Rigidbody2D
        {
            Mass = 0.2f,
            Drag = 5,
            Freeze = Freeze2D.Rotation,
            IsSmooth = true,
        });
        chick.Add(new CircleCollider2D { Radius = 0.6f, Material = new PhysicsMaterial2D(0) });
        feeler.Layer = GooLayers.Touchable;
        feeler.Add(new CircleCollider2D { Radius = 1.5f, IsTrigger = true });
        chick.Add(new SpringJoint2D { Frequency = 3, Damping = 0.8f });
        chick.Add(new StickyTetherScript
        {
            breakDistance = 5,
            setParentKinematic = false,
            stickSound = level.Sound("peep"),
            unstickSound = level.Sound("unstick"),
            nudgeSound = level.Sound("peep"),
        });
        return chick;
    }
}
