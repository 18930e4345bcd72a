namespace Pao.Rooms.Bathroom;

/// <summary>Small hands in paint: a wall to print on with all that belongs to it, and three prints that somebody left.</summary>
static class HandPrintProps
{
    /// <summary>How large a hand is on the wall, compared to its drawing.</summary>
    const float HandSize = 0.62f;

    static readonly Animation pull = new Animation("pull")
        .Scale("", Axis.Y, (0, 1), (0.14f, 1.16f), (0.4f, 0.94f), (0.55f, 1.03f), (0.7f, 1))
        .Rotate("", (0.2f, 0), (0.5f, 6), (0.9f, -4), (1.3f, 0));

    /// <summary>Upstairs lives somebody who likes to shower others.</summary>
    static readonly Animation wash = new Animation("wash")
        .Show("elephant", (0, true), (2.6f, false)).Show("spray", (0, false), (0.4f, true), (2.1f, false))
        .Move("elephant", Axis.Y, (0, 2.6f), (0.35f, 0, Ease.OutBack), (2.25f, 0), (2.6f, 2.8f, Ease.InBack))
        .Rotate("trunk", (0.3f, 0), (0.6f, 16), (1, -16), (1.4f, 16), (1.8f, -14), (2.1f, 0))
        .Rotate("spray", (0.3f, 0), (0.6f, 16), (1, -16), (1.4f, 16), (1.8f, -14), (2.1f, 0))
        .Move("spray", Axis.X, (0.3f, 0), (0.6f, 0.4f), (1, -0.4f), (1.4f, 0.4f), (1.8f, -0.35f), (2.1f, 0))
        .Scale("spray", Axis.Y, (0.4f, 0.2f), (0.55f, 1), (0.7f, 0.92f), (0.85f, 1.04f), (1, 0.92f), (1.15f, 1.04f), (1.3f, 0.92f),
            (1.45f, 1.04f), (1.6f, 0.92f), (1.9f, 1), (2.1f, 0.3f))
        .Scale("shower-eyes", Axis.Y, (0.5f, 1), (0.6f, 0.3f), (1.9f, 0.3f), (2, 1));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        HandPrintWallController wall = AddWall(scene, room);
        foreach (string color in (string[])["yellow", "pink", "blue"])
        {
            GameObject piece = room.Piece($"bucket-{color}");
            piece.AddSound(scene.Sound(piece.Name));
            var bucket = piece.Add(new PaintBucket
            {
                handPrintWallController = wall,
                paintColor = color,
                brush = room.Piece($"brush-{color}"),
            });
            wall.paintBuckets.Add(bucket);
            piece.OnPress(bucket, b => b.On_TouchStart());
        }
        GameObject cord = room.Piece("wash-cord");
        cord.AddSound(scene.Sound("cord"));
        cord.OnPress(cord.Add(new ClearWallButton { handPrintWallController = wall }), c => c.OnTouchStart());
        Teach(cord.Need<Animator>(), "Pull", pull);
        AddHands(scene, room);
    }

    static HandPrintWallController AddWall(SceneBuilder scene, Artwork room)
    {
        GameObject wall = room.Piece("hand-wall"), shower = room.Piece("shower");
        var surface = wall.Need<SpriteRenderer>();
        // The water takes the prints beyond the wall, where they must not be seen.
        scene.Add("edge", wall).Add(new SpriteMask { Sprite = surface.Sprite });
        SpriteRenderer prints =
            scene.Add("prints", wall).Add(new SpriteRenderer { Mask = MaskMode.VisibleInside, Size = surface.Area.Size / HandSize });
        prints.LocalScale = new Vector3(HandSize);
        prints.LocalPosition = new Vector3(surface.Area.Center, 0);
        prints.GameObject.Add<DimAtNight>();

        wall.Add(new TouchArea { Area = surface.Area }); // The prints run down beyond it.
        return wall.Add(new HandPrintWallController
        {
            printHolder = prints,
            yellow = Hands("yellow"),
            pink = Hands("pink"),
            blue = Hands("blue"),
            handPrintSound = wall.AddSound(scene.Sound("hand-print")),
            waterSound = shower.AddSound(scene.Sound("shower")),
            washingAnimation = shower.Add<Animator>(a => Teach(a, "Wash", wash)),
            washingTime = wash.Length,
        });

        (Sprite, Sprite) Hands(string color) =>
            (scene.Sprite("HandPrints/hands.svg", color), scene.Sprite("HandPrints/hands.svg", color + "-flip"));
    }

    static void AddHands(SceneBuilder scene, Artwork room)
    {
        string[][] disguises =
            [["hand-1", "rooster", "moose"], ["hand-2", "octopus-hand", "nest-hand"], ["hand-3", "fish-hand", "king-hand"]];
        var memory = room.GameObject.Add<HandPrintController>();
        memory.handPrints = Array.ConvertAll(disguises, pictures =>
        {
            GameObject piece = room.Piece(pictures[0]);
            piece.AddSound(scene.Sound("hand-turn"));
            var hand = piece.AddOnTap(new HandPrintSwitcher
            {
                handSprites = Array.ConvertAll(pictures, picture => room.Piece(picture).Need<SpriteRenderer>().Sprite!),
            }, h => h.OnHandTapped());
            hand.onChange.Add(memory, m => m.Save());
            return hand;
        });
    }

    static void Teach(Animator animator, string trigger, Animation act)
    {
        animator.State("Resting").To("Busy").When(trigger);
        animator.State("Busy", act).To("Resting");
    }
}
