using Mox.Kaprio.App;

namespace Pao.Games.Birthday;

/// <summary>A laid table. Each dish does something else to each guest, and everybody has one that they love.</summary>
sealed class FeastSet : PartySet
{
    protected override string Drawing => "Feast/feast.svg";

    protected override void SetUp(Artwork drawing, Set set, GameController party)
    {
        foreach (string piece in (string[])["table", "teapot", "jelly", "tray"]) DrawBeforeGuests(drawing.Piece(piece));
        List<FeastDroppoint> mouths = [.. party.allCharacters.Select(guest => AddMouth(guest, drawing.Piece("table")))];
        ParticleSystem crumbs = AddCrumbs(drawing);
        var tray = drawing.Piece("tray").AddOnTap(new FeastTray
        {
            _openLid = Sound("open"),
            _closeLid = Sound("close"),
            foods = [.. Dishes.All.Select(dish => AddDish(dish, drawing, party, mouths, crumbs))],
        }, t => t.PlateNewFood());
        tray.GameObject.OnDrag(tray, (t, gesture) => t.HandOver(gesture)).OnDragEnd(tray, (t, gesture) => t.LiftLid(gesture));
        MoveLid(drawing.Piece("tray").Need<Animator>());

        drawing.Prop("teapot", null, new Animation("whistle").Sound(0, "teapot").Squash("", 0, 0.1f)
            .Move("teapot-lid", Axis.Y, (0, 0), (0.3f, 0.25f), (0.45f, 0.05f), (0.6f, 0.35f), (0.75f, 0.08f), (0.95f, 0.4f), (1.3f, 0)));
        drawing.Prop("jelly", null, new Animation("wobble").Sound(0, "jelly").Squash("", 0, 0.22f).Swing("", 7, 1.2f));
        drawing.Prop("pantry", null, new Animation("clink").Sound(0, "arrive").Swing("", 3, 1.2f));
        drawing.Prop("sausages", null, new Animation("dangle").Sound(0, "munch").Swing("", 6));

        set.nextMove = () =>
            tray is { IsOpen: true, Food.IsActiveAndEnabled: true } ? new Hint(tray.Food.GameObject, Chance.Pick(party.allCharacters).Mouth)
            : tray.IsOpen ? null : new Hint(tray.GameObject);
    }

    FeastDroppoint AddMouth(Character guest, GameObject table) => Scene.Add($"mouth of {guest.Name}", table).Add(new FeastDroppoint
    {
        character = guest,
        burpAudioClips = [Sound("burp-1"), Sound("burp-2"), Sound("burp-3")],
        debugText = AppConfig.IsReleaseBuild ? null : AddCounter(guest, table),
    });

    Label AddCounter(Character guest, GameObject table)
    {
        GameObject counter = Scene.Add($"hunger of {guest.Name}", table);
        counter.Position = guest.Position;
        counter.Add<Canvas>(c => (c.OverrideSorting, c.SortingOrder) = (true, BeforeGuests + 1));
        return counter.Add(new Label { IsTouchTarget = false });
    }

    FeastFood AddDish(Dishes.Dish dish, Artwork drawing, GameController party, List<FeastDroppoint> mouths, ParticleSystem crumbs)
    {
        GameObject cloud = AddCloud(drawing.Piece(dish.Bit), dish);
        return drawing.Piece(dish.Name).AddOnTap(new FeastFood
        {
            party = party,
            mouths = mouths,
            foodScaleTrans = drawing.Piece("sausages"),
            eatingSound = Sound(dish.Chewing),
            eatingParticles = crumbs,
            particleColors = [.. dish.Crumbs],
            globalEffect = new()
            {
                faceColor = dish.Face,
                expressions = dish.Feelings,
                animation = dish.Effect,
                specialParticles = cloud,
            },
            characterOverrideEffects = dish.LovedBy is { } friend ? [Delight(friend)] : [],
        }, f => f.Tap());

        CharacterOverride Delight(string friend) => new()
        {
            characterToOverride = party.allCharacters.Find(guest => guest.Name == friend),
            voiceOverAudio = [Sound($"{friend}-loves")],
            expressions = [Feeling.Fondness],
            animation = Guests.Contented,
            specialParticles = cloud,
        };
    }

    ParticleSystem AddCrumbs(Artwork drawing) => Scene.Add("crumbs", drawing.Piece("table")).Add(new ParticleSystem
    {
        Sprite = drawing.Piece("crumb").Need<SpriteRenderer>().Sprite,
        Rate = 0,
        PlaysByItself = false,
        SortingOrder = BeforeGuests + 1,
        Speed = (2, 6),
        Direction = (20, 160),
        Gravity = 12,
        Lifetime = (0.6f, 1.1f),
        Size = (0.25f, 0.55f),
        Angle = (0, 360),
        Spin = (-300, 300),
    });

    GameObject AddCloud(GameObject bit, Dishes.Dish dish)
    {
        GameObject cloud = Scene.Add($"{bit.Name}s", bit.Parent);
        cloud.IsActive = false;
        cloud.Add(new ParticleSystem
        {
            Sprite = bit.Need<SpriteRenderer>().Sprite,
            Rate = 24,
            Duration = 1.5f,
            Loops = false,
            SortingOrder = BeforeGuests + 1,
            Speed = (1.5f, 5),
            Direction = dish.Way,
            Drag = 1,
            Lifetime = (0.7f, 1.5f),
            Size = (0.4f, 1),
            Angle = (-30, 30),
            Spin = (-60, 60),
            Gravity = -1,
            AlphaOverLife = [1, 1, 0],
            SizeOverLife = [0.3f, 1, 1],
        });
        AddSource(cloud, dish.Sound).PlayOnAwake = true;
        return cloud;
    }

    static void MoveLid(Animator tray)
    {
        tray.State("Foodtray_Idle", new Animation("asleep").Scale("lid", Axis.Y, (0, 1), (1.4f, 1.03f), (2.8f, 1))
            .Loop()).To("opening").When("Open");
        tray.State("opening", new Animation("opening").Awake().Squash("", 0, 0.12f)
            .Rotate("lid", (0, 0), (0.12f, -3), (0.4f, 74, Ease.OutQuad), (0.55f, 64))
            .At(0.45f, nameof(FeastTray.SetFoodActive)).At(0.5f, nameof(FeastTray.SetCanPlate))).To("open");
        tray.State("open", new Animation("open").Awake().Rotate("lid", (0, 64), (0.9f, 67), (1.8f, 64))
            .Loop()).To("closing").Unless("Open");
        tray.State("closing", new Animation("closing").Awake().At(0, nameof(FeastTray.DisableOldFood))
            .Rotate("lid", (0, 64), (0.25f, 0, Ease.InQuad), (0.33f, 5), (0.4f, 0)).Squash("", 0.25f, 0.1f)
            .At(0.42f, nameof(FeastTray.HideOldFood)).At(0.45f, nameof(FeastTray.SetCanPlate))).To("Foodtray_Idle");
    }
}

static class LidAnimations
{
    public static Animation Awake(this Animation animation) => animation.Swap("lid-asleep", "lid-awake", 0);
}
