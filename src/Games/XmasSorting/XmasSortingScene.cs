namespace Pao.Games.XmasSorting;

/// <summary>
/// A fir sneezes off all that it wore, and stands in the snow in its underpants. Three boxes take things back, but somebody lives in each.
/// When all is sorted the fir dresses again, and a newt with a spark lights its star.
/// </summary>
public sealed class XmasSortingScene : GameScene
{
    /// <summary>What can be carried is in front of all boxes.</summary>
    const int Goods = 10;

    /// <summary>Of each kind.</summary>
    static readonly int[] counts = [2, 3];

    /// <summary>For the buttons: on the snow, which is free when all is sorted.</summary>
    static readonly Vector2 aboveTheAnimals = new(0, 0.4f);

    protected override string Drawing => "field.svg";

    protected override void SetUp(SceneBuilder scene, Artwork field, GameKit kit)
    {
        if (Level > 0) field.Repaint("night");
        Artwork all = scene.Draw("sorting.svg", field.GameObject);
        GameObject baubles = Lodgers.MoveIn(scene, all, "hen", "bauble"), biscuits = Lodgers.MoveIn(scene, all, "pig", "biscuit"),
            woollens = Lodgers.MoveIn(scene, all, "sheep", "wool");
        baubles.Wears("hen", biscuits, all, 296, 668, 14);
        baubles.Wears("hen", woollens, all, 262, 730, 80);
        biscuits.Wears("pig", baubles, all, 745, 806, 0);
        biscuits.Wears("pig", woollens, all, 700, 700, 12);
        woollens.Wears("sheep", baubles, all, 1066, 826, 0);
        woollens.Wears("sheep", biscuits, all, 1214, 776, 0);

        Fir fir = AddFir(scene, all, kit, baubles, biscuits, woollens);
        GameObject game = scene.Add("game");
        bool isLast = Level == counts.Length - 1;
        Animator eldur = AddLamplighter(scene, all, kit, fir, isLast ? [kit.again] : [kit.again, kit.next]);
        var sorting = game.Add(new XmasSortingController
        {
            sortingObjects = [Pair(baubles, "bauble"), Pair(biscuits, "biscuit"), Pair(woollens, "wool")],
            minSpawn = counts[Level],
            maxSpawn = counts[Level] + 1,
            boundsSize = new Vector2(-4.2f, 0.29f),
            boundOffset = new Vector2(-2.1f, 1.2f),
            dropItem = new SimpleAudio(scene.Sound("in-box"), scene.Sound("not-there")),
            fanfare = new SimpleAudio(scene.Sound("all-sorted")),
            introVO = scene.Sound("fir-oops"),
            fanfareVO = scene.Sound("fir-thanks"),
            nextScene = new SceneReference(Path),
            charAnimator = eldur,
            playAgainButton = kit.again,
            kit = kit,
            fir = fir,
            christmasVO = Calendar.Now.Month == 12
                ? scene.Add("christmas wish").AddSound(scene.Sound("fir-christmas")).GameObject
                : null,
        });
        kit.hand.Shows(() => game.IsActive ? sorting.NextMove : null);
        kit.buttonsAt = aboveTheAnimals;
        kit.again.OnTap(sorting, s => s.StartGame());
        kit.next.OnTap(sorting, s => s.MoveToNextScene());
        AddIntro(scene, all, kit, fir, game);

        SortingObjectPair Pair(GameObject box, string kind) => new(box, MakeThing(scene, game, kind));
    }

    static GameObject MakeThing(SceneBuilder scene, GameObject game, string kind)
    {
        GameObject thing = scene.Add(kind, game);
        thing.IsActive = false;
        thing.Add(new SpriteRenderer { SortingOrder = Goods });
        thing.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        thing.Add(new CircleCollider2D { Radius = 0.85f });
        thing.Add(new XmasSortingObject { looks = [.. Enumerable.Range(1, 3).Select(i => scene.Sprite("sorting.svg", $"{kind}-{i}"))] });
        return thing.Tickles(scene.Sound(kind));
    }

    static Fir AddFir(SceneBuilder scene, Artwork all, GameKit kit, GameObject baubles, GameObject biscuits, GameObject woollens)
    {
        GameObject[] homes = [baubles, biscuits, woollens, baubles, biscuits, woollens, baubles, biscuits, baubles];
        all.Prop("tree", new Animation("shiver").Rotate("tree-arm-1", (0, 0), (0.9f, 7), (1.8f, 0))
            .Rotate("tree-arm-2", (0, 0), (0.9f, -7), (1.8f, 0)).Loop(),
            new Animation("giggle").Sound(0, "fir-giggles").Rotate("tree-arm-1", (0, 0), (0.25f, 50), (1, 46), (1.3f, 0))
                .Rotate("tree-arm-2", (0, 0), (0.25f, -50), (1, -46), (1.3f, 0))
                .Rotate("", (0, 0), (0.2f, 3), (0.4f, -3), (0.6f, 3), (0.8f, -2), (1, 0)));
        return all.Piece("tree").Add(new Fir
        {
            nose = all.Piece("tree-nose"),
            skirt = all.Piece("skirt"),
            star = all.Piece("star-lit"),
            bites = all.Piece("bites"),
            cold = all.Piece("face-cold"),
            glad = all.Piece("face-glad"),
            kit = kit,
            dress = [.. homes.Select((box, i) => (all.Piece($"dress-{i + 1}"), box))],
        });
    }

    static Animator AddLamplighter(SceneBuilder scene, Artwork all, GameKit kit, Fir fir, GameObject[] buttons)
    {
        GameObject entrance = scene.Add("entrance");
        Character eldur = scene.Friend("eldur", 2100, 1030);
        eldur.GameObject.SetParent(entrance);
        entrance.Add(new Lamplighter
        {
            dragon = eldur,
            fir = fir,
            spark = all.Piece("spark"),
            kit = kit,
            buttons = buttons,
            words = scene.Sound("eldur-fire"),
            fire = scene.Sound("spark"),
        });
        return entrance.Add<Animator>(a =>
        {
            a.State("Waiting");
            a.FromAnyTo("Outro").When("Outro");
            a.State("Outro", Lamplighter.Outro).To("Waiting");
        });
    }

    static void AddIntro(SceneBuilder scene, Artwork all, GameKit kit, Fir fir, GameObject game)
    {
        all.GameObject.Add<AnimationPlayer>(p => p.Add(XmasSortingIntro.Story).PlaysByItself = false);
        var intro = all.GameObject.Add(new XmasSortingIntro
        {
            scenes = [all.Piece("page-1"), all.Piece("page-2"), game],
            skipButton = all.Piece("skip"),
            introVO_1 = scene.Sound("fir-proud"),
            fir = fir,
        });
        all.Piece("skip").ShrinkOnPress().OnTap(intro, i => i.StartGame());
        kit.OnSeen.Add(intro, i => i.Play());
    }
}
