namespace Pao.Games.Counting;

/// <summary>An evening in Dovre's garden, where bubblegum grows on trees.</summary>
public sealed class MathSortingScene : GameScene
{
    /// <summary>The cartoon ends a little further away than the game begins.</summary>
    const float Backdrop = 1.12f;

    public override string Path => "Assets/Games/mg_Math_1.scena";

    protected override string Drawing => "garden.svg";

    protected override void SetUp(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.GameObject.LocalScale = new Vector3(Backdrop);
        garden.Prop("sun", null, GardenActs.Yawn);
        garden.Prop("tree", GardenActs.Chew, GardenActs.Blow);
        garden.Piece("worm").LocalPosition += new Vector3(9.6f, 0, 0);
        garden.Prop("worm", null, GardenActs.Dive);

        GameObject game = scene.Add("game"), intro = scene.Add("intro");
        game.IsActive = false;
        MathSortingController harvest = AddHarvest(scene, game);
        kit.hand.Shows(() => game.IsActive ? harvest.NextMove() : null);
        MathSortingIntro cartoon = AddCartoon(scene, intro, game);
        kit.OnSeen.Add(cartoon, c => c.Play());
    }

    static MathSortingController AddHarvest(SceneBuilder scene, GameObject game)
    {
        Character dovre = scene.Friend("dovre", 720, 590);
        dovre.GameObject.SetParent(game);
        Artwork boxes = scene.Draw("boxes.svg", game);
        return scene.Add("harvest", game).Add(new MathSortingController
        {
            host = dovre,
            carrotBox = MakeBox("carrot"),
            bubblegumBox = MakeBox("bubblegum"),
            carrotPrefab = MakeItem("Carrot"),
            bubblegumPrefab = MakeItem("Bubblegum"),
            boundsSize = new Vector2(-5.6f, 0.3f),
            boundOffset = new Vector2(0, -2.7f),
            dropItem = new SimpleAudio(scene.Sound("in-box"), scene.Sound("not-there")),
            fanfare = new SimpleAudio(scene.Sound("stage-done")),
            introVO = scene.Sound("help-sort"),
            fanfareVO = scene.Sound("sorted"),
            nextScene = new SceneReference(new MathOrderScene().Path),
        });

        GameObject MakeBox(string kind) => scene.Crate(boxes, kind, dovre, height: 5.4f, numbers: 4);

        GameObject MakeItem(string name) => scene.Item<MathSortingObject>(game, "goods.svg", name);
    }

    static MathSortingIntro AddCartoon(SceneBuilder scene, GameObject intro, GameObject game)
    {
        GameObject eye = scene.Add("intro camera", intro);
        eye.LocalPosition = new Vector3(0, 0, -10);
        Artwork harvest = scene.Draw("harvest.svg", intro);
        Character dovre = scene.Character("dovre", intro);
        dovre.LocalPosition = new Vector3(0, -4.3f, 0);
        GameObject mess = scene.Add("mess", intro);
        for (int i = 0; i < 14; i++)
        {
            GameObject thing = scene.Add($"thing-{i}", mess);
            thing.LocalPosition = new Vector3(-8.4f + 1.3f * i, -4.3f + 1.7f * (i * 5 % 7 / 6f), 0);
            thing.Add(new SpriteRenderer { Sprite = scene.Sprite("goods.svg", i % 2 == 0 ? "Carrot" : "Bubblegum") });
            thing.Add<AnimationPlayer>(p => p.Add(GardenActs.Fall(i)));
        }
        mess.IsActive = false;

        intro.Add<Animator>(a =>
        {
            a.State("Waiting");
            a.State("Cartoon", MathSortingIntro.Cartoon);
        });
        intro.Add(new TouchArea { Area = new RectF(-12, -7, 24, 14) });
        return intro.AddOnTap(new MathSortingIntro
        {
            intro = intro,
            game = game,
            firstScene = harvest.GameObject,
            secondScene = mess,
            host = dovre,
            introCamera = eye.Add(new Camera { Depth = 1 }),
            giggle = scene.Sound("giggle"),
            shake = scene.Sound("rattle"),
            whoosh = scene.Sound("tumble"),
            introVO_1 = scene.Sound("look-garden"),
            introVO_2 = scene.Sound("oops"),
            introVO_3 = scene.Sound("fell"),
        }, c => c.StartGame());
    }
}
