using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>One long picture book of all worlds, a page each, with a road from the first level to the last.</summary>
public sealed class MapScene : GameScene
{
    public const float PageWidth = 19.2f;

    /// <summary>There is nothing to solve there.</summary>
    const string Meadow = "goo_meadow";

    public override string Path => LevelLoadAnimation.PathOf(LevelLoadAnimation.mainMenu);

    protected override string Drawing => "map.svg";

    protected override void SetUp(SceneBuilder scene, Artwork sheet, GameKit kit)
    {
        MenuSfxScript sfxScript = sheet.GameObject.Add<MenuSfxScript>();
        var pieces = new MapPieces(scene, sheet, sfxScript);
        GameObject book = scene.Add("book"), paper = scene.Add("pages", book);
        GameObject scenery = scene.Add("roadside", book), road = scene.Add("road", book), stones = scene.Add("stones", book);
        PagesInView pages = paper.Add(new PagesInView { view = View.GameObject, pageWidth = PageWidth });
        GameObject pram = pieces.Take("pram", book, LevelMapManagerScript.PramSize);
        var scroller = book.Add(new MapScroller { view = View.GameObject, book = pages });
        var map = book.Add(new LevelMapManagerScript
        {
            kit = kit,
            sfxScript = sfxScript,
            scroller = scroller,
            playerIndicator = pram,
        });
        var doors = book.Add(new MapDoors { sfxScript = sfxScript });
        var roadside = new Roadside(pieces, doors, scenery);
        foreach (GooWorld world in GooWorld.All)
        {
            Artwork page = scene.Draw(world.Page, paper, isSeenLater: true);
            page.LocalPosition = new Vector3(pages.pages.Count * PageWidth, 0, 0);
            pages.pages.Add(page);
            foreach (GameObject sleeper in PagesInView.ThingsOn(page.GameObject))
                if (sleeper.Name == "meadow") sleeper.ShrinkOnPress().OnTap(doors, d => d.GoTo(Meadow));
                else sleeper.OnTap(doors, (d, s) => d.Tickle(s), sleeper);
            roadside.AddBath(world.LastLevel, page.LocalPosition);
            var plan = new RoadPlan(scene, world.Page, page.Area, world.Levels.Length);
            foreach ((Vector3 place, (string label, string level)) in plan.Places.Zip(world.Levels))
                map.buttons.Add(AddButton(pieces.AddStone(label, level, stones, page.LocalPosition + place)));
        }
        for (int i = 1; i < GooWorld.All.Length; i++) pieces.Put("fold", road, new Vector3((i - 0.5f) * PageWidth, 0, 0));
        foreach (LevelMapButtonScript button in map.buttons) Join(button, GetFollowingLevels(button.levelName));

        GrumloOnMap.Build(scene, stones);
        pram.Add(new AudioClipPlayerScript { clips = AudioClipPlayerScript.Giggles, coolDown = Pram.Quiet });
        pram.Add<AnimationPlayer>().Add(Pram.Rest, Pram.Roll);
        pram.OnTap(map, m => m.Honk()).Add<OnlyTapped>(); // who pulls it to the next level doesn't want the last one again
        roadside.AddDormouse(pram);
        book.Add(new TouchArea { Area = new RectF(-PageWidth / 2, -5.4f, PageWidth * GooWorld.All.Length, 10.8f) });
        book.OnDrag(scroller, (s, g) => s.Drag(g));
        doors.AddWayToWorlds(scene, kit);
        OptionsMenu.Build(scene, kit, sfxScript);
        pieces.AddFoam(kit);
        DeveloperCorner.Build(scene, new DevScript());
        MusicControl.Build(scene);

        LevelMapButtonScript AddButton(LevelStone stone)
        {
            var button = stone.GameObject.Add(new LevelMapButtonScript { stone = stone, parentScript = map });
            stone.GameObject.OnTap(button, b => b.LoadLevel());
            return button;
        }

        void Join(LevelMapButtonScript button, string[] followers)
        {
            foreach (LevelMapButtonScript follower in followers.Select(level => map.buttons.Find(b => b.levelName == level)!))
            {
                button.followingLevels.Add(follower);
                follower.precedingLevels.Add(button);
                button.dots.AddRange(pieces.GenerateDots(road, button.GameObject, follower.GameObject));
            }
        }
    }
}
