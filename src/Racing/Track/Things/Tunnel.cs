namespace Pao.Racing;

/// <summary>A cheese that swallows the road. Its mouth and its end stand where the tunnel begins and ends.</summary>
static class Tunnel
{
    const string Drawing = "tunnel";

    const float Headroom = 6;

    static readonly Animation chew = new Animation("chew").Scale("mouth", Axis.Y, (0, 1), (1.4f, 1.02f), (2.8f, 1))
        .Scale("rim", Axis.Y, (0, 1), (1.4f, 1.02f), (2.8f, 1)).Loop();

    static readonly Animation hide = new Animation("hide").Fade("", (0, 1), (0.35f, 0));

    static readonly Animation show = new Animation("show").Fade("", (0, 0), (0.5f, 1));

    public static GameObject MakeEntrance(ThingBuilder things)
    {
        GameObject mouth = MakeDoor(things, "mouth", TunnelDoorType.Entrance);
        GameObject rim = things.Make(Drawing, "rim", PaintOrders.Candy - 5).Children[0];
        rim.SetParent(mouth, keepWorldPlace: false);
        mouth.Add<AnimationPlayer>().Add(chew);
        mouth.Add(new TunnelRampDisableArea { left = -5, right = 3.4f });
        GameObject front = things.Hang(mouth, Drawing, "front", Vector2.Zero, PaintOrders.Candy - 4);
        Animator curtain = front.Add<Animator>(a =>
        {
            a.State("Show", show);
            a.State("Hide", hide);
        });
        GameObject within = things.Scene.Add("respawn point", mouth);
        within.LocalPosition = new Vector3(3, 1.3f, 0);
        mouth.Add(new TunnelHideFrontBehaviour
        {
            myAnim = curtain,
            myRespawnPoint = within,
            myShadowObject = things.Hang(mouth, Drawing, "darkness", Vector2.Zero, PaintOrders.TunnelWall + 4),
        });
        return mouth;
    }

    /// <summary>Day falls in through the holes.</summary>
    public static GameObject MakeExit(ThingBuilder things)
    {
        GameObject door = MakeDoor(things, "back", TunnelDoorType.Exit), rays = things.Scene.Add("day", door);
        rays.LocalPosition = new Vector3(-2, 5.2f, 0);
        door.Add(new TunnelRampDisableArea { left = -1.4f, right = 4.8f });
        GameObject beams = things.Hang(rays, "wayside", "rays", Vector2.Zero, PaintOrders.TunnelWall + 5);
        beams.LocalScale = new Vector3(-1.2f, 1.2f, 1);
        rays.Add(new ParticleSystem
        {
            Sprite = things.Scene.Sprite("Track/air.svg", "mote"),
            Rate = 4,
            Area = new Vector2(4, 4),
            SortingOrder = PaintOrders.TunnelWall + 6,
            Speed = (0.1f, 0.3f),
            Direction = (0, 360),
            Lifetime = (2, 4),
            Size = (0.04f, 0.1f),
            AlphaOverLife = [0, 0.8f, 0],
        });
        rays.Add<TunnelGodraysBehaviour>();
        return door;
    }

    /// <summary>Walls and ceiling, for tracks that have them.</summary>
    public static void Line(Settings settings, SceneBuilder scene, string land)
    {
        settings.CeilingHeadroom = Headroom;
        settings.Wall = new TrackPlane
        {
            Picture = scene.Pattern(land, "wall", isSeenLater: true),
            Height = 11,
            Raised = 6.6f,
            SortingOrder = PaintOrders.TunnelWall,
            FollowsCurve = false,
        };
        // Its drips hang lower than what stops a high jump.
        settings.Ceiling = new TrackPlane
        {
            Picture = scene.Pattern(land, "ceiling", isSeenLater: true),
            Height = 2.2f,
            Raised = 6.9f,
            SortingOrder = PaintOrders.TunnelWall + 1,
        };
    }

    static GameObject MakeDoor(ThingBuilder things, string piece, TunnelDoorType type)
    {
        GameObject door = things.Make(Drawing, piece, PaintOrders.TunnelWall + 2);
        door.Add(new BoxCollider2D
        {
            Size = new Vector2(TunnelGradualLightTransitionBehaviour.Length, 20),
            Offset = new Vector2(0, 5),
            IsTrigger = true,
        });
        door.Add(new TunnelGradualLightTransitionBehaviour { myDoorType = type });
        door.Add(new TunnelAudioSensorBehaviour { myType = type });
        return door;
    }
}
