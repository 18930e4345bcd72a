namespace Pao.Games.JuiceBar;

/// <summary>Who comes to the bar. Even a snowman does.</summary>
static class Guests
{
    public static readonly string[] Names = ["sheep", "bear", "rabbit", "owl", "seal", "snowman"];

    /// <summary>Makes the guests that are copied later. Where these are drawn, nobody sees them.</summary>
    public static GameObject[] Invite(SceneBuilder scene)
    {
        Artwork sheet = scene.Draw("guests.svg");
        sheet.GameObject.IsActive = false;
        return [.. Names.Select(name => Bring(scene, sheet, name))];
    }

    static GameObject Bring(SceneBuilder scene, Artwork sheet, string name)
    {
        GameObject animal = sheet.Piece(name);
        sheet.Piece($"{name}-eyes").Add<Blinking>();
        animal.Add<Animator>(a =>
        {
            a.State("waiting", Wait(name)).To("glad").When("CompleteOrder").Fade(0.1f);
            a.State("glad", Cheer(name)).To("waiting").Fade(0.2f);
        });
        // A snowman's arm is a twig.
        string[] fur = name == "snowman" ? ["coat"] : ["coat", "arm"];
        animal.AddOnTap(new Guest
        {
            coat = [.. fur.Select(part => sheet.Piece($"{name}-{part}").Need<SpriteRenderer>())],
            smile = sheet.Piece($"{name}-smile"),
            open = sheet.Piece($"{name}-open"),
            source = animal.Add<AudioSource>(),
            slurp = scene.Sound("slurp"),
            wrong = scene.Sound("wrong"),
            giggle = scene.Sound("giggle"),
        }, g => g.Giggle());
        return animal;
    }

    /// <summary>Points up at the wish, in the beat of the music.</summary>
    static Animation Wait(string name) => new Animation("wait-" + name)
        .Scale("", Axis.Y, (0, 1), (0.25f, 0.98f), (0.5f, 1), (0.75f, 0.985f), (1, 1))
        .Rotate($"{name}-arm", (0, 0), (0.25f, 10), (0.5f, 0), (0.75f, 10), (1, 0)).Loop();

    static Animation Cheer(string name) => new Animation("cheer-" + name)
        .Scale("", Axis.Y, (0.7f, 1), (0.9f, 1.15f, Ease.OutQuad), (1.1f, 1, Ease.InQuad), (1.3f, 1.12f, Ease.OutQuad),
            (1.5f, 1, Ease.InQuad))
        .Rotate($"{name}-arm", (0, 0), (0.8f, 0), (0.95f, 25), (1.1f, -10), (1.25f, 25), (1.5f, 0)).Lasts(2);
}
