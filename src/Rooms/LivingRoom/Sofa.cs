namespace Pao.Rooms.LivingRoom;

/// <summary>A sofa that keeps everything that gets lost between its cushions.</summary>
static class Sofa
{
    public static readonly Animation Duck = Find("duck", "duck-squeak");

    public static readonly Animation Trumpet = Find("trumpet", "trumpet");

    public static readonly Animation Sock = Find("sock", "sofa-chew");

    static Animation Find(string thing, string sound) => new Animation(thing)
        .Sound(0, "sofa-burp").Sound(0.55f, sound).Sound(2.35f, "sofa-gulp")
        .Swap("sofa-eyes", "sofa-lids", 2.7f)
        .Scale("sofa-eyes", Axis.Y, (0, 0.2f), (0.15f, 1.15f), (0.3f, 1), (2.3f, 1), (2.45f, 0.15f), (2.55f, 1), (2.7f, 0.1f))
        .Move("sofa-pupils", (0.3f, 0, 0), (0.5f, 0, -0.1f), (2, 0, -0.1f), (2.3f, 0, 0))
        .Scale("sofa-tongue", Axis.Y, (0, 1), (0.2f, 0.55f, Ease.OutBack), (0.6f, 0.7f), (2.1f, 0.65f), (2.35f, 1.08f), (2.5f, 0.95f),
            (2.7f, 1))
        .Scale("sofa-back", Axis.Y, (0, 1), (0.12f, 0.94f), (0.3f, 1.05f), (0.5f, 1), (2.25f, 1), (2.4f, 0.95f), (2.6f, 1))
        .Show(thing, (0, false), (0.15f, true), (2.35f, false))
        .Move(thing, Axis.Y, (0.15f, -0.6f), (0.5f, 0.75f, Ease.OutQuad), (0.8f, 0, Ease.InQuad), (0.95f, 0.12f), (1.1f, 0), (2, 0),
            (2.35f, -0.9f, Ease.InBack))
        .Rotate(thing, (0.15f, -25), (0.5f, 12), (0.8f, 0), (1.2f, 7), (1.5f, -7), (1.8f, 5), (2, 0));
}
