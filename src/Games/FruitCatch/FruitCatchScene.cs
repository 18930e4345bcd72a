namespace Pao.Games.FruitCatch;

/// <summary>Supper in the orchard: a worm with good manners, and wasps without.</summary>
public sealed class FruitCatchScene : GameScene
{
    /// <summary>Fruit flies slowly, so that small hands can follow.</summary>
    const float Gravity = 0.5f;

    /// <summary>Half as large again as it looks.</summary>
    const float Reach = 1.3f;

    static readonly Color green = new(166, 199, 107);

    protected override string Drawing => "orchard.svg";

    protected override void SetUp(SceneBuilder scene, Artwork orchard, GameKit kit)
    {
        Worm worm = AddWorm(scene, orchard, kit);
        orchard.Prop("home", null, WormActs.Knock);
        orchard.Prop("teapot", null, WormActs.Pour);
        orchard.Prop("plate", null, WormActs.Clatter);
        orchard.Prop("candles", WormActs.Flicker, WormActs.Blow);
        foreach (string tree in (string[])["tree-left", "tree-right"]) orchard.Prop(tree, WormActs.Breeze, WormActs.Rustle);

        var hearts = orchard.Piece("HealthBar").Add(new HealthBarController
        {
            GameOverScene = new SceneReference(new FruitCatchEndScene().Path),
            redSprite = scene.Sprite("fruit.svg", "heart-lost"),
        });
        foreach (GameObject heart in hearts.GameObject.Children) orchard.Prop(heart.Name, null, WormActs.Beat);
        hearts.OnEnd.Add(worm, w => w.SayFarewell());

        // What is thrown stays in this scene, also while the next one is coming.
        GameObject air = scene.Add("air");
        GameObject feather = Thing("feather", scene.Sprite("fruit.svg", "feather"));
        feather.Need<Rigidbody2D>().Drag = 3;
        GameObject bomliv = scene.Draw("bomliv.svg").Piece("bomliv");
        bomliv.IsActive = false;
        bomliv.Children[0].Add<Animator>(a =>
        {
            a.State("BomLiv_calm");
            a.State("BomLiv_angry", WormActs.Angry);
        });
        var spawner = View.GameObject.Add(new PrefabSpawner
        {
            launchOnStart = false,
            minTime = 0.8f,
            maxTime = 1.7f,
            prefabs = [AddFruit("crunch", "apple", "pear"), AddFruit("slurp", "orange", "plum", "strawberry", "banana")],
        });
        kit.OnSeen.Add(spawner, s => s.Spawn());
        kit.hand.Shows(Advice.NextMove);
        kit.ownPlayer = Advice.Play;

        GameObject Thing(string name, Sprite? sprite)
        {
            GameObject thing = scene.Add(name, air);
            thing.IsActive = false;
            thing.Add(new SpriteRenderer { Sprite = sprite });
            thing.Add(new Rigidbody2D { GravityScale = Gravity });
            return thing;
        }

        GameObject AddFruit(string bite, params string[] fruits)
        {
            GameObject fruit = Thing(bite, null);
            fruit.Add(new CircleCollider2D { Radius = Reach, IsTrigger = true });
            fruit.Add(new ItemController
            {
                minXVel = 2.6f,
                maxXVel = 4.6f,
                minYVel = 10.2f,
                maxYVel = 11.8f,
                sprites = Sprites(fruits),
                biteSprites = Sprites([.. fruits.Select(name => name + "-bitten")]),
                enemySprites = Sprites("wasp-1", "wasp-2"),
                specialObject = bomliv,
                hoyhen = feather,
                worm = worm,
                pointSound = scene.Sound(bite),
                enemySound = scene.Sound("wasp"),
                enemySpecialSound = scene.Sound("bomliv"),
            });
            return fruit;
        }

        List<Sprite> Sprites(params string[] names) => [.. names.Select(name => scene.Sprite("fruit.svg", name))];
    }

    static Worm AddWorm(SceneBuilder scene, Artwork orchard, GameKit kit)
    {
        orchard.Prop("worm", WormActs.Nod, WormActs.Greet);
        GameObject head = orchard.Piece("worm"), home = orchard.Piece("home");
        head.Need<Animator>().State(WormActs.Munch.Name, WormActs.Munch).To(Prop.Rest);
        head.Need<Animator>().State(WormActs.Shock.Name, WormActs.Shock).To(Prop.Rest);
        orchard.Piece("worm-eyes").Add<Blinking>();
        GameObject neck = scene.Add("neck", home);
        neck.Add(new LineRenderer
        {
            Color = green,
            Width = 0.6f,
            HasRoundEnds = true,
            UsesWorldSpace = true,
        });
        neck.Add(new Arm
        {
            body = home,
            held = head,
            shoulder = new(-0.38f, 1.35f, 0),
            grip = new(0, -0.4f, 0),
            bend = new(-0.35f, 0, 0),
        });
        return head.Add(new Worm
        {
            kit = kit,
            thanks = scene.Sound("worm-thanks"),
            tut = scene.Sound("worm-tut"),
            farewell = scene.Sound("worm-farewell"),
        });
    }
}
