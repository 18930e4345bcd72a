namespace Pao.Goos.Journey;

/// <summary>Hangs a card for each world on the washing line, with lights between them.</summary>
/// <param name="front">Lies before the line and all that hangs there.</param>
sealed class WorldCards(SceneBuilder scene, MapPieces pieces, MapPieces stones, MenuSfxScript sfxScript, AnimateMapToCenter strip,
    LevelSelectMenuScript menu, PagesInView pages, GameObject front)
{
    public const float Apart = 7.4f;

    /// <summary>A page's size on a card.</summary>
    public const float Small = 0.29f;

    /// <summary>Its size unfolded.</summary>
    const float Large = 0.78f;

    const float LightsApart = 0.62f, LightsFree = 1.4f;

    /// <summary>The middle of a card's picture, seen from the line.</summary>
    public static readonly Vector3 PictureOnCard = new(0, -1.76f, 0);

    readonly GameObject blocker = scene.Add("blocker", front);
    readonly GameObject closeButton = pieces.Take("close", front, 1);

    readonly List<GameObject> cards = [];

    readonly WalkingGoo[] goos =
    [
        Goo(pieces, front, "sturdy", -0.95f, 0.75f, 0.81f), Goo(pieces, front, "sticky", -0.35f, 1.3f, 0.9f),
        Goo(pieces, front, "gooey", 0.35f, 1.3f, 1.3f), Goo(pieces, front, "bouncy", 0.95f, 0.75f, 1.56f),
    ];

    public void Hang(GameObject line)
    {
        blocker.Add(new TouchArea { Area = new RectF(-12, -7, 24, 14) });
        closeButton.LocalPosition = new Vector3(7.9f, 4.05f, 0);
        closeButton.ShrinkOnPress().Add<AndroidButtonListener>();
        closeButton.Add<OnlyTapped>();
        blocker.IsActive = closeButton.IsActive = false;
        foreach (GooWorld world in GooWorld.All) AddCard(world, line);
        line.Add(new ChangeAnimation { cards = cards });
        foreach ((LevelButton before, LevelButton after) in menu.buttons.Zip(menu.buttons.Skip(1)))
            pieces.InitLine(before, after, line, "light", [before.LocalPosition, after.LocalPosition], LightsApart, LightsFree);
    }

    static WalkingGoo Goo(MapPieces pieces, GameObject front, string piece, float x, float y, float pace)
    {
        GameObject figure = pieces.Take(piece, front, 1);
        figure.IsActive = false;
        figure.Add<OnlyTapped>(); // who pulls it to the next level doesn't want the last one again
        figure.Add(new AnimationPlayer { PlaysByItself = false }).Add(WalkingGoo.Hop).SetSpeed(WalkingGoo.Hop.Name, pace);
        return new WalkingGoo(figure, new Vector3(x, y, 0), pace);
    }

    void AddCard(GooWorld world, GameObject line)
    {
        GameObject place = scene.Add(world.State.ToString(), line), card = scene.Add("card", place);
        place.LocalPosition = new Vector3(menu.buttons.Count * Apart, 0, 0);
        card.Add<LevelMapSizeScript>();
        cards.Add(card);
        pieces.Put("shade", card, Vector3.Zero);
        GameObject picture = scene.Add("picture", card);
        (picture.LocalPosition, picture.LocalScale) = (PictureOnCard, new Vector3(Small));
        Artwork page = scene.Draw(world.Page, picture, isSeenLater: true);
        Frame("frame");
        var button = place.Add(new WorldButton
        {
            menu = menu,
            world = world,
            picture = picture,
            allCollected = Frame("gold"),
            veil = pieces.Put("veil", card, Vector3.Zero),
        });
        pieces.Put("pegs", card, Vector3.Zero);
        page.GameObject.Add(new AnimateWorld { thisWorld = button });
        if (!world.HasOwnMap) button.panel = Unfold(world, picture, page);
        button.OnLevelUnlocked.Add(strip, (s, c) => s.Center(c), place);
        card.OnTap(strip, (s, c) => s.Center(c), place).OnTap(button, b => b.LoadLevel());
        pages.pages.Add(page);
        strip.cards.Add(place);
        menu.buttons.Add(button);

        // It grows with the picture.
        GameObject Frame(string piece)
        {
            GameObject frame = pieces.Put(piece, picture, -PictureOnCard / Small);
            frame.LocalScale = new Vector3(1 / Small);
            return frame;
        }
    }

    WorldActivationScript Unfold(GooWorld world, GameObject picture, Artwork page)
    {
        GameObject way = scene.Add("way", picture);
        picture.Add(new AnimateToCenter { front = front, blocker = blocker, size = Large });
        var panel = picture.Add(new WorldActivationScript
        {
            menu = menu,
            animateMapToCenter = strip,
            sfxScript = sfxScript,
            way = way,
            levelCloseButton = closeButton,
            goos = goos,
        });
        var road = new RoadPlan(scene, world.Page, page.Area, world.Levels.Length);
        foreach ((Vector3 place, (string label, string level)) in road.Places.Zip(world.Levels))
        {
            LevelStone stone = stones.AddStone(label, level, way, place);
            var button = stone.GameObject.Add(new LoadLevel { stone = stone, worldActivationScript = panel });
            stone.GameObject.OnTap(button, b => b.Load());
            panel.levelButtons.Add(button);
        }
        GameObject dots = scene.Add("dots", way);
        dots.SiblingIndex = 0;
        foreach (LoadLevel button in panel.levelButtons)
            foreach (string level in LevelConfigScript.GetFollowingLevels(button.stone.levelName))
                if (panel.levelButtons.Find(b => b.stone.levelName == level) is { } follower)
                {
                    button.followingLevels.Add(follower.stone);
                    button.dots.AddRange(stones.GenerateDots(dots, button.GameObject, follower.GameObject));
                }
        way.IsActive = false;
        return panel;
    }
}
