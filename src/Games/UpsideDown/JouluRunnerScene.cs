namespace Pao.Games.UpsideDown;

/// <summary>
/// Eldur knows that he is a dragon, and that dragons fly. In this house the ceiling is somebody else's floor, so he falls up and down
/// between the neighbours and gathers what they have lost, until a dragon can do what he says.
/// </summary>
public sealed class JouluRunnerScene : GameScene
{
    /// <summary>Where feet stand: so far below the middle of the picture, and so far above it.</summary>
    const float Floor = 4.3f;

    const float Weight = 3.2f;

    protected override string Drawing => "hall.svg";

    protected override void SetUp(SceneBuilder scene, Artwork hall, GameKit kit)
    {
        View.GameObject.Add(new AudioSource
        {
            Clip = scene.Sound("polka"),
            Loop = true,
            PlayOnAwake = true,
            Volume = 0.6f,
        });
        AddHall(scene, hall);
        foreach (int side in (int[])[-1, 1])
            scene.Add("ground").Add(new BoxCollider2D { Size = new Vector2(30, 4), Offset = new Vector2(0, side * (Floor + 2)) });

        var things = new Things(scene, kit);
        var game = scene.Add(new EndlessRunnerController
        {
            Enabled = false,
            spawnFreq = 2.5f,
            pickableChancePercent = 50,
            obstacles = things.Obstacles,
            pickables = things.Pickables,
            objectSpawnPoints = [.. new[] { -Floor, Floor }.Select(height =>
            {
                GameObject place = scene.Add("spawn point");
                place.LocalPosition = new Vector3(11.8f, height, 0);
                return place;
            })],
        });
        EndlessRunnerPlayerController player = AddPlayer(scene, things, Lamps.Add(scene, kit, things));
        InFrontOfAll(scene).OnPress(player, p => p.FlipGravity());

        var host = player.Need<Dragon>();
        kit.OnSeen.Add(game, g => g.Enabled = true);
        kit.OnSeen.Add(host, h => h.Begin());
        player.OnEnding.Add(host, h => h.FlyAtLast());
        var guide = scene.Add(new Guide { player = player, game = game });
        kit.hand.Shows(guide.NextMove);
        kit.ownPlayer = guide.Play;
    }

    /// <summary>Takes all touches, also those of whatever has a collider: the dragon himself is tapped first.</summary>
    public static GameObject InFrontOfAll(SceneBuilder scene)
    {
        GameObject air = scene.Add("air");
        air.LocalPosition = new Vector3(0, 0, -5);
        air.Add(new TouchArea { Area = new RectF(-10, -6, 20, 12) });
        return air;
    }

    /// <summary>Two walls take turns, with a post in front of each joint.</summary>
    static void AddHall(SceneBuilder scene, Artwork hall)
    {
        GameObject walls = scene.Add("walls", hall.GameObject), post = hall.Piece("post");
        for (int i = 0; i < 3; i++) Place(hall.Piece(i == 1 ? "hall-2" : "hall-1"), i);
        for (int i = 0; i < 3; i++) Place(post, i - 0.5f);
        hall.Piece("hall-1").IsActive = hall.Piece("hall-2").IsActive = post.IsActive = false;
        walls.Add(new BackgroundScroller { scrollSpeed = 5, tileSize = 2 * Screen.Width / Screen.UnitsPerWorldUnit });

        void Place(GameObject piece, float screens)
        {
            GameObject part = piece.Copy(walls);
            part.LocalPosition = new Vector3(screens * Screen.Width / Screen.UnitsPerWorldUnit, 0, 0);
            part.IsActive = true;
        }
    }

    static EndlessRunnerPlayerController AddPlayer(SceneBuilder scene, Things things, SceneFadeInOut fade)
    {
        GameObject player = scene.Add("player"), graphic = scene.Add("graphic", player), look = scene.Add("look", graphic);
        var size = new Vector2(1.5f, 2.5f);
        graphic.LocalPosition = new Vector3(0, size.Y / 2 - Floor, 0);
        Character eldur = scene.Character("eldur", look);
        eldur.LocalPosition = new Vector3(0, -size.Y / 2, 0);
        GameObject ball = things.Take("ball", look);
        ball.LocalPosition = new Vector3(-0.15f, 0.4f, 0);
        ball.LocalScale = new Vector3(1.25f);
        ball.Add<Animator>(a => a.State("roll", new Animation("roll").Loop().Rotate("ball-snow", (0, 0), (1.6f, -360))));

        player.Add<Animator>(a =>
        {
            a.State("run");
            a.State("hit", new Animation("hit").At(0, nameof(Dragon.Wince))
                .Rotate("look", (0, 0), (0.45f, 360, Ease.OutQuad)).Scale("look", Axis.Y, (0, 0.7f), (0.2f, 1.1f), (0.5f, 1))).To("run");
            a.FromAnyTo("hit").When("gotHit");
        });
        Rigidbody2D body = graphic.Add(new Rigidbody2D
        {
            GravityScale = Weight,
            Freeze = Freeze2D.X | Freeze2D.Rotation,
            IsSmooth = true,
        });
        graphic.Add(new BoxCollider2D { Size = size });
        graphic.Add<EndlessRunnerCollisionChecker>();
        player.Add(new Dragon
        {
            self = eldur,
            look = look,
            request = scene.Sound("flip-press"),
            boast = scene.Sound("flip-fly"),
            truth = scene.Sound("flip-really"),
            thud = scene.Sound("thud"),
        });
        return player.Add(new EndlessRunnerPlayerController
        {
            rigidbodies = [body],
            powerUpGraphics = ball,
            fade = fade,
            flipSounds = [scene.Sound("down"), scene.Sound("up")],
            hitSounds = [scene.Sound("hit-1"), scene.Sound("hit-2"), scene.Sound("hit-3")],
            pickupSounds = [scene.Sound("paper-1"), scene.Sound("paper-2")],
        });
    }
}
