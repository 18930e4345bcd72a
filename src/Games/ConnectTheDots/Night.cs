namespace Pao.Games.ConnectTheDots;

/// <summary>What both views of the sky share.</summary>
static class Night
{
    static readonly Animation breathe = new Animation("breathe")
        .Scale("hill-mouth", (0, 1), (1.6f, 1.5f), (3.2f, 1))
        .Rotate("cap", (0, 0), (1.6f, 3), (3.2f, 0)).Loop();

    static readonly Animation snore = new Animation("snore").Sound(0, "hill-snores")
        .Scale("", Axis.Y, (0, 1), (0.7f, 1.05f), (1.5f, 0.98f), (1.9f, 1))
        .Scale("hill-mouth", (0, 1), (0.7f, 2.4f), (1.4f, 0.6f), (1.9f, 1))
        .Rotate("cap", (0, 0), (0.7f, 10), (1, -14), (1.4f, 6), (1.9f, 0));

    static readonly Animation yawn = new Animation("yawn").Sound(0, "moon-yawns")
        .Scale("moon-mouth", (0, 1), (0.6f, 2.8f), (1.1f, 2.8f), (1.6f, 1))
        .Rotate("", (0, 0), (0.6f, 12), (1.2f, 8), (1.7f, 0));

    public static Character Begin(SceneBuilder scene, Artwork sky)
    {
        sky.Prop("hill", breathe, snore);
        sky.Prop("moon", null, yawn);
        return scene.Friend("nuli", 1750, 1020);
    }

    /// <summary>An animal of the stars, which shows its joke at each tap.</summary>
    public static Prop Draw(SceneBuilder scene, Constellation what, GameObject place)
    {
        // Whatever the hour, it shines.
        Artwork drawing = scene.Draw(what.Name + ".svg", place, "day");
        drawing.Piece("eyes").Add<Blinking>();
        return drawing.Prop("animal", null, what.Joke);
    }
}
