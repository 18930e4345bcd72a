namespace Pao.Games.SpringToy;

/// <summary>A swing with far too much spring, and everybody on it is made of the same.</summary>
public sealed class MainScene : GameScene
{
    static readonly string[] riders = ["elephant", "frog"];

    static readonly Color[] skins = [new(65, 112, 155), new(79, 127, 78)];

    /// <summary>Where the limbs may fly, and the seat, so that whoever sits on it is seen.</summary>
    static readonly RectF picture = new(-8.6f, -4.8f, 17.2f, 9), room = new(-6.2f, -4, 12.4f, 4.6f);

    const float ShortestPull = 2;

    static readonly Color iron = new(212, 135, 58);

    protected override string Drawing => "swing.svg";

    string Rider => riders[Level % riders.Length];

    protected override void SetUp(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        kit.isToy = true;
        GameObject seat = AddSwing(scene, garden);
        garden.Piece("shade").Add(new FollowX { target = seat });

        GameObject head = AddLimb($"{Rider}-head", new(0, -0.95f), new(0, 2.3f), 1.9f, weight: -1, note: 7);
        head.Add<TouchArea>(); // The ears, too.
        AddNeck(head, new(0, -0.9f), new(0, 1.5f));
        GameObject left = AddArm("cymbal-1", -1), right = AddArm("cymbal-2", 1);
        left.Add(new Cymbal { other = right, clash = scene.Sound("clash") });
        AddLeg("boot-1", -1);
        AddLeg("boot-2", 1);
        AddFace(garden, seat, head);
        AddBirds(garden, seat);
        garden.Piece("tree").OnTap(seat.Need<Boing>(), b => b.Creak()).OnTap(seat.Need<Boing>(), b => b.Jump());
        AddQueue(scene, garden, seat);

        GameObject far = scene.Add("far enough");
        far.LocalPosition = new Vector3(4.5f, -2.5f, 0);
        // The head may swing there by itself.
        kit.hand.Shows(() => head.Position.X < far.Position.X - ShortestPull ? new Hint(head, far) : null);
        kit.OnSeen.Add(seat.Need<Boing>(), b => b.Jump());

        GameObject AddArm(string cymbal, int side)
        {
            GameObject arm = AddLimb(cymbal, default, new(side * 3, 1.4f), 1.5f, weight: 0, note: side < 0 ? 2 : 3);
            AddNeck(arm, default, new(side * 0.85f, 1));
            return arm;
        }

        void AddLeg(string boot, int side)
        {
            GameObject leg = AddLimb(boot, new(0, 0.4f), new(side * 0.92f, -1.3f), 1.7f, weight: 0.3f, note: side < 0 ? 0 : 1);
            AddNeck(leg, new(0, 0.35f), new(side * 0.6f, -0.1f));
        }

        // Held by a spring to its own place on the seat, it always finds back.
        GameObject AddLimb(string piece, Vector2 grip, Vector2 place, float frequency, float weight, int note)
        {
            GameObject limb = garden.Piece(piece);
            MakeBody(scene, limb, mass: 0.3f, note);
            limb.Need<Rigidbody2D>().GravityScale = weight;
            limb.Add(new Fence { area = picture });
            limb.Add(new CircleCollider2D { Radius = 0.95f, IsTrigger = true });
            limb.Add(new SpringJoint2D
            {
                ConnectedBody = seat.Get<Rigidbody2D>(),
                Anchor = grip,
                ConnectedAnchor = place,
                Distance = 0,
                Frequency = frequency,
                Damping = 0.09f,
            });
            var drag = limb.Add<SpringDrag>();
            return limb.OnDragStart(drag, (d, g) => d.TouchStart(g)).OnDrag(drag, (d, g) => d.TouchDown(g))
                .OnDragEnd(drag, (d, g) => d.TouchUp(g));
        }

        void AddNeck(GameObject limb, Vector2 grip, Vector2 shoulder) =>
            AddCoil(scene, skins[Level % skins.Length], 0.16f, 7, seat, shoulder, limb, grip);
    }

    static GameObject AddSwing(SceneBuilder scene, Artwork garden)
    {
        GameObject seat = garden.Piece("seat"), tree = garden.Piece("tree");
        MakeBody(scene, seat, mass: 4, note: 0);
        seat.Add(new BoxCollider2D { Size = new Vector2(4.2f, 0.9f), IsTrigger = true });
        seat.Add(new CircleCollider2D { Radius = 0.9f, Offset = new Vector2(0, 0.8f), IsTrigger = true });
        foreach (int side in (int[])[-1, 1])
        {
            var hook = new Vector2(side * 1.88f, 3.45f);
            var end = new Vector2(side * 1.85f, 0);
            seat.Add(new SpringJoint2D
            {
                Anchor = end,
                ConnectedAnchor = hook,
                Frequency = 0.9f,
                Damping = 0.05f,
            });
            Vector3 branch = tree.ToLocal(new Vector3(hook, 0));
            AddCoil(scene, iron, 0.2f, 14, tree, new Vector2(branch.X, branch.Y), seat, end);
        }
        seat.Add(new Fence { area = room });
        var player = seat.Add<PlayerController>();
        return seat.OnDragStart(player, (p, g) => p.TouchStart(g)).OnDrag(player, (p, g) => p.TouchMove(g))
            .OnDragEnd(player, (p, g) => p.TouchEnd(g));
    }

    static void MakeBody(SceneBuilder scene, GameObject piece, float mass, int note)
    {
        piece.PutAt(2);
        piece.Add(new Rigidbody2D
        {
            Mass = mass,
            Drag = 0.3f,
            AngularDrag = 2.5f,
            IsSmooth = true,
        });
        piece.Add(new TargetJoint2D { Frequency = 4, Damping = 0.7f });
        piece.Add<TakenAtOnce>();
        var boing = piece.Add(new Boing { lowest = note, boing = scene.Sound("boing"), creak = scene.Sound("creak") });
        piece.OnDragStart(boing, (b, _) => b.Creak()).OnDragEnd(boing, (b, _) => b.LetGo());
    }

    static void AddCoil(SceneBuilder scene, Color color, float radius, int turns, GameObject from, Vector2 start, GameObject to,
        Vector2 end) =>
        scene.Add("coil").Add(new Coil
        {
            from = from,
            to = to,
            start = new Vector3(start, 0),
            end = new Vector3(end, 0),
            radius = radius,
            turns = turns,
        }, c =>
        {
            LineRenderer line = c.Need<LineRenderer>();
            line.Color = color;
            line.Width = 0.1f;
            line.UsesWorldSpace = true;
            line.HasRoundEnds = true;
            line.SortingOrder = 1;
        });

    void AddFace(Artwork garden, GameObject seat, GameObject head)
    {
        foreach (string rider in riders)
            foreach (string part in (string[])["head", "body"])
                garden.Piece($"{rider}-{part}").IsActive = rider == Rider;
        head.Add(new Thrill
        {
            calm = garden.Piece($"{Rider}-calm"),
            wild = garden.Piece($"{Rider}-wild"),
            seat = seat.Need<Rigidbody2D>(),
        });
    }

    static void AddBirds(Artwork garden, GameObject seat)
    {
        Prop[] birds = [.. Enumerable.Range(1, 3).Select(i => garden.Prop($"bird-{i}", Birds.Sit, Birds.Sing(i)))];
        for (int i = 1; i <= birds.Length; i++) garden.Piece($"bird-{i}-eye").Add<Blinking>();
        seat.Add(new Earthquake { birds = birds });
    }

    /// <summary>Somebody is always waiting for their turn.</summary>
    void AddQueue(SceneBuilder scene, Artwork garden, GameObject seat)
    {
        string next = riders[(Level + 1) % riders.Length];
        GameObject bench = garden.Piece("queue");
        Sit("body", new Vector3(0, 0.78f, 0));
        Sit("head", new Vector3(0, 2.4f, 0));
        garden.Prop("queue", Birds.Wait, Birds.Plead);
        bench.OnTap(seat.Need<PlayerController>(), p => p.Restart());

        void Sit(string part, Vector3 place)
        {
            GameObject copy = garden.Piece($"{next}-{part}").Copy(bench);
            copy.IsActive = true;
            copy.LocalPosition = place;
            copy.LocalScale = new Vector3(0.7f);
        }
    }
}
