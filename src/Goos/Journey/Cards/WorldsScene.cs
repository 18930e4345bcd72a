using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>All worlds as pictures on a washing line. The four ride to whichever is tapped; it unfolds, or leads to its own map.</summary>
public sealed class WorldsScene : GameScene
{
    /// <summary>How high above the middle the line hangs.</summary>
    const float Line = 2.68f;

    static readonly Vector3 tubOnLine = new(0, 0.1f, 0), underCards = new(0, -3.42f, 0);

    public override string Path => LevelLoadAnimation.PathOf(LevelMapScenes[State.WorldSelect]);

    protected override string Drawing => "worlds.svg";

    protected override void SetUp(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        MenuSfxScript sfxScript = garden.GameObject.Add<MenuSfxScript>();
        MapPieces pieces = new(scene, scene.Draw("world-card.svg"), sfxScript), stones = new(scene, scene.Draw("map.svg"), sfxScript);
        GameObject line = scene.Add("line");
        var doors = scene.Add(new MapDoors { sfxScript = sfxScript });
        WorldSelectBubbleScript bubble = Bubble(scene, pieces, doors);
        var menu = line.Add(new LevelSelectMenuScript
        {
            sfxScript = sfxScript,
            size = 0.9f,
            standing = tubOnLine,
            resting = Tub.Rest,
            moving = Tub.Roll,
        });
        Towels.Build(scene, pieces, menu, doors);
        GameObject front = scene.Add("front");
        line.LocalPosition = new Vector3(0, Line, 0);
        foreach (string piece in (string[])["trees", "basket", "book"]) garden.Piece(piece).SetParent(front);
        var strip = line.Add(new AnimateMapToCenter { sfxScript = sfxScript });
        PagesInView pages = line.Add(new PagesInView { view = View.GameObject, pageWidth = 1.4f * WorldCards.Apart });
        line.Add(new TouchArea { Area = new RectF(-2 * WorldCards.Apart, -8.3f, (GooWorld.All.Length + 3) * WorldCards.Apart, 11.1f) });
        line.OnDragStart(strip, (s, _) => s.StartDrag()).OnDrag(strip, (s, g) => s.Drag(g)).OnDragEnd(strip, (s, _) => s.StopDrag());

        new WorldCards(scene, pieces, stones, sfxScript, strip, menu, pages, front).Hang(line);

        var map = scene.Add(new WorldSelectScript
        {
            menu = menu,
            animateMapToCenter = strip,
            kit = kit,
            pages = pages,
            doors = doors,
            bubble = bubble,
        });
        menu.goo = pieces.Take("tub", line, menu.size);
        menu.goo.Add(new AudioClipPlayerScript { clips = AudioClipPlayerScript.Giggles, coolDown = Pram.Quiet, playSequence = false });
        menu.goo.Add<AnimationPlayer>().Add(Tub.Rest, Tub.Roll);
        menu.goo.OnTap(menu, m => m.selectedLevelButton.LoadLevel());
        garden.Piece("basket").OnTap(doors, (d, s) => d.Tickle(s), garden.Piece("basket"));
        garden.Piece("book").ShrinkOnPress().OnTap(doors, d => d.GoTo(LevelLoadAnimation.mainMenu)).Add<OnlyTapped>();
        stones.AddFoam(kit);
        var eye = View.GameObject.Add(new LevelMapCameraZoomStates { Enabled = false });
        MusicControl.Build(scene);
        kit.OnSeen.Add(eye, e => e.Enabled = true);
        kit.OnSeen.Add(map, m => m.ShowNewest());
        kit.OnSeen.Add(map, m => m.ShowLevelsAgain());
    }

    static WorldSelectBubbleScript Bubble(SceneBuilder scene, MapPieces pieces, MapDoors doors)
    {
        GameObject bubble = scene.Add("bubble");
        bubble.LocalPosition = underCards;
        GameObject plate = Put("plate", 0), gold = Put("plate-gold", 0);
        foreach (GameObject card in (GameObject[])[plate, gold]) card.OnTap(doors, (d, c) => d.Tickle(c), bubble);
        Put("levels", -2.5f);
        Put("crystals", -0.05f);
        GameObject puzzle = scene.Add("way to the puzzle", bubble);
        puzzle.LocalPosition = new Vector3(2.35f, 0, 0);
        var way = puzzle.Add<SetButtonActiveIfLevelIsActive>();
        puzzle.ShrinkOnPress().OnTap(doors, (d, p) => d.GoTo(p.levelName), way).Add<OnlyTapped>();
        return bubble.Add(new WorldSelectBubbleScript
        {
            unfinishedTitleCard = plate,
            finishedTitleCard = gold,
            levelsCompleted = pieces.Write("", bubble, new Vector3(-1.28f, 0, 0), 44),
            crystalsCollected = pieces.Write("", bubble, new Vector3(1.1f, 0, 0), 44),
            targetText = pieces.Write("", bubble, new Vector3(0, 0.95f, 0), 34),
            unfinishedPuzzle = pieces.Put("puzzle", puzzle, default),
            finishedPuzzle = pieces.Put("puzzle-done", puzzle, default),
            puzzlePiece = way,
        });

        GameObject Put(string piece, float x) => pieces.Put(piece, bubble, new Vector3(x, 0, 0));
    }
}
