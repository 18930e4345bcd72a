namespace Pao.Rooms.Attic;

/// <summary>A mountain of pillows, and a room to throw them through.</summary>
static class PillowProps
{
    /// <summary>So far from the drawing's left edge they fly at most: from where the pile lies, one still sees them.</summary>
    const float LeftEnd = 13.5f;

    /// <summary>Their sizes in the drawing, where they lie upright.</summary>
    static readonly float[] sizes = [1.05f, 1.05f, 1, 0.95f, 0.9f];

    static readonly Vector2[] outline =
        [new(-0.8f, -0.47f), new(0.8f, -0.47f), new(0.88f, -0.39f), new(0.88f, 0.39f), new(0.8f, 0.47f), new(-0.8f, 0.47f),
            new(-0.88f, 0.39f), new(-0.88f, -0.39f)];

    /// <summary>Soft, but not so soft that nothing would bounce.</summary>
    static readonly PhysicsMaterial2D down = new(Friction: 0.7f, Bounce: 0.35f);

    public static void Add(SceneBuilder scene, Artwork room)
    {
        (float left, float right, float ground, float roof) = (room.Area.X + LeftEnd, room.Area.Right - 0.2f, -4.6f, 5);
        EdgeCollider2D floor = scene.Add("Floor", room.GameObject).Add(new EdgeCollider2D
        {
            IsClosed = true,
            Points = [new(left, ground), new(right, ground), new(right, roof), new(left, roof)],
        });
        floor.GameObject.Layer = Pillow.Layer;

        var pile = scene.Add("pillows", room.GameObject).Add(new PillowController { floor = floor });
        for (int number = 1; number <= sizes.Length; number++) pile.pillowList.Add(AddPillow(scene, room, number, pile));
    }

    static Pillow AddPillow(SceneBuilder scene, Artwork room, int number, PillowController pile)
    {
        GameObject piece = room.Piece($"pillow-{number}");
        piece.Layer = Pillow.Layer;
        piece.Add(new Rigidbody2D { AngularDrag = 1.5f });
        piece.Add(new PolygonCollider2D { Points = Array.ConvertAll(outline, point => point * sizes[number - 1]), Material = down });
        piece.AddSound(scene.Sound(piece.Name));
        var pillow = piece.Add(new Pillow
        {
            cover = room.Piece($"cover-{number}").Need<SpriteRenderer>(),
            collisionAnimation = room.Piece($"puff-{number}"),
            pillowController = pile,
        });
        pillow.cover.SortingOrder = number;
        Animator animator = pillow.Need<Animator>();
        animator.State("Lying");
        animator.State("Collision", Feathers(number)).To("Lying");
        animator.FromAnyTo("Collision").When("Collision");
        // The cover lies where it is seen to lie; the outline for physics would be behind everything.
        pillow.cover.GameObject.Add<LetsSwipesPass>();
        pillow.cover.GameObject.OnTap(pillow, p => p.OnTap())
            .OnDragStart(pillow, (p, gesture) => p.OnDragStart(gesture))
            .OnDrag(pillow, (p, gesture) => p.OnDrag(gesture))
            .OnDragEnd(pillow, (p, gesture) => p.OnDragEnd(gesture));
        return pillow;
    }

    static Animation Feathers(int number)
    {
        Animation puff = new Animation("feathers").Show($"puff-{number}", (0, true), (1.6f, false))
            .At(1.6f, nameof(Pillow.ResetTimelineAnimation));
        for (int i = 1; i <= 3; i++)
        {
            float side = i - 2 + 0.2f;
            string feather = $"feather-{number}-{i}";
            puff.Move(feather, (0, 0, 0), (0.25f, side * 0.9f, 1 + 0.2f * i, Ease.OutQuad), (0.7f, side * 0.6f, 0.8f),
                (1.15f, side * 1.2f, 0.4f), (1.6f, side * 0.9f, 0))
                .Rotate(feather, (0, 0), (0.25f, 60), (0.7f, -30), (1.15f, 40), (1.6f, -10))
                .Fade(feather, (0, 1), (1.2f, 1), (1.6f, 0));
        }
        return puff;
    }
}
