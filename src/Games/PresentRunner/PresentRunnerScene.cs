namespace Pao.Games.PresentRunner;

/// <summary>
/// Somebody tied the bows so well that the presents flew off. Rassel runs after them under steam, over a village so deep in snow that
/// its roofs are the road, and brings them to bed in the great fir.
/// </summary>
public sealed class PresentRunnerScene : GameScene
{
    const int Length = 370;

    /// <summary>How far behind the runner a piece may lie: five pieces of 20 units then reach from here to 80 units ahead.</summary>
    const float PieceBehind = 20;

    const float Strip = 20;

    protected override string Drawing => "hills.svg";

    protected override void SetUp(SceneBuilder scene, Artwork hills, GameKit kit)
    {
        Artwork village = scene.Draw("village.svg", hills.GameObject), presents = scene.Draw("presents.svg", hills.GameObject, "day");
        Artwork finish = scene.Draw("finish.svg", hills.GameObject, "day");
        foreach (Artwork sheet in (ReadOnlySpan<Artwork>)[hills, village, presents, finish])
            foreach (GameObject piece in sheet.GameObject.Children)
                if (piece.Get<Renderer>() is not null)
                    piece.IsActive = false;

        var hud = new Hud(scene, finish, presents, kit);
        var length = scene.Add<LenghtCounter>();
        TrophyController trophy = Trophy.Build(scene, hud, finish, presents, kit, length);
        PlayerController runner = Runner.Build(scene, hills, hud.Progress, trophy);
        PresentManager flock = Flock.Build(scene, presents, hills.GameObject, runner.GameObject, hud);
        trophy._presentManager = flock;
        var track = scene.Add("track", hills.GameObject);
        Village.Build(scene, village, track, runner.GameObject, Goal.Build(scene, finish, presents, track, flock));
        var manager = track.Add(new PlatformManager
        {
            EndLength = Length,
            DespawnRange = PieceBehind,
            _player = runner.GameObject,
            _presentManager = flock,
            LengthCounter = length,
        });

        CameraMove camera = Follow(runner);
        AddStrip(hills, "far", camera, 0.94f, 1.1f, -28);
        AddStrip(hills, "wood", camera, 0.75f, 0.4f, -26);
        Evening.Fall(scene, hills, camera.GameObject, manager, [hills, village]);
        ConnectStart(scene, hud, kit, runner);
        var steering = scene.Add(new Steering { kit = kit, runner = runner, trophy = trophy });
        kit.hand.Shows(() => steering.Next);
        kit.ownPlayer = steering.Play;
    }

    CameraMove Follow(PlayerController runner)
    {
        View.Position = runner._cameraTarget.Position with { Y = 3, Z = View.Position.Z };
        return View.GameObject.Add(new CameraMove
        {
            _target = runner._cameraTarget,
            _playerController = runner,
            wideSize = View.OrthographicSize,
            narrowSize = View.OrthographicSize * 1.2f,
        });
    }

    /// <summary>Two pictures side by side, of which one is always ahead.</summary>
    static void AddStrip(Artwork hills, string piece, CameraMove camera, float depth, float height, int order)
    {
        var layer = new GameObject($"{piece} strip", hills.GameObject);
        GameObject first = hills.Piece(piece).BringOut(order), second = first.Copy(layer);
        first.SetParent(layer);
        (first.LocalPosition, second.LocalPosition) = (new Vector3(0, height, 0), new Vector3(Strip, height, 0));
        layer.Add(new BackgroundParallax { _parallaxSpeed = depth, _cameraMover = camera });
        layer.Add(new BackgroundManager
        {
            Camera = camera.GameObject,
            BackgroundList = [first, second],
            DespawnRange = Strip,
            ItemWidth = Strip,
            ItemCountHorizontally = 2,
        });
    }

    static void ConnectStart(SceneBuilder scene, Hud hud, GameKit kit, PlayerController runner)
    {
        GameObject skip = kit.next.Copy(kit.GameObject), start = scene.Add("start");
        var manager = start.Add(new UpdateManager
        {
            Enabled = false,
            _countdownNumbers = hud.Countdown,
            _skipIntroButton = skip,
            _playerController = runner,
            _playerAnimationController = runner.GameObject.GetInChildren<PlayerAnimationController>()!,
            _introVO = scene.Source(start, "rassel-birds"),
            _countdownAudio = scene.Source(start, "countdown"),
        });
        skip.OnTap(manager, m => m.SkipIntro());
        kit.OnSeen.Add(manager, m => m.Enabled = true);
        kit.again.OnTap(scene.Add<ResetScene>(), r => r.OnReset());
    }
}
