namespace Pao.Games.HideAndSeek;

/// <summary>
/// A lamp shop at night. Five animals that are far too large hide in its lamps, and one more does it so well that nobody looks.
/// </summary>
public sealed class HideAndSeekScene : GameScene
{
    /// <summary>Orders of drawing, before the shop.</summary>
    const int Group = 1, Curtain = 2, Sparks = 3;

    const int Places = 6, Stars = 5;

    static readonly (string Name, Color Skin)[] animals =
    [
        ("elephant", new(106, 166, 196)), ("moose", new(190, 128, 80)), ("giraffe", new(255, 224, 143)), ("hippo", new(238, 157, 152)),
        ("crocodile", new(125, 170, 87)),
    ];

    /// <summary>Out of these one hangs head down.</summary>
    static readonly int[] hanging = [1, 2];

    protected override string Drawing => "shop.svg";

    protected override void SetUp(SceneBuilder scene, Artwork shop, GameKit kit)
    {
        var game = scene.Add(new ControllerHidingPlaces
        {
            btnAgain = shop.Piece("again"),
            intOutCharacters = shop.Piece("group"),
            progressbar = shop.Piece("progressbar"),
            curtainLeft = shop.Piece("curtain-left"),
            curtainRight = shop.Piece("curtain-right"),
            curtainTop = shop.Piece("curtain-top"),
            audioBtnAgain = scene.Sound("again"),
            audioShowCurtain = scene.Sound("curtain-closes"),
            audioHideCurtain = scene.Sound("curtain-opens"),
            audioParticles = scene.Sound("glitter"),
            audioAllFound = scene.Sound("all-found"),
            audioSourceBtn = Speaker(),
            audioSourceCurtain = Speaker(),
            audioSourceAll = Speaker(),
            audioSourceParticles = Speaker(),
            audioSourceChar = Speaker("found"),
            audioSourceFound = Speaker("giggle", 0.7f),
            introSound = Speaker("hide-hello"),
            particles = AddGlitter(scene),
            particlesFound = AddSparks(scene),
            characters = [.. animals.Select(animal => AddHider(scene, shop, animal.Name, animal.Skin))],
            hiding0 = [.. Enumerable.Range(1, Places).Select(i => AddPlace(shop, i))],
            games = [shop.Piece("places")],
        });
        // Without the cord that it hangs on.
        game.btnAgain.Add(new TouchArea { Area = new RectF(-1.3f, -1.3f, 2.6f, 2.6f) });
        shop.Piece("progressbar")
            .Add(new ShowStarProgress { stars = [.. Enumerable.Range(1, Stars).Select(i => shop.Piece($"star-{i}"))] });

        game.intOutCharacters.PutAt(Group);
        game.btnAgain.PutAt(Group);
        foreach (GameObject curtain in (GameObject[])[game.curtainLeft, game.curtainRight, game.curtainTop]) curtain.PutAt(Curtain);
        for (int i = 1; i <= animals.Length; i++) shop.Prop($"guest-{i}", Acts.Fidget(i), Acts.Stretch);
        shop.Prop("paper-lamp", Acts.Breathe, Acts.Giggle);
        shop.Prop("ball-front", null, Acts.Laugh);
        shop.Prop("portrait", null, Acts.Click);
        shop.Prop("bulbs", null, Acts.Rattle);

        AddShopkeeper(scene, shop, kit, game);
        kit.OnSeen.Add(game, g => g.StartGame());
        // How it is done is shown once. Then the hand keeps quiet about who looks out where.
        kit.hand.Shows(() =>
            game.activeChar is { } seen ? new Hint(seen) { IsAnswer = game.charCount > 0 }
            : game.charSum > 0 && game.charCount == game.charSum ? new Hint(game.btnAgain) : null);

        AudioSource Speaker(string? clip = null, float volume = 1) =>
            scene.Add(new AudioSource { Clip = clip is null ? null : scene.Sound(clip), Volume = volume });
    }

    static void AddShopkeeper(SceneBuilder scene, Artwork shop, GameKit kit, ControllerHidingPlaces game)
    {
        var lamp = shop.Piece("ball").Add(new PaperLamp { back = shop.Piece("ball-back"), front = shop.Piece("ball-front") });
        Character dovre = scene.Friend("dovre", 1750, 1020);
        dovre.LocalScale = new Vector3(0.7f);
        var keeper = scene.Add(new Shopkeeper
        {
            kit = kit,
            lamp = lamp,
            dovre = dovre,
            count = scene.Sound("hide-count"),
            bear = scene.Sound("hide-bear"),
            surprise = scene.Sound("hide-lamp"),
        });
        game.OnNewGame.Add(keeper, k => k.BeginAnew());
        game.OnCurtainCloses.Add(keeper, k => k.Count());
        game.OnFound.Add(keeper, (k, found) => k.Marvel(found));
        game.OnAllFound.Add(keeper, k => k.End());
    }

    static GameObject AddHider(SceneBuilder scene, Artwork shop, string name, Color skin)
    {
        GameObject hider = scene.Add(name), head = shop.Piece(name);
        head.SetParent(hider, keepWorldPlace: false);
        hider.Add<TouchArea>();
        hider.Add(new Hider
        {
            head = head,
            open = shop.Piece($"{name}-open"),
            caught = shop.Piece($"{name}-caught"),
            skin = skin,
            laugh = scene.Sound($"{name}-laughs"),
        });
        return hider;
    }

    static GameObject AddPlace(Artwork shop, int number)
    {
        GameObject spot = shop.Piece($"spot-{number}");
        if (hanging.Contains(number)) spot.LocalAngle = 180;
        spot.Add(new HidingPlace { rest = shop.Piece($"rest-{number}"), cover = shop.Piece($"cover-{number}") }).rest.Add<TouchArea>();
        shop.Prop($"cover-{number}", null, number == 5 ? Acts.Rattle : Acts.Click);
        return spot;
    }

    static ParticleSystem AddSparks(SceneBuilder scene) => AddStars(scene, new()
    {
        SingleBurst = 12,
        Duration = 1,
        Speed = (4, 8),
        Direction = (0, 360),
        Drag = 3,
        Lifetime = (0.6f, 1),
        Size = (0.3f, 0.6f),
    });

    static ParticleSystem AddGlitter(SceneBuilder scene)
    {
        ParticleSystem glitter = AddStars(scene, new()
        {
            Rate = 7,
            Speed = (0.5f, 1.5f),
            Direction = (260, 280),
            Gravity = 0.8f,
            Drag = 0.7f,
            Lifetime = (6, 8),
            Size = (0.15f, 0.4f),
            Area = new Vector2(19, 0.5f),
            Sway = 1,
        });
        glitter.LocalPosition = new Vector3(0, 6, 0);
        return glitter;
    }

    static ParticleSystem AddStars(SceneBuilder scene, ParticleSystem stars)
    {
        (stars.Sprite, stars.PlaysByItself, stars.SortingOrder) = (scene.Sprite("shop.svg", "star-1"), false, Sparks);
        (stars.Colors, stars.Angle, stars.Spin) = ([new(255, 221, 77), new(255, 241, 194), new(245, 142, 108)], (0, 360), (-120, 120));
        stars.SizeOverLife = [0.4f, 1, 0.8f, 0];
        return scene.Add(stars);
    }
}
