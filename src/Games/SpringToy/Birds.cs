namespace Pao.Games.SpringToy;

/// <summary>What the onlookers do.</summary>
static class Birds
{
    public static readonly Animation Sit = new Animation("sit").Scale("", Axis.Y, (0, 1), (0.9f, 1.03f), (1.8f, 1));

    public static readonly Animation Wait = new Animation("wait").Rotate("", (0, 0), (0.9f, 2), (2.7f, -2), (3.6f, 0));

    public static readonly Animation Plead = new Animation("plead").Sound(0, "my-turn")
        .Hop("", 0, 0.3f, 0.6f).Hop("", 0.3f, 0.6f, 0.4f);

    public static Animation Sing(int note) => new Animation("sing").Sound(0, $"bird-{note}")
        .Move("", Axis.Y, (0, 0), (0.25f, 0.9f, Ease.OutQuad), (0.55f, 0, Ease.InQuad)).Squash("", 0.55f, 0.12f)
        .Rotate("", (0, 0), (0.12f, 12), (0.25f, -12), (0.4f, 10), (0.55f, 0));
}
