namespace Pao.Games.ISpy;

/// <summary>What many in the pictures do.</summary>
static class Moves
{
    public static Animation Greet => new Animation("greet")
        .Squash("", 0, 0.1f).Hop("", 0.1f, 0.46f, 0.3f)
        .Rotate("", (0, 0), (0.3f, 5), (0.6f, -4), (0.9f, 0));

    public static Animation Prick => new Animation("prick").Squash("", 0, 0.2f)
        .Rotate("", (0.1f, 0), (0.3f, 12), (0.5f, -10), (0.7f, 6), (0.9f, 0));

    /// <summary>Ducks, and comes up again higher than before.</summary>
    public static Animation Peep(string piece, float depth) => new Animation("peep")
        .Move(piece, Axis.Y, (0, 0), (0.2f, -depth, Ease.InQuad), (0.8f, -depth), (1.05f, depth * 0.5f, Ease.OutBack), (1.6f, depth * 0.5f),
            (1.9f, 0));

    public static Animation Wag(string piece, float degrees) => new Animation("wag")
        .Rotate(piece, (0, 0), (0.2f, degrees), (0.45f, -degrees), (0.7f, degrees), (0.95f, -degrees), (1.3f, 0));

    public static Animation Grow(string piece, float by) => new Animation("grow")
        .Scale(piece, (0, 1), (0.15f, 0.8f), (0.45f, by, Ease.OutBack), (1.1f, by), (1.5f, 1));
}
