using Mox.Kaprio;
using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>One long picture book of all worlds, a page each, with a road from the first level to the last.</summary>
public sealed class MapScene : GameScene
{
    public const float PageWidth = 19.2f;

    /// <summary>How large puzzles and finales are, and all others.</summary>
    const float GreatStone = 1.15f, Stone = 0.86f;

    /// <summary>Between one level and the next.</summary>
    const int Dots = 3;

    public override string Path => LevelLoadAnimation.PathOf(LevelLoadAnimation.Map);

    protected override string Drawing => "map.svg";

    protected override void SetUp(SceneBuilder scene, Artwork sheet, GameKit kit)
    {
        foreach (GameObject template in sheet.GameObject.Children) template.IsActive = false;
        GameObject book = scene.Add("book"), paper = scene.Add("pages", book);
        GameObject road = scene.Add("road", book), stones = scene.Add("stones", book);
        var pages = new List<Artwork>();
        var buttons = new List<LevelMapButtonScript>();
        var map = book.Add<LevelMapManagerScript>(m => (m.kit, m.sounds, m.buttons) = (kit, sheet.Need<SoundShelf>(), buttons));
        foreach ((State world, (string, string Scene)[] levels) in LevelNames)
        {
            string drawing = world.ToString().ToLowerInvariant() + ".svg";
            Artwork page = scene.Draw(drawing, paper, isSeenLater: true);
            page.LocalPosition = new Vector3(pages.Count * PageWidth, 0, 0);
            pages.Add(page);
            foreach (GameObject sleeper in page.GameObject.Children)
                if (sleeper.Name == "meadow") sleeper.ShrinkOnPress().OnTap(map, m => m.PlayInMeadow());
                else sleeper.OnTap(map, (m, s) => m.Tickle(s), sleeper);
            Vector2[] places = RoadPlan.Places(System.IO.Path.Combine(AppContext.BaseDirectory, scene.File(drawing)), levels.Length);
            foreach ((Vector2 place, (string label, string level)) in places.Zip(levels))
                AddButton(level, page.LocalPosition + new Vector3(place, 0), isGreat: label == "puzzle" || IsLastLevelInMap(level));
        }

        for (int i = 1; i < pages.Count; i++) Put("fold", road, new Vector3((i - 0.5f) * PageWidth, 0, 0));

        GrumloOnMap.Build(scene, buttons);
        GameObject pram = sheet.Piece("pram");
        pram.SetParent(book);
        pram.IsActive = true;
        pram.LocalScale = new Vector3(LevelMapManagerScript.PramSize);
        pram.Add<AnimationPlayer>().Add(Pram.Rest, Pram.Roll);
        pram.OnTap(map, m => m.Honk());
        map.playerIndicator = pram;
        map.scroller = book.Add<MapScroller>(s => (s.view, s.pages) = (View.GameObject, pages));
        book.Add<TouchArea>(area => area.Area = new RectF(-PageWidth / 2, -5.4f, PageWidth * pages.Count, 10.8f));
        book.OnDragStart(map.scroller, (s, g) => s.Hold(g))
            .OnDrag(map.scroller, (s, g) => s.Drag(g)).OnDragEnd(map.scroller, (s, g) => s.Release(g));
        WorldSelectScript.Build(scene, kit, map);
        GrownUps.Build(scene, kit);
        DeveloperCorner.Build<DevScript>(scene);
        MusicControl.TakeOver(scene);
        kit.OnSeen.Add(map, m => m.ShowWhatOpens());

        void AddButton(string level, Vector3 place, bool isGreat)
        {
            LevelMapButtonScript? before = buttons.LastOrDefault();
            GameObject stone = scene.Add(level, stones);
            (stone.LocalPosition, stone.LocalScale) = (place, new Vector3(isGreat ? GreatStone : Stone));
            LevelMapButtonScript button = stone.Add<LevelMapButtonScript>(b =>
            {
                (b.levelName, b.parentScript) = (level, map);
                (b.asleep, b.awake, b.washed) = (Look("asleep"), Look("awake"), Look("washed"));
                if (HasCollectable(level)) b.crystalObject = Look("crystal", 0.55f, 0.5f);
                b.snore = Look("snore", 0.6f, 0.8f);
            });
            stone.Add<TouchArea>(area => area.Area = new RectF(-0.8f, -0.15f, 1.6f, 1.6f));
            stone.OnTap(button, b => b.LoadLevel());
            if (before is not null)
                for (int i = 1; i <= Dots; i++)
                    before.dots.Add(Put("dot", road, Vector3.Lerp(before.LocalPosition, place, 0.2f + 0.6f * i / (Dots + 1))));
            buttons.Add(button);

            GameObject Look(string piece, float x = 0, float y = 0) => Put(piece, stone, new Vector3(x, y, 0));
        }

        GameObject Put(string piece, GameObject parent, Vector3 place)
        {
            GameObject copy = sheet.Piece(piece).Copy(parent);
            copy.LocalPosition = place;
            copy.IsActive = true;
            return copy;
        }
    }
}
