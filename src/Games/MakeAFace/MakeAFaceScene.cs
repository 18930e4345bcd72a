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
        scene.Add<AudioManager>(a =>
        {
            a.sounds = [new("Decorate", scene.Sound("decorate")), new("Rotate", scene.Sound("rotate"))];
            a.randomPools =
                [new("Carve", [.. Enumerable.Range(1, 3).Select(i => new NamedSound($"carve-{i}", scene.Sound($"carve-{i}")))])];
        });
        scene.Add<EffectsManager>();
        SnowmanFigure snowman = SnowmanFigure.Build(scene, glade.GameObject);
        ParticleSystem snow = AddSnow(scene, glade);

        AttachmentCategory[] categories = [.. SnowmanFigure.Slots.Select((slot, i) =>
            new AttachmentCategory(i, slot, [.. SnowmanFigure.Roles.Select(role => snowman.Template(slot, role.Name))]))];
        foreach (AttachmentCategory category in categories)
        {
            foreach (GameObject item in category.items) MakeWearable(item, category);
            snowman.AttachPoints.Find(category.categoryName)!.Add<Attachment>(a => (a.attachmentCategory, a.particles) = (category, snow));
        }
        scene.Add<MakeAFaceController>(c => (c.attachmentCategories, c.attachables) = (categories, snowman.AttachPoints));

        foreach (AttachmentCategory category in categories) AddDrawer(glade, category);
        var broom = glade.Piece("broom").Add<ResetAttachments>();
        glade.Prop("broom", null, Acts.Sweep);
        glade.Piece("broom").OnTap(broom, b => b.OnTap());

        glade.Prop("cottage", null, Acts.Peep);
        glade.Prop("spruce", null, Acts.Shiver);

        Procession procession = Procession.Build(scene, glade, kit, snowman.Voice);
        // It listens last: by then he wears what it talks about.
        var mood = scene.Add<Mood>(m =>
        {
            m.kit = kit;
            m.body = snowman.Place;
            m.voice = snowman.Voice;
            m.places = snowman.AttachPoints;
            m.procession = procession;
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
        item.Add<Attachable>(a =>
            (a.attachmentData, a.xPosition, a.yPosition) = (new AttachmentData(category, rotation), place.X, place.Y));
        if (category.categoryName != SnowmanFigure.Arms) item.AddOnTap<RotateAttachment>(r => r.OnTap());
        else
            foreach ((int i, GameObject arm) in item.Children.Index())
                arm.AddOnTap<LimitedRotation>(r => r.OnTap(), r => r.inverseRotation = i == 1);
    }

    static void AddDrawer(Artwork glade, AttachmentCategory category)
    {
        string slot = category.categoryName;
        GameObject drawer = glade.Piece($"drawer-{slot}");
        drawer.AddOnTap<Attach>(a => a.OnTap(), a => a.attachmentCategory = category);
        var look = drawer.Add<TapSpriteSwap>(t => (t.buttonUp, t.buttonDown) = (glade.Piece($"{slot}-up"), glade.Piece($"{slot}-down")));
        drawer.OnPress(look, l => l.OnTouchDown()).OnRelease(look, l => l.OnTouchUp());
    }

    static ParticleSystem AddSnow(SceneBuilder scene, Artwork glade)
    {
        Sprite flake = glade.Piece("flake").Need<SpriteRenderer>().Sprite!;
        glade.Piece("flake").IsActive = false;
        scene.Add("snowfall", glade.GameObject).Add<ParticleSystem>(p =>
        {
            p.Sprite = flake;
            p.Rate = 5;
            p.Lifetime = 11;
            p.Speed = (0.8f, 1.4f);
            p.Size = (0.1f, 0.3f);
            p.Direction = (262, 278);
            p.Sway = 0.5f;
            p.Area = new Vector2(19, 0.1f);
            p.StartsFull = true;
        }).LocalPosition = new Vector3(0, 5.6f, 0);
        return scene.Add("carved snow").Add<ParticleSystem>(p =>
        {
            p.Sprite = flake;
            p.PlaysByItself = false;
            p.Loops = false;
            p.Rate = 0;
            p.Burst = 9;
            p.Duration = 0.1f;
            p.Speed = (2, 5);
            p.Direction = (20, 160);
            p.Gravity = 9;
            p.Lifetime = (0.5f, 0.9f);
            p.Size = (0.15f, 0.45f);
            (p.Area, p.SizeOverLife, p.SortingOrder) = (new Vector2(1.4f, 0.8f), [1, 1, 0], 5);
        });
    }
}
