namespace Pao.Games.SlidingPuzzle;

static class GalleryLife
{
    public static readonly Animation Squeak = new Animation("squeak")
        .Sound(0, "squeak")
        .Scale("", Axis.Y, (0, 1), (0.08f, 0.8f), (0.2f, 1.15f), (0.34f, 0.96f), (0.45f, 1))
        .Rotate("", (0, 0), (0.1f, -8), (0.24f, 8), (0.4f, 0));

    /// <summary>The great duck of marble had only nodded off.</summary>
    public static readonly Animation WakeUp = new Animation("wake up")
        .Sound(0, "bust")
        .Swap("bust-eyes-open", "bust-eyes", 1.5f)
        .Hop("", 0, 0.26f, 0.25f)
        .Rotate("", (0.26f, 0), (0.5f, 7), (0.9f, -6), (1.5f, 0));
}
