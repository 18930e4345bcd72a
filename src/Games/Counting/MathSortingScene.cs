namespace Pao.Games.Counting;

/// <summary>An evening in Dovre's garden, where bubblegum grows on trees.</summary>
public sealed class MathSortingScene : GameScene
{
    /// <summary>What can be carried lies before the boxes' fronts, and those before what is in the boxes.</summary>
    const int Fronts = 5, Goods = 10;

    /// <summary>The cartoon ends a little further away than the game begins.</summary>
    const float Backdrop = 1.12f;

    public override string Path => "Assets/Games/mg_Math_1.scena";

    protected override string Drawing => "garden.svg";

    protected override void SetUp(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.GameObject.LocalScale = new Vector3(Backdrop);
        garden.Prop("sun", null, GardenActs.Yawn);
        garden.Prop("tree", GardenActs.Chew, GardenActs.Blow);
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
        GameObject carrotBox = MakeBox("carrot"), bubblegumBox = MakeBox("bubblegum");
        return scene.Add("harvest", game).Add<MathSortingController>(h =>
        {
            (h.host, h.carrotBox, h.bubblegumBox) = (dovre, carrotBox, bubblegumBox);
            (h.carrotPrefab, h.bubblegumPrefab) = (MakeTemplate("Carrot"), MakeTemplate("Bubblegum"));
            (h.boundsSize, h.boundOffset) = (new Vector2(-5.6f, 0.3f), new Vector2(0, -2.7f));
            h.dropItem = new SimpleAudio(scene.Sound("in-box"), scene.Sound("not-there"));
            (h.fanfare, h.introVO, h.fanfareVO) = (new SimpleAudio(scene.Sound("stage-done")), scene.Sound("help-sort"), scene.Sound("sorted"));
            h.nextScene = new SceneReference(new MathOrderScene().Path);
        });

        GameObject MakeBox(string kind)
        {
            GameObject box = boxes.Piece($"{kind}-box");
            boxes.Piece($"{kind}-front").Get<SpriteRenderer>()!.SortingOrder = Fronts;
            SpriteRenderer sign = boxes.Piece($"{kind}-sign").GetOrAdd<SpriteRenderer>();
            sign.SortingOrder = Fronts;
            box.Add<Animator>(Crate.Teach);
            box.Add<BoxCollider2D>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(3.9f, 5.4f), new Vector2(0, 0.6f), true));
            box.AddOnTap<Crate>(c => c.Hop(), c =>
            {
                (c.sign, c.host, c.knock) = (sign, dovre, scene.Sound("knock"));
                c.numbers = [.. Enumerable.Range(1, 5).Select(n => scene.Sprite("goods.svg", $"number-{n}"))];
                c.words = [.. Enumerable.Range(1, 5).Select(n => scene.Sound($"dovre-{n}"))];
            });
            return box;
        }

        GameObject MakeTemplate(string name)
        {
            GameObject template = scene.Add(name, game);
            template.IsActive = false;
            template.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (scene.Sprite("goods.svg", name), Goods));
            template.Add<Rigidbody2D>(body => body.Kind = BodyKind.Kinematic);
            template.Add<CircleCollider2D>(c => c.Radius = 0.9f);
            template.Add<MathSortingObject>();
            return template;
        }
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
            thing.Add<SpriteRenderer>(r => r.Sprite = scene.Sprite("goods.svg", i % 2 == 0 ? "Carrot" : "Bubblegum"));
            thing.Add<AnimationPlayer>(p => p.Add(GardenActs.Fall(i)));
        }
        mess.IsActive = false;

        intro.Add<Animator>(a =>
        {
            a.State("Waiting");
            a.State("Cartoon", MathSortingIntro.Cartoon);
        });
        intro.Add<TouchArea>(all => all.Area = new RectF(-12, -7, 24, 14));
        return intro.AddOnTap<MathSortingIntro>(c => c.StartGame(), c =>
        {
            (c.intro, c.game, c.firstScene, c.secondScene, c.host) = (intro, game, harvest.GameObject, mess, dovre);
            c.introCamera = eye.Add<Camera>(camera => camera.Depth = 1);
            (c.giggle, c.shake, c.whoosh) = (scene.Sound("giggle"), scene.Sound("rattle"), scene.Sound("tumble"));
            (c.introVO_1, c.introVO_2, c.introVO_3) = (scene.Sound("look-garden"), scene.Sound("oops"), scene.Sound("fell"));
        });
    }
}
