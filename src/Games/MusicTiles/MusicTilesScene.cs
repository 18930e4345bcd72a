namespace Pao.Games.MusicTiles;

/// <summary>
/// A Lucia procession sings at a stable, and whoever lights the candles lets them sing. The cow in there only wanted to sleep, until she
/// sees that crown.
/// </summary>
public sealed class MusicTilesScene : GameScene
{
    /// <summary>Local places of the candles count from the upper edge of the screen.</summary>
    const float HalfHeight = Screen.Height / 2 / Screen.UnitsPerWorldUnit;

    const int Songs = 4;

    protected override string Drawing => "musictiles.svg";

    protected override void SetUp(SceneBuilder scene, Artwork yard, GameKit kit)
    {
        SongAsseto[] songs = SongBook.Open(scene);
        var game = scene.Add(new GameController
        {
            song = songs[0],
            wrongSound = scene.Sound("wrong"),
            dancers = Procession.Line(scene, yard),
            tileHolder = yard.Piece("tiles"),
            tilePrefab = Candle.Build(scene),
            bgWrongHitGraphic = yard.Piece("wrong-hit"),
            loadingAnimation = yard.Piece("loading"),
            startButton = yard.Piece("start"),
            replayButton = yard.Piece("replay"),
            introSound = scene.Add("intro").AddSound(scene.Sound("tiles-light")),
            endAnimation = AddResult(scene, yard),
        });
        yard.Alive("loading", new Animation("turn").Rotate("", (0, 0), (1, -120)));
        yard.Piece("shaft").OnPress(game, (g, wall) => g.RegisterBgHit(wall), yard.Piece("shaft"));
        foreach (GameObject button in (GameObject[])[game.startButton, game.replayButton])
            button.ShrinkOnPress().Add(new BoxCollider2D { IsTrigger = true });
        game.startButton.OnTap(game, g => g.StartSong()).OnTap(kit, k => k.Choose());
        game.replayButton.OnTap(game, g => g.RestartGame()).OnTap(kit, k => k.Choose());

        AddSongs(yard, game, kit, songs);
        AddSlider(scene, yard, game);
        game.OnResultShown.Add(AddStable(scene, yard, game), s => s.ComeOut());
        game.OnResultShown.Add(kit, k => k.Celebrate());
        kit.OnSeen.Add(game, g => g.Welcome());
        kit.hand.Shows(
            () => game.NextMove is { } next ? new Hint(next) { IsAnswer = game.songIsPlaying } : null); // candles have a hand of their own
    }

    static void AddSongs(Artwork yard, GameController game, GameKit kit, SongAsseto[] songs)
    {
        for (int i = 1; i <= Songs; i++)
        {
            SongSwitcher bauble = yard.Piece($"song-{i}").Add(new SongSwitcher
            {
                gc = game,
                song = songs[i - 1],
                selFrame = yard.Piece($"frame-{i}"),
            });
            bauble.selFrame.IsActive = i == 1;
            bauble.GameObject.OnPress(bauble, b => b.OnTouchStart()).OnPress(kit, k => k.Choose());
            game.songBtns.Add(bauble);
        }
    }

    void AddSlider(SceneBuilder scene, Artwork yard, GameController game)
    {
        GameObject track = yard.Piece("slider"), handle = yard.Piece("slider-handle");
        SpeedSlider slider = track.Add(new SpeedSlider
        {
            mainCamera = View,
            gc = game,
            handle = handle,
            fill = yard.Piece("slider-fill"),
            ticking = track.AddSound(scene.Sound("tick")),
        });
        track.LocalAngle = 90;
        handle.Add(new TouchArea { Area = new RectF(-0.8f, -0.9f, 1.6f, 1.8f) });
        handle.OnPress(slider, s => s.Tick()).OnDragStart(slider, (s, g) => s.OnDragStart(g)).OnDrag(slider, (s, g) => s.OnDrag(g))
            .OnDragEnd(slider, (s, g) => s.OnDragEnd(g));
        yard.Prop("slow", null, new Animation("creep").Sound(0, "slow").Squash("", 0, 0.15f)).GameObject.OnTap(slider, s => s.SetToMin());
        yard.Prop("fast", null, new Animation("hop").Sound(0, "fast").Squash("", 0, 0.2f)).GameObject.OnTap(slider, s => s.SetToMax());
        yard.Piece("middle").OnTap(slider, s => s.SetToMiddle());
    }

    static Stable AddStable(SceneBuilder scene, Artwork yard, GameController game)
    {
        GameObject cow = yard.Piece("cow");
        Stable stable = scene.Add(new Stable
        {
            game = game,
            cow = cow,
            head = yard.Piece("cow-head"),
            crown = yard.Piece("cow-crown"),
            mouth = yard.Piece("cow-mouth"),
            openMouth = yard.Piece("cow-moo"),
            bell = yard.Piece("cowbell"),
            eyes = [yard.Piece("cow-eyes-shut"), yard.Piece("cow-eyes-sleepy"), yard.Piece("cow-eyes-open")],
            windows = [.. Enumerable.Range(1, 5).Select(i => yard.Piece($"window-{i}"))],
            snore = scene.Sound("snore"),
            moo = scene.Sound("moo"),
            ring = scene.Sound("cowbell"),
        });
        foreach (string piece in (string[])["cow", "door", "stable", "roof"]) yard.Piece(piece).OnTap(stable, s => s.Tap());
        return stable;
    }

    static EndAnimationController AddResult(SceneBuilder scene, Artwork yard)
    {
        GameObject result = yard.Piece("result"), mask = yard.Piece("star-mask");
        GameObject holder = scene.Add("result place", yard.GameObject);
        holder.LocalPosition = result.LocalPosition;
        result.SetParent(holder);

        SpriteRenderer shape = mask.Need<SpriteRenderer>();
        mask.Add(new SpriteMask { Sprite = shape.Sprite });
        mask.LocalPosition = new Vector3(0, -shape.Sprite!.Size.Y, 0);
        shape.Enabled = false;
        yard.Piece("star-full").Need<SpriteRenderer>().Mask = MaskMode.VisibleInside;

        Label counter = scene.Number(result, new Vector3(0, 0.92f, 0), 84);
        counter.Color = new Color(0xFF, 0xF7, 0xE6);
        result.AddSound(scene.Sound("counting"));
        result.AddSound(scene.Sound("great"));
        return result.Add(new EndAnimationController
        {
            starMask = mask,
            counter = counter.GameObject,
            greatScoreParticles = Candle.AddSparks(scene, result, 40, 8),
        });
    }
}
