using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>The own map of a world that is larger than a page of the book: a tower to climb, a grove to wander through.</summary>
public sealed class WorldMapScene(GooWorld world) : GameScene
{
    const float WalkingSpeed = 6, DotsApart = 0.5f, DotsFree = 0.85f;

    /// <summary>How many of a tower's last levels lie high up.</summary>
    const int HighLevels = 5;

    const string Gull = "gull";

    /// <summary>How pieces of the map are called that lie behind all others, and how far away they are.</summary>
    const string Far = "far-";
    const float FarAway = 0.4f;

    /// <summary>One for each world that has such a map.</summary>
    public static SceneList All() =>
        GooWorld.All.Where(world => world.HasOwnMap)
            .Aggregate(new SceneList(),
                (list, world) => list.Add(LevelLoadAnimation.PathOf(world.MapScene), () => new WorldMapScene(world)));

    public override string Path => LevelLoadAnimation.PathOf(world.MapScene);

    protected override string Drawing => world.FileOf("map.svg");

    protected override void SetUp(SceneBuilder scene, Artwork page, GameKit kit)
    {
        var sfxScript = page.GameObject.Add<MenuSfxScript>();
        var pieces = new MapPieces(scene, scene.Draw("map.svg"), sfxScript);
        GameObject map = scene.Add("map");
        var menu = map.Add(new LevelSelectMenuScript
        {
            sfxScript = sfxScript,
            speed = WalkingSpeed,
            size = 0.72f,
            standing = new Vector3(0, 0.72f, 0),
            resting = Pram.Rest,
            moving = Pram.Roll,
        });
        AddLevels(scene, pieces, menu, page.Area);
        menu.goo = pieces.Take("pram", map, menu.size);
        menu.goo.Add(new AudioClipPlayerScript { clips = AudioClipPlayerScript.Giggles, coolDown = Pram.Quiet });
        menu.goo.Add<AnimationPlayer>().Add(Pram.Rest, Pram.Roll);
        menu.goo.OnTap(menu, m => m.selectedLevelButton.LoadLevel());
        Artwork tags = scene.Draw("level-tag.svg", map);
        menu.bubble = Bubble(scene, tags);
        tags.Piece("sign").SetParent(kit.GameObject, keepWorldPlace: false);
        pieces.Write(world.Title!, tags.Piece("sign"), Vector3.Zero, 38);

        var camera = map.Add(new LevelMapScript { view = View.GameObject, menu = menu, backgroundRect = page.Area });
        if (page.Area.Height > page.Area.Width) camera.high = menu.buttons[^HighLevels];
        map.Add(new TouchArea { Area = page.Area });
        map.OnDrag(camera, (c, g) => c.Drag(g));
        var doors = map.Add(new MapDoors { sfxScript = sfxScript });
        map.Add(new WorldMapStart
        {
            menu = menu,
            kit = kit,
            doors = doors,
            eye = camera,
        });
        SetFar(page);
        foreach (GameObject sleeper in PagesInView.ThingsOn(page.GameObject).Where(piece => !IsFar(piece)).ToArray())
        {
            sleeper.SetParent(map);
            sleeper.SiblingIndex = 0;
            sleeper.Add(new Sway { Degrees = 2 });
            if (sleeper.Name == Gull) LetFly(sleeper, map);
            else sleeper.OnTap(doors, (d, piece) => d.Tickle(piece), sleeper);
        }
        doors.AddWayToWorlds(scene, kit);
        pieces.AddFoam(kit);
        MusicControl.Build(scene);
    }

    void LetFly(GameObject bird, GameObject map)
    {
        var place = map.Add(new ShyBird { bird = bird, call = Clip.Load(world.FileOf("sounds/gull.ogg")) });
        bird.OnTap(place, p => p.FlyOff());
    }

    static bool IsFar(GameObject piece) => piece.Name.StartsWith(Far, StringComparison.Ordinal);

    static void SetFar(Artwork page)
    {
        page.GameObject.Find(Engine.Drawing.Background)!.Need<SpriteRenderer>().SortingOrder = -1; // else it would hide them
        foreach (GameObject piece in page.GameObject.Children.Where(IsFar))
        {
            piece.Position += new Vector3(0, 0, FarAway);
            piece.Add<ParallaxScrollingScript>();
        }
    }

    void AddLevels(SceneBuilder scene, MapPieces pieces, LevelSelectMenuScript menu, RectF area)
    {
        GameObject lines = scene.Add("lines", menu.GameObject), stones = scene.Add("stones", menu.GameObject);
        var road = new RoadPlan(scene, Drawing, area, world.Levels.Length);
        foreach ((Vector3 place, (string label, string level)) in road.Places.Zip(world.Levels))
        {
            LevelStone stone = pieces.AddStone(label, level, stones, place);
            var button = stone.GameObject.Add(new StoneButton { stone = stone, menu = menu, size = stone.LocalScale.X });
            stone.GameObject.OnTap(button, b => b.LoadLevel());
            menu.buttons.Add(button);
        }
        foreach ((int i, LevelButton button) in menu.buttons.Index())
            foreach (string level in GetFollowingLevels(button.GameObject.Name))
            {
                int next = menu.buttons.FindIndex(b => b.GameObject.Name == level);
                if (next < 0) continue;
                LevelButton follower = menu.buttons[next];
                Vector3[] way = next == i + 1 ? road.From(i) : [button.LocalPosition, follower.LocalPosition];
                pieces.InitLine(button, follower, lines, "dot", way, DotsApart, DotsFree);
            }
        GrumloOnMap.Build(scene, stones);
    }

    static LevelBubbleScript Bubble(SceneBuilder scene, Artwork tags)
    {
        GameObject tag = tags.Piece("tag");
        Label number = scene.Number(tag, new Vector3(-0.3f, 0, 0), 54);
        number.Color = new Color(0x3A, 0x2A, 0x44);
        return tag.Add(new LevelBubbleScript
        {
            crystal = tags.Piece("tag-crystal"),
            puzzle = tags.Piece("tag-puzzle"),
            levelNumber = number,
        });
    }
}
