namespace Pao.Games.SlidingPuzzle;

/// <summary>A gallery whose pictures fall to pieces whenever its keeper sneezes. Put together again, they come to life.</summary>
public sealed class SlidingPuzzleScene : GameScene
{
    /// <summary>Of the picture in its frame, in world units.</summary>
    const float Width = 7.44f;

    /// <summary>Beside the picture, not on it.</summary>
    const float ButtonsAt = 8.3f;

    const float FarAway = 3000, Apart = 20;

    /// <summary>Seconds until the hand shows the next tile. The smallest follow it from the first to the last.</summary>
    const float TimeToThink = 5;

    /// <summary>What they sound like is heard as they come to life.</summary>
    static readonly (Action<SceneBuilder, LivingPicture> Paint, int GridSize, string Sound)[] pictures =
    [
        (Paintings.Balloon, 2, "burner"),
        (Paintings.Moon, 3, "rocket"),
        (Paintings.Cake, 3, "candles"),
        (Paintings.Whale, 3, "whale"),
        (Paintings.Tea, 3, "tea"),
    ];

    protected override string Drawing => "gallery.svg";

    protected override void SetUp(SceneBuilder scene, Artwork gallery, GameKit kit)
    {
        Character host = scene.Friend("tirra", gallery.Piece("guide"));
        Host.Teach(host.Need<Animator>());

        gallery.Prop("bust-head", null, GalleryLife.WakeUp);

        GameObject board = scene.Add("Puzzle");
        SoundShelf.Fill(scene, board);
        board.LocalPosition = gallery.Piece("board").LocalPosition;
        var flow = board.Add(new SlidingPuzzleGameFlow
        {
            puzzles = [.. pictures
                .Select((picture, i) => MakePuzzle(scene, Frame(scene, i, picture.Paint, picture.Sound), picture.GridSize))],
            kit = kit,
            character = host,
            nextButton = kit.next,
            print = gallery.Piece("print").Add(new SpriteRenderer { Size = new Vector2(2.76f) }),
            ending = Friends(scene),
            bust = gallery.Piece("bust"),
            endParticles = kit.confetti,
            introClip = scene.Sound("sneeze"),
            nextPuzzleClip = scene.Sound("next"),
            outroClip = scene.Sound("applause"),
            outroVO = scene.Sound("thanks"),
            resetButton = ResetButton(scene, kit),
        });
        flow.resetButton.OnTap(flow, f => f.ResetPuzzle()).Add<OnlyTapped>();
        GameObject mess = gallery.Piece("mess");
        mess.ShrinkOnPress().OnTap(flow, (f, picture) => f.AskToLeave(picture), mess).Add<OnlyTapped>();
        gallery.Piece("poster").Tickles(scene.Sound("squeak"), 8);
        host.GameObject.OnTap(flow, f => f.SkipIntro());
        (kit.buttonsAt.X, kit.hand.patience) = (ButtonsAt, TimeToThink);
        kit.OnSeen.Add(flow, f => f.Sneeze());
        kit.next.OnTap(flow, f => f.NextPuzzle());
        kit.again.OnTap(flow, f => f.RestartGame());
    }

    static GameObject MakePuzzle(SceneBuilder scene, LivingPicture picture, int gridSize)
    {
        GameObject puzzle = scene.Add("puzzle"), piece = scene.Add("piece", puzzle), mouse = scene.Add("mouse", puzzle);
        puzzle.IsActive = piece.IsActive = false;
        piece.Add<SpriteRenderer>();
        piece.OnPress(piece.Add<SlidingPuzzlePiece>(), p => p.ChangePlaces());
        Artwork lodger = scene.Draw("mouse.svg", mouse, "day");
        lodger.GameObject.LocalScale = new Vector3(Width / gridSize / lodger.Area.Width);
        lodger.Piece("eyes").Add<Blinking>();
        lodger.Prop("body", null, GalleryLife.Squeak);
        var controller = puzzle.Add(new SlidingPuzzleController
        {
            picture = picture,
            image = picture.CutInto(gridSize),
            gridSize = gridSize,
            pieceScaleTune = Width / gridSize,
            piecePrefab = piece,
            mouse = mouse,
            movePieceSound = scene.Sound("slide"),
            wedgedSound = scene.Sound("wedged"),
            completionSound = scene.Sound("alive"),
            resetPuzzleClip = scene.Sound("stuck"),
        });
        return puzzle.OnTap(controller, c => c.TapPicture());
    }

    /// <summary>A painted world with a camera that looks at it.</summary>
    static LivingPicture Frame(SceneBuilder scene, int number, Action<SceneBuilder, LivingPicture> paint, string sound)
    {
        GameObject frame = scene.Add($"Picture {number}"), eye = scene.Add("eye", frame), world = scene.Add("world", frame);
        frame.LocalPosition = new Vector3(number * Apart, FarAway, 0);
        eye.LocalPosition = new Vector3(0, 0, -10);
        world.IsActive = false;
        LivingPicture picture = frame.Add(new LivingPicture
        {
            world = world,
            eye = eye.Add(new Camera
            {
                Aspect = 1,
                OrthographicSize = LivingPicture.Size / 2,
                Background = Color.Black,
                Enabled = false,
            }),
        });
        picture.eye.Target = picture.canvas;
        paint(scene, picture);
        picture.OnAlive.Add(frame.AddSound(scene.Sound(sound)), source => source.Play());
        return picture;
    }

    static GameObject ResetButton(SceneBuilder scene, GameKit kit)
    {
        GameObject button = scene.Add("reset");
        button.LocalPosition = new Vector3(ButtonsAt, -4.2f, 0);
        button.LocalScale = new Vector3(0.75f);
        button.Add(new SpriteRenderer { Sprite = kit.again.Need<SpriteRenderer>().Sprite });
        return button.ShrinkOnPress();
    }

    /// <summary>All friends come to see the last picture.</summary>
    static GameObject Friends(SceneBuilder scene)
    {
        GameObject friends = scene.Add("ending");
        friends.IsActive = false;
        foreach ((string name, float x) in ((string, float)[])[("nuli", 6.3f), ("pytt", 5f)])
        {
            Character friend = scene.Friend(name, friends);
            friend.LocalPosition = new Vector3(x, -4.7f, 0);
            friend.GameObject.Add<Applause>();
        }
        return friends;
    }
}
