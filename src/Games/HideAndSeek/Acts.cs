namespace Pao.Games.HideAndSeek;

static class Acts
{
    public static readonly Animation Breathe = new Animation("breathe").Scale("", Axis.Y, (0, 1), (1.4f, 1.025f), (2.8f, 1)).Loop();

    /// <summary>No lamp does that.</summary>
    public static readonly Animation Giggle = new Animation("giggle").Sound(0, "muffled").Swing("", 5, 1.4f);

    public static readonly Animation Laugh = new Animation("laugh").Sound(0, "moose-laughs").Swing("", 7, 1);

    public static readonly Animation Click = new Animation("click").Sound(0, "click").Swing("", 7, 0.9f).Squash("", 0, 0.05f);

    public static readonly Animation Rattle = new Animation("rattle").Sound(0, "rattle").Swing("", 4, 0.6f);

    public static readonly Animation Stretch = new Animation("stretch").Sound(0, "giggle")
        .Scale("", Axis.Y, (0, 1), (0.15f, 1.14f, Ease.OutQuad), (0.35f, 0.94f), (0.5f, 1.04f), (0.65f, 1))
        .Scale("", Axis.X, (0, 1), (0.15f, 0.95f), (0.35f, 1.04f), (0.65f, 1));

    /// <summary>Nobody can stand still before a game of hide and seek, and each in another way.</summary>
    public static Animation Fidget(int number)
    {
        float lean = number % 2 == 0 ? 2.5f : -2.5f, beat = 0.5f + 0.06f * number;
        return new Animation("fidget").Rotate("", (0, 0), (beat, lean), (2 * beat, 0), (3 * beat, -lean), (4 * beat, 0)).Loop();
    }
}
