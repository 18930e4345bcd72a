namespace Pao.Games.Climbing;

/// <summary>The nest that is worth the climb.</summary>
static class Top
{
    const float Depth = 8;

    static readonly Animation sleep = new Animation("sleep")
        .Rotate("", (0, 0), (1, 4), (2, 0), (3, -4), (4, 0)).Loop();

    /// <summary>Somebody in there wants to come out.</summary>
    static readonly Animation knock = new Animation("knock").Sound(0, "door").Sound(0.7f, "peep").Swing("", 14, 1.2f)
        .Squash("", 0.6f, 0.1f);

    /// <summary>What the tree carries on its top edge.</summary>
    public static GameObject Build(SceneBuilder scene, Artwork parts, GameObject world)
    {
        GameObject top = scene.Add("Top", world);
        // Until the tree has grown nobody shall touch it.
        top.LocalPosition = new Vector3(0, 100, Depth);
        foreach ((string piece, float depth) in (ReadOnlySpan<(string, float)>)[("crown", 3), ("nest-back", 2), ("nest-front", -2)])
            Put(parts.Piece(piece), top, new Vector3(0, 0.7f, depth));
        Put(parts.Prop("egg", sleep, knock).GameObject, top, new Vector3(0, 0.75f, 0));

        GameObject finish = scene.Add("finish", top);
        finish.Tag = "Finish";
        finish.LocalPosition = new Vector3(0, 0.9f, 0);
        finish.Add(new CircleCollider2D { Radius = 1.5f, IsTrigger = true });
        scene.Add("lookout", top).LocalPosition = new Vector3(0, -0.3f, 0);
        scene.Add("wind", top)
            .Add(new AudioSource { Clip = scene.Sound("wind"), Loop = true, PlayOnAwake = true }).GameObject.Add<Wind>();
        return top;
    }

    public static StretchyEndController AddEnding(SceneBuilder scene, Artwork parts, GameObject top, GameKit kit)
    {
        GameObject guest = scene.Add("guest", top), cloud = scene.Add("cores", top);
        guest.LocalPosition = new Vector3(0, 0.45f, 0);
        Put(parts.Piece("shell"), guest, new Vector3(1.35f, 0.3f, 0));
        cloud.LocalPosition = new Vector3(0, 8, -4);
        Character pytt = scene.Friend("pytt", guest);
        GameObject chick = Put(parts.Piece("chick"), pytt.Piece("head"), new Vector3(0, 2.1f, 0));
        chick.LocalScale = new Vector3(1.4f);
        guest.Add(new NestGuest { pytt = pytt, chick = chick, peep = scene.Sound("peep") });
        guest.Add<Animator>(a =>
        {
            a.State("sit");
            a.State("celebrate", new Animation("celebrate").At(0, nameof(NestGuest.Rejoice)).Lasts(0.5f)).To("sit").AtEnd();
            a.FromAnyTo("celebrate").When("celebrate");
        });
        guest.IsActive = false;

        GameObject core = parts.Piece("core");
        core.Add(new Rigidbody2D { GravityScale = 0.8f, AngularVelocity = 90 });
        return scene.Add(new StretchyEndController
        {
            kit = kit,
            endNupsa = guest,
            endBall = top.Find("egg")!,
            playAgainButton = kit.again,
            eatenApple = core,
            spawnPoint = cloud,
            spawnSound = scene.Sound("core"),
            fanfareSound = scene.Sound("hatched"),
            pytt = pytt,
            outroVO = scene.Sound("climb-top"),
        });
    }

    static GameObject Put(GameObject piece, GameObject parent, Vector3 place)
    {
        piece.SetParent(parent);
        piece.LocalPosition = place;
        piece.IsActive = true;
        return piece;
    }
}

/// <summary>Pytt in the nest, and the chick that takes his head for its mother.</summary>
public sealed class NestGuest : Component
{
    public required Character pytt;
    public required GameObject chick;
    public required Clip peep;

    public void Rejoice()
    {
        pytt.Show(Feeling.Joy, 2, aloud: true);
        chick.PunchScale(0.3f, 0.6f);
        Sound.Play(peep);
    }
}
