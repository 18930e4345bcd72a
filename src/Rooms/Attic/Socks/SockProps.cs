using Mox.Kaprio;

namespace Pao.Rooms.Attic;

/// <summary>Single socks, the machine that knows where the others went, and a drawer where some still live.</summary>
static class SockProps
{
    const int Socks = 6, YellowSocks = 3;

    /// <summary>How high a sock's foot is, and half the width of its leg.</summary>
    const float Foot = 0.36f, Leg = 0.19f;

    static readonly Animation wash = new Animation("wash").Rotate("washing", (0, 0), (7, -360, Ease.Linear)).Loop();

    static readonly Animation spin = new Animation("spin")
        .Sound(0, "washing")
        .Rotate("washing", (0, 0), (2.2f, -1800, Ease.InOutQuad))
        .Rotate("", (0, 0), (0.3f, 1), (0.45f, -1), (0.6f, 1.5f), (0.75f, -1.5f), (0.9f, 2), (1.05f, -2), (1.2f, 2), (1.35f, -2), (1.5f, 2),
            (1.65f, -1.5f), (1.8f, 1), (2, 0))
        .Move("", Axis.Y, (0.9f, 0), (1, 0.08f), (1.1f, 0), (1.25f, 0.08f), (1.35f, 0), (1.5f, 0.06f), (1.6f, 0));

    /// <summary>The machine spits a sock out: not that one again.</summary>
    static readonly Animation spit = new Animation("spit")
        .Sound(0, "machine-gulps").Sound(0.5f, "pop").Sound(1.65f, "machine-slurps")
        .Scale("drum", (0, 1), (0.4f, 1.07f), (0.5f, 0.95f), (0.75f, 1))
        .Scale("sock-pipe", Axis.X, (0, 1), (0.3f, 1.15f), (0.5f, 0.9f), (0.7f, 1), (1.6f, 1), (1.75f, 1.2f), (2, 1))
        .Show("spat-sock", (0, false), (0.5f, true), (1.75f, false))
        .Move("spat-sock", Axis.Y, (0.5f, -0.4f), (1.05f, 1.7f, Ease.OutQuad), (1.7f, -0.3f, Ease.InQuad))
        .Rotate("spat-sock", (0.5f, 0), (1.7f, 360, Ease.Linear))
        .Scale("spat-sock", (0.5f, 0.5f), (0.7f, 1.2f), (1.5f, 1.1f), (1.75f, 0.5f));

    /// <summary>Down the pipe, round and round, and a shiver of delight.</summary>
    static readonly Animation suck = new Animation("suck")
        .At(0, nameof(SockMachineController.PlaySuckingSound))
        .At(1.5f, nameof(SockMachineController.PlayIdleSound))
        .At(3.6f, nameof(SockMachineController.ShakeDrawer))
        .Scale("sock-pipe", Axis.X, (0, 1), (0.2f, 1.2f), (0.4f, 0.9f), (0.6f, 1.25f), (0.8f, 0.9f), (1, 1.2f), (1.3f, 1))
        .Scale("drum", (1, 1), (1.25f, 1.09f, Ease.OutBack), (1.5f, 0.97f), (1.7f, 1), (3.5f, 1), (3.65f, 1.05f), (4, 1))
        .Rotate("washing", (0, 0), (1.2f, -200), (3.6f, -2520, Ease.InOutQuad))
        .Rotate("", (1.5f, 0), (1.7f, 1.5f), (1.9f, -1.5f), (2.1f, 2), (2.3f, -2), (2.5f, 2), (2.7f, -2), (2.9f, 2), (3.1f, -1.5f),
            (3.3f, 1), (3.5f, 0))
        .Lasts(4.4f);

    static readonly Animation breathe = new Animation("breathe")
        .Rotate("sompa-head", (0, 0), (1.6f, 6), (3.4f, 0)).Scale("sompa-shell", Axis.Y, (0, 1), (1.7f, 1.04f), (3.4f, 1)).Loop();

    /// <summary>One more for the only foot.</summary>
    static readonly Animation cheer = new Animation("cheer")
        .Sound(0, "sompa-cheers")
        .Hop("", 0, 0.4f, 0.4f).Hop("", 0.4f, 0.8f, 0.4f).Hop("", 0.8f, 1.2f, 0.25f)
        .Rotate("sompa-head", (0, 0), (0.2f, 20), (0.4f, -15), (0.6f, 20), (0.8f, -15), (1.1f, 10), (1.5f, 0))
        .Rotate("sompa-shell", (0, 0), (0.2f, -14), (0.6f, 14), (1, -10), (1.4f, 0))
        .Squash("", 1.2f, 0.15f);

    static readonly Animation open = new Animation("open")
        .At(0, nameof(SockDrawerController.playDrawerSound))
        .At(0.3f, nameof(SockDrawerController.PlaySockSound_1))
        .At(0.7f, nameof(SockDrawerController.PlaySockSound_2))
        .At(1.1f, nameof(SockDrawerController.PlaySockSound_3))
        .Move("drawer-top", Axis.Y, (0, 0), (0.2f, -0.16f, Ease.OutBack)).Scale("drawer-top", (0, 1), (0.2f, 1.12f, Ease.OutBack))
        .Rotate("", (0.3f, 0), (0.4f, 2), (0.55f, -1), (0.7f, 0), (0.8f, -2), (0.95f, 1), (1.1f, 0), (1.2f, 2.5f), (1.35f, -1.5f),
            (1.5f, 0));

    static readonly Animation close = new Animation("close")
        .At(0, nameof(SockDrawerController.playDrawerSound))
        .Move("drawer-top", Axis.Y, (0, -0.16f), (0.2f, 0, Ease.InQuad)).Scale("drawer-top", (0, 1.12f), (0.2f, 1, Ease.InQuad))
        .Squash("", 0.2f, 0.03f);

    public static void Add(SceneBuilder scene, Artwork room)
    {
        // Down to its window: many a child puts a sock in there.
        BoxCollider2D mouth = scene.Add("sock-mouth", room.Piece("sock-machine"))
            .Add(new BoxCollider2D { IsTrigger = true, Size = new Vector2(0.8f, 3.7f), Offset = new Vector2(0, -1.7f) });
        mouth.GameObject.Layer = Sock.Layer;
        mouth.LocalPosition = room.Piece("spat-sock").LocalPosition + new Vector3(0, -0.1f, 0);

        Prop sompa = room.Prop("sompa", breathe, cheer);
        sompa.Need<Animator>().FromAnyTo(cheer.Name).When("Happy");

        SockMachineController machine = AddMachine(scene, room);
        var line = scene.Add("socks", room.GameObject).Add(new SockController
        {
            sockMachineHolder = machine,
            sockMachineHit = mouth,
            characterSompa = sompa.Need<Animator>(),
        });
        for (int number = 1; number <= Socks; number++)
        {
            Sock sock = AddSock(scene, room, number, line);
            line.sockList.Add(sock);
            line.sockHomeList.Add(AddHome(scene, room, sock));
        }
        AddDrawer(scene, room);
    }

    static Sock AddSock(SceneBuilder scene, Artwork room, int number, SockController line)
    {
        GameObject piece = room.Piece($"sock-{number}");
        piece.Layer = Sock.Layer;
        RectF area = piece.Need<SpriteRenderer>().Area;
        piece.Add<TouchArea>();
        piece.Add(new PolygonCollider2D
        {
            Points =
            [
                new(-Leg, area.Y), new(area.Right, area.Y), new(area.Right, area.Y + Foot), new(Leg, area.Y + Foot), new(Leg, area.Far),
                new(-Leg, area.Far),
            ],
        });
        var sock = piece.Add(new Sock
        {
            sockController = line,
            dragLoopFX = AddSound(scene, piece, "sock-dangles"),
            grabSound = scene.Sound($"sock-{number}"),
            clickSound = scene.Sound("peg"),
        });
        sock.dragLoopFX.Loop = true;
        sock.Need<Rigidbody2D>().AngularDrag = 3;
        return sock;
    }

    static SockHome AddHome(SceneBuilder scene, Artwork room, Sock sock)
    {
        GameObject peg = scene.Add($"home of {sock.GameObject.Name}", room.GameObject);
        // Behind the socks, or it would take the finger's touches.
        peg.SiblingIndex = 0;
        peg.LocalPosition = sock.LocalPosition;
        peg.Layer = Sock.Layer;
        peg.Add(new BoxCollider2D { IsTrigger = true, Size = new Vector2(0.5f, 0.6f) });
        return peg.Add<SockHome>();
    }

    static SockMachineController AddMachine(SceneBuilder scene, Artwork room)
    {
        GameObject body = room.Prop("sock-machine", wash, spin, spit).GameObject;
        Animator animator = body.Need<Animator>();
        animator.State(SockMachineController.Sucking, suck).To(Prop.Rest).Fade(0.25f);
        animator.FromAnyTo(SockMachineController.Sucking).When(SockMachineController.Suck);
        GameObject drawer = room.Piece("machine-drawer");
        return body.Add(new SockMachineController
        {
            anim = animator,
            drawer = drawer,
            suckSound = AddSound(scene, body, "machine-slurps"),
            idleSound = AddSound(scene, body, "washing"),
            screamSound = AddSound(scene, body, null),
            drawerAudio = AddSound(scene, drawer, "soap-rattles"),
            sockScreams = new SimpleAudio(scene.Sound("sock-screams-1"), scene.Sound("sock-screams-2"), scene.Sound("sock-screams-3")),
        });
    }

    static void AddDrawer(SceneBuilder scene, Artwork room)
    {
        GameObject chest = room.Piece("sock-drawer");
        int[] numbers = [.. Enumerable.Range(1, YellowSocks)];
        chest.AddOnTap(new SockDrawerController
        {
            yellowSockAudioSource = AddSound(scene, chest, null),
            drawerSound = AddSound(scene, chest, "drawer"),
            yellowSockHolders = [.. numbers.Select(number => room.Piece($"yellow-sock-{number}"))],
            yellowSockSounds = [.. numbers.Select(number => scene.Sound($"yellow-sock-{number}"))],
            sockAudioSources =
                [AddSound(scene, chest, "rummage-1"), AddSound(scene, chest, "rummage-2"), AddSound(scene, chest, "rummage-3")],
        }, d => d.TouchStart());
        Animator animator = chest.Need<Animator>();
        animator.State("Closed");
        animator.State("Opened", open);
        animator.State("Closing", close).To("Closed");
        animator.FromAnyTo("Opened").When("Open");
        animator.FromAnyTo("Closing").When("Close");
    }

    static AudioSource AddSound(SceneBuilder scene, GameObject on, string? clip) =>
        scene.Add(clip ?? "voice", on).AddSound(clip is null ? null : scene.Sound(clip));
}
