using Pao.Shell.Bus;
using Pao.Shell.Snowman;

namespace Pao.Games.MakeAFace;

/// <summary>
/// A snowman in the night before Lucia doesn't know who he is. With each face he gets another voice, and all that comes out of the chest
/// is the wrong size of strange. Once he is somebody, the procession comes to sing with him.
/// </summary>
public sealed class MakeAFaceScene : GameScene
{
    /// <summary>On end they would be taller than he is.</summary>
    static readonly string[] wide = ["snow-body", "pirate-body", "sea-body", "lucia-body"];

    protected override string Drawing => "glade.svg";

    protected override void SetUp(SceneBuilder scene, Artwork glade, GameKit kit)
    {
        scene.Add<EventManager>();
        scene.Add(new AudioManager
        {
            sounds = [new("Decorate", scene.Sound("decorate")), new("Rotate", scene.Sound("rotate"))],
            randomPools = [new("Carve", [.. Enumerable.Range(1, 3).Select(i => new NamedSound($"carve-{i}", scene.Sound($"carve-{i}")))])],
        });
        scene.Add<EffectsManager>();
        SnowmanFigure snowman = SnowmanFigure.Build(scene, glade.GameObject);
        ParticleSystem snow = AddSnow(scene, glade);

        AttachmentCategory[] categories = [.. SnowmanFigure.Slots.Select((slot, i) =>
            new AttachmentCategory(i, slot, [.. SnowmanFigure.Roles.Select(role => snowman.Template(slot, role.Name))]))];
        foreach (AttachmentCategory category in categories)
        {
            foreach (GameObject item in category.items) MakeWearable(item, category);
            snowman.AttachPoints.Find(category.categoryName)!.Add(new Attachment { attachmentCategory = category, particles = snow });
        }
        scene.Add(new MakeAFaceController { attachmentCategories = categories, attachables = snowman.AttachPoints });

        foreach (AttachmentCategory category in categories) AddDrawer(glade, category);
        var broom = glade.Piece("broom").Add<ResetAttachments>();
        glade.Prop("broom", null, Acts.Sweep);
        // Who drags it to the snowman wants to give it to him, not to undress him.
        glade.Piece("broom").OnTap(broom, b => b.OnTap()).Add<OnlyTapped>();

        glade.Prop("cottage", null, Acts.Peep);
        glade.Prop("spruce", null, Acts.Shiver);

        Procession procession = Procession.Build(scene, glade, kit, snowman.Voice);
        // It listens last: by then he wears what it talks about.
        var mood = scene.Add(new Mood
        {
            kit = kit,
            body = snowman.Place,
            voice = snowman.Voice,
            places = snowman.AttachPoints,
            procession = procession,
        });
        snowman.Place.OnTap(mood, m => m.Tickle());
        kit.OnSeen.Add(mood, m => m.Greet());
        kit.hand.Shows(() => mood.FindBare() is { } bare ? new Hint(glade.Piece($"drawer-{bare}")) : null);
        scene.Friend("rassel", 150, 1040, glade.GameObject);
    }

    static void MakeWearable(GameObject item, AttachmentCategory category)
    {
        Rotation rotation = category.categoryName switch
        {
            SnowmanFigure.Arms => Rotation.None,
            SnowmanFigure.Body when !wide.Contains(item.Name) => Rotation.Degrees90,
            _ => Rotation.Degrees180,
        };
        Vector3 place = item.LocalPosition;
        item.Add(new Attachable { attachmentData = new AttachmentData(category, rotation), xPosition = place.X, yPosition = place.Y });
        if (category.categoryName != SnowmanFigure.Arms) item.AddOnTap<RotateAttachment>(r => r.OnTap());
        else
            foreach ((int i, GameObject arm) in item.Children.Index())
                arm.AddOnTap(new LimitedRotation { inverseRotation = i == 1 }, r => r.OnTap());
    }

    static void AddDrawer(Artwork glade, AttachmentCategory category)
    {
        string slot = category.categoryName;
        GameObject drawer = glade.Piece($"drawer-{slot}");
        drawer.AddOnTap(new Attach { attachmentCategory = category }, a => a.OnTap());
        var look = drawer.Add(new TapSpriteSwap { buttonUp = glade.Piece($"{slot}-up"), buttonDown = glade.Piece($"{slot}-down") });
        drawer.OnPress(look, l => l.OnTouchDown()).OnRelease(look, l => l.OnTouchUp());
    }

    static ParticleSystem AddSnow(SceneBuilder scene, Artwork glade)
    {
        Sprite flake = glade.Piece("flake").Need<SpriteRenderer>().Sprite!;
        glade.Piece("flake").IsActive = false;
        scene.Add("snowfall", glade.GameObject).Add(new ParticleSystem
        {
            Sprite = flake,
            Rate = 5,
            Lifetime = 11,
            Speed = (0.8f, 1.4f),
            Size = (0.1f, 0.3f),
            Direction = (262, 278),
            Sway = 0.5f,
            Area = new Vector2(19, 0.1f),
            StartsFull = true,
        }).LocalPosition = new Vector3(0, 5.6f, 0);
        return scene.Add("carved snow").Add(new ParticleSystem
        {
            Sprite = flake,
            PlaysByItself = false,
            SingleBurst = 9,
            Speed = (2, 5),
            Direction = (20, 160),
            Gravity = 9,
            Lifetime = (0.5f, 0.9f),
            Size = (0.15f, 0.45f),
            Area = new Vector2(1.4f, 0.8f),
            SizeOverLife = [1, 1, 0],
            SortingOrder = 5,
        });
    }
}
