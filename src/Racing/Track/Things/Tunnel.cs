namespace Pao.Racing;

/// <summary>A cheese that swallows the road. Its mouth and its end stand where the tunnel begins and ends.</summary>
static class Tunnel
{
    const string Drawing = "tunnel";

    const float Headroom = 6;

    static readonly Animation chew = new Animation("chew").Scale("mouth", Axis.Y, (0, 1), (1.4f, 1.02f), (2.8f, 1))
        .Scale("rim", Axis.Y, (0, 1), (1.4f, 1.02f), (2.8f, 1)).Loop();

    public static GameObject MakeEntrance(ThingBuilder things)
    {
        GameObject mouth = MakeDoor(things, "mouth", isExit: false), rim = things.Make(Drawing, "rim", PaintOrders.Candy - 5).Children[0];
        rim.SetParent(mouth, keepWorldPlace: false);
        mouth.Add<AnimationPlayer>(p => p.Add(chew));
        return mouth;
    }

    public static GameObject MakeExit(ThingBuilder things) => MakeDoor(things, "back", isExit: true);

    /// <summary>Walls and ceiling, for tracks that have them.</summary>
    public static void Line(Settings settings, SceneBuilder scene, string land)
    {
        settings.CeilingHeadroom = Headroom;
        settings.Wall = new TrackPlane { Picture = scene.Pattern(land, "wall", isSeenLater: true), Height = 11, Raised = 6.6f,
            SortingOrder = PaintOrders.TunnelWall };
        // Its drips hang lower than what stops a high jump.
        settings.Ceiling = new TrackPlane { Picture = scene.Pattern(land, "ceiling", isSeenLater: true), Height = 2.2f, Raised = 6.9f,
            SortingOrder = PaintOrders.TunnelWall + 1 };
    }

    static GameObject MakeDoor(ThingBuilder things, string piece, bool isExit)
    {
        GameObject door = things.Make(Drawing, piece, PaintOrders.TunnelWall + 2);
        door.Add<BoxCollider2D>(box =>
            (box.Size, box.Offset, box.IsTrigger) = (new Vector2(TunnelDoorBehaviour.Length, 20), new Vector2(0, 5), true));
        door.Add<TunnelDoorBehaviour>(d => d.isExit = isExit);
        return door;
    }
}
