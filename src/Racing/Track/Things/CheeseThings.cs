namespace Pao.Racing;

/// <summary>In the cellar: holes with somebody in them, a bell, and a grater that makes a fine bridge.</summary>
static class CheeseThings
{
    const string Drawing = "cheese-things";

    /// <summary>The back of the grater.</summary>
    static readonly Vector2[] bridge =
        [new(-0.3f, -0.1f), new(1.2f, 0.68f), new(2.6f, 0.92f), new(4.2f, 0.94f), new(5.6f, 0.72f), new(7.2f, -0.1f)];

    static readonly Animation peep = new Animation("peep")
        .Move("eyes", Axis.X, (0, -0.08f), (1.2f, -0.08f), (1.4f, 0.1f), (2.6f, 0.1f), (2.8f, -0.08f)).Loop();

    static readonly Animation hide = new Animation("hide").Sound(0, "mouse").Scale("eyes", (0, 1), (0.15f, 1.4f), (0.3f, 0))
        .Show("lid", (0, false), (0.3f, true), (1.6f, false))
        .Squash("small", 0.3f, 0.12f).Scale("eyes", (1.6f, 0), (1.9f, 1, Ease.OutBack));

    static readonly Animation hang = new Animation("hang").Rotate("bell", (0, -3), (1, 3), (2, -3)).Loop();

    static readonly Animation ring = new Animation("ring").Sound(0, "bell").Swing("bell", 32, 2.2f)
        .Rotate("clapper", (0, 0), (0.15f, -30), (0.4f, 30), (0.7f, -24), (1, 18), (1.4f, -8), (1.8f, 0));

    static readonly Animation rattle = new Animation("rattle").Sound(0, "grater")
        .Rotate("large", (0, 0), (0.05f, 0.8f), (0.1f, -0.8f), (0.15f, 0.8f), (0.2f, -0.8f), (0.25f, 0.8f), (0.3f, -0.8f), (0.4f, 0));

    public static LandThings Make(ThingBuilder things)
    {
        var hole = things.Make(new TouchableObjectBehaviour(), Drawing, "small", peep, hide);
        hole.AnswersVehicles();
        var bell = things.Make(new TouchableObjectBehaviour(), Drawing, "middle", hang, ring);
        bell.AnswersVehicles();
        var grater = things.Make(new TouchableObjectBehaviour(), Drawing, "large", null, rattle);
        grater.AddFeeler(new Vector2(4, 2), 1, x: 3.5f);
        grater.GameObject.Add(new CollidableItemBehaviour { recoverDelay = 0.5f });
        var deck = things.Scene.Add(Ground.Name, grater.GameObject)
            .Add(new EdgeCollider2D { Points = bridge, Material = Ground.Material });
        deck.GameObject.Add(new EffectOnCollisionOverrideEffect { collisionEffect = CommonThings.Burst(things, "spark", 6) });
        Rigidbody2D[] crumbs = [.. new[] { 2.2f, 3.4f, 4.5f }.Select(x => LeaveCrumb(things, grater.GameObject, x))];
        AddSwitch(-3.5f, BridgeSwitchBehaviour.SwitchType.SwitchOn);
        AddSwitch(13.2f, BridgeSwitchBehaviour.SwitchType.SwitchOff);
        return new(hole.GameObject, bell.GameObject, grater.GameObject, things.Make(Drawing, "backdrop", PaintOrders.Backdrop),
            Wayside.MakeLamp(things));

        void AddSwitch(float x, BridgeSwitchBehaviour.SwitchType type)
        {
            GameObject place = things.Scene.Add(type.ToString(), grater.GameObject);
            place.LocalPosition = new Vector3(x, 2, 0);
            place.Add(new BoxCollider2D { Size = new Vector2(0.5f, 6), IsTrigger = true });
            place.Add(new BridgeSwitchBehaviour { myType = type, myColliders = [deck], myLooseBits = [.. crumbs] });
        }
    }

    /// <summary>Somebody has grated here before.</summary>
    static Rigidbody2D LeaveCrumb(ThingBuilder things, GameObject grater, float x)
    {
        GameObject crumb = things.Hang(grater, "wayside", "cheese", new Vector2(x, 1.15f), PaintOrders.Candy);
        crumb.Add(new CircleCollider2D { Radius = 0.2f });
        crumb.Add<MeetsRoadOnly>();
        return crumb.Add(new Rigidbody2D { Kind = BodyKind.Static, Mass = 0.3f });
    }
}
