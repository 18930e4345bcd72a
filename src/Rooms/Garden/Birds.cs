namespace Pao.Rooms.Garden;

static class Birds
{
    public static readonly Animation Chick = LookOut("Chick", "bird-1", 1.5f);

    public static readonly Animation Tit = LookOut("Tit", "bird-2", 1.6f);

    /// <summary>The pelican looks out of its bird house: there is more beak than house.</summary>
    public static readonly Animation Pelican = LookOut("Pelican", "bird-3", 2.4f)
        .Rotate("pelican-jaw", (0.3f, 0), (0.5f, -24), (0.8f, 0), (1.1f, -24), (1.4f, 0))
        .Scale("", Axis.X, (0, 1), (0.2f, 1.05f), (0.4f, 1), (2.2f, 1.04f), (2.4f, 1));

    static readonly Animation look = new Animation("look")
        .Rotate("", (0, 0), (1, 0), (1.15f, 7), (2.4f, 7), (2.55f, -5), (3.6f, -5), (3.75f, 0), (5, 0))
        .Rotate("bluebird-wing", (0, 0), (4.2f, 0), (4.3f, 25), (4.4f, 0), (4.5f, 25), (4.6f, 0), (5, 0))
        .Loop();

    static readonly Animation breathe = new Animation("breathe")
        .Scale("", (0, 1), (0.9f, 1.22f))
        .Rotate("", (0, 0), (0.9f, -14));

    static readonly Animation sing = new Animation("sing")
        .Scale("", Axis.Y, (0, 1.1f), (0.15f, 0.96f), (0.3f, 1.1f), (0.45f, 0.98f), (0.6f, 1.1f))
        .Rotate("", (0, -12), (0.3f, -18), (0.6f, -12))
        .Rotate("bluebird-beak", (0, -8), (0.15f, -24), (0.3f, -6), (0.45f, -24), (0.6f, -8))
        .Rotate("bluebird-jaw", (0, 6), (0.15f, 18), (0.3f, 4), (0.45f, 18), (0.6f, 6))
        .Rotate("bluebird-wing", (0, 0), (0.15f, 20), (0.3f, 0), (0.45f, 20), (0.6f, 0))
        .Note("note-1", 0).Note("note-2", 0.3f)
        .Loop();

    static readonly Animation bow = new Animation("bow")
        .Rotate("", (0, 0), (0.3f, 24), (0.7f, 0))
        .At(0.3f, nameof(BlueBirdController.StopSong));

    public static void Singer(Animator bird)
    {
        bird.State("Look", look).To("Breathe").When("Sing").Fade(0.1f);
        bird.State("Breathe", breathe).To("Sing").Fade(0.1f);
        bird.State("Sing", sing).To("Bow").When("StopSinging").Fade(0.1f);
        bird.State("Bow", bow).To("Look").Fade(0.2f);
    }

    static Animation Note(this Animation animation, string note, float time) => animation
        .Show(note, (0, false), (time, true), (time + 0.28f, false))
        .Move(note, (time, 0, 0), (time + 0.28f, -0.35f, 0.55f))
        .Scale(note, (time, 0.5f), (time + 0.2f, 1.1f), (time + 0.28f, 0.9f));

    static Animation LookOut(string name, string bird, float seconds) => new Animation(name)
        .Show(bird, (0, false), (0.05f, true), (seconds, false))
        .Scale(bird, (0.05f, 0.2f), (0.25f, 1.15f, Ease.OutBack), (0.4f, 1), (seconds - 0.2f, 1), (seconds, 0.2f, Ease.InSine))
        .Rotate(bird, (0.4f, 0), (0.55f, 10), (0.8f, -10), (1.1f, 8), (1.3f, 0));
}
