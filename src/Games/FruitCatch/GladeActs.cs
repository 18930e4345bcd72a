namespace Pao.Games.FruitCatch;

/// <summary>What grows and shines at the end.</summary>
static class GladeActs
{
    public static readonly Animation Grow = new Animation("grow")
        .Scale("trunk", (0, 0), (0.7f, 1, Ease.OutBack))
        .Scale("crown-1", (0, 0), (0.35f, 0), (0.9f, 1, Ease.OutBack)).Scale("crown-2", (0, 0), (0.55f, 0), (1.1f, 1, Ease.OutBack))
        .Scale("crown-3", (0, 0), (0.75f, 0), (1.3f, 1, Ease.OutBack))
        .Ripen("fruit-1", 1.2f).Ripen("fruit-2", 1.35f).Ripen("fruit-3", 1.5f).Ripen("fruit-4", 1.65f).Ripen("fruit-5", 1.8f)
        .Scale("worm", (0, 0), (2, 0), (2.4f, 1, Ease.OutBack))
        .Move("worm-hat", Axis.Y, (0, 0), (2.5f, 0), (2.7f, 0.8f, Ease.OutQuad), (3, 0, Ease.InQuad));

    public static readonly Animation Breeze = new Animation("breeze").Rotate("", (0, 0), (1.5f, 1), (4.5f, -1), (6, 0));

    public static readonly Animation Moon = new Animation("moon").Sound(0, "moon")
        .Rotate("", (0, 0), (0.3f, 14), (0.8f, -14), (1.3f, 8), (1.7f, 0));

    static Animation Ripen(this Animation animation, string fruit, float time) =>
        animation.Scale(fruit, (0, 0), (time, 0), (time + 0.3f, 1, Ease.OutBack));
}
