namespace Pao.Rooms.Jetty;

/// <summary>The animals who live above the water and know those who live below.</summary>
static class Neighbours
{
    public static readonly Animation Watch = new Animation("watch")
        .Rotate("gull-head", (0, 0), (1.4f, 0), (1.6f, -9), (2.8f, -9), (3, 5), (4.6f, 5), (4.8f, 0), (6, 0))
        .Rotate("penguin-wing", (0, 0), (3.4f, 0), (3.6f, -25), (3.8f, 0), (4, -25), (4.2f, 0), (6, 0))
        .Loop();

    public static Animation[] Gull(Func<string, Clip?> sound) =>
    [
        new Animation("scream").Play(0, sound("gull")).Play(1.6f, sound("penguin"))
            .Rotate("gull-head", (0, 0), (0.15f, 24, Ease.OutBack), (0.9f, 20), (1.2f, 0))
            .Rotate("gull-beak", (0, 0), (0.1f, 16), (0.25f, -4), (0.4f, 18), (0.55f, -4), (0.7f, 18), (0.95f, 0))
            .Rotate("gull-wing", (0, 0), (0.12f, -35), (0.26f, 10), (0.4f, -35), (0.54f, 10), (0.7f, -30), (1, 0))
            .Move("gull", Axis.Y, (0, 0), (0.3f, 0.2f), (0.7f, 0.15f), (0.9f, 0))
            .Rotate("penguin", (0.4f, 0), (0.7f, 7), (1.6f, 7), (1.75f, -8), (1.95f, 6), (2.2f, 0)),

        // The mail from below.
        new Animation("snack").Play(0, sound("penguin")).Play(0.35f, sound("splash")).Play(1.25f, sound("gulp"))
            .Rotate("penguin", (0, 0), (0.2f, 14), (0.35f, -14), (0.7f, 0))
            .Show("snack", (0, false), (0.35f, true), (1.2f, false))
            .Move("snack", Axis.X, (0.35f, 0), (1.2f, 0, Ease.Linear))
            .Move("snack", Axis.Y, (0.35f, -2.9f), (0.95f, 0.75f, Ease.OutQuad), (1.2f, 0.1f, Ease.InQuad))
            .Rotate("snack", (0.35f, 0), (1.2f, 330, Ease.Linear))
            .Rotate("gull-head", (0.3f, 0), (0.7f, 26), (1.2f, 26), (1.4f, -8), (1.8f, 0))
            .Rotate("gull-beak", (0.6f, 0), (0.9f, 22), (1.2f, 22), (1.27f, 0))
            .Scale("gull-body", Axis.X, (1.3f, 1), (1.5f, 1.14f), (1.8f, 0.98f), (2, 1)),

        new Animation("love").Play(0.2f, sound("kiss")).Play(0.6f, sound("heart"))
            .Rotate("gull", (0, 0), (0.35f, -24), (1.3f, -24), (1.7f, 0))
            .Rotate("penguin", (0, 0), (0.35f, 14), (1.3f, 14), (1.7f, 0))
            .Show("heart", (0, false), (0.4f, true), (2.6f, false))
            .Scale("heart", (0.4f, 0.1f), (0.8f, 1.2f, Ease.OutBack), (1.1f, 0.95f), (1.4f, 1.2f), (1.7f, 0.95f), (2.6f, 1.3f))
            .Move("heart", Axis.Y, (0.8f, 0), (2.6f, 2.4f, Ease.InOutSine))
            .Move("heart", Axis.X, (0.4f, -0.7f), (1.5f, -0.95f), (2.6f, -0.7f))
            .Fade("heart", (0.4f, 1), (2, 1), (2.6f, 0)),
    ];

    public static readonly Animation Flicker = new Animation("flicker")
        .Scale("flame", Axis.Y, (0, 1), (0.2f, 1.15f), (0.4f, 0.9f), (0.65f, 1.1f), (0.9f, 0.95f), (1.1f, 1))
        .Loop();

    /// <summary>Whatever the tower blows, the candle has to be lit again.</summary>
    public static Animation[] Tower(Func<string, Clip?> sound) =>
    [
        new Animation("toot").Play(0, sound("tower-toot")).Play(2.3f, sound("pop"))
            .Rotate("horn", (0, 0), (0.15f, -10), (0.3f, 7), (1.2f, 5), (1.4f, 0))
            .Scale("horn", (0, 1), (0.15f, 0.88f), (0.3f, 1.25f, Ease.OutBack), (1.2f, 1.18f), (1.4f, 0.95f), (1.6f, 1))
            .Notes((1, 0.25f)).BlowOut(0.3f),
        new Animation("song").Play(0, sound("tower-song")).Play(2.6f, sound("pop"))
            .Rotate("horn", (0, 0), (0.15f, 8), (0.35f, 0), (0.5f, 8), (0.7f, 0), (0.85f, 8), (1.05f, 0), (1.2f, -8), (1.9f, -8), (2.2f, 0))
            .Notes((1, 0.1f), (2, 0.45f), (3, 0.8f)).BlowOut(0.6f),
        new Animation("hiccup").Play(0, sound("hiccup")).Play(0.7f, sound("hiccup")).Play(1.4f, sound("hiccup")).Play(2.6f, sound("pop"))
            .Hop("horn", 0.7f).Hop("tower", 0.16f).Hop("tower-marks", 0.16f)
            .Rotate("horn", (0, 0), (0.2f, 12), (0.4f, 0), (0.7f, 0), (0.9f, -14), (1.1f, 0), (1.4f, 0), (1.6f, 20), (1.85f, 0))
            .Notes((2, 1.5f)).BlowOut(1.45f),
    ];

    static Animation Hop(this Animation animation, string piece, float height) => animation.Move(piece, Axis.Y,
        (0, 0), (0.18f, height, Ease.OutQuad), (0.4f, 0, Ease.InQuad), (0.7f, 0), (0.88f, height, Ease.OutQuad), (1.1f, 0, Ease.InQuad),
        (1.4f, 0), (1.6f, height * 1.3f, Ease.OutQuad), (1.85f, 0, Ease.InQuad));

    static Animation BlowOut(this Animation animation, float time) => animation
        .Show("flame", (0, true), (time + 0.2f, false), (time + 2, true))
        .Scale("flame", (0, 1), (time, 1), (time + 0.2f, 0.1f), (time + 2, 0.1f), (time + 2.25f, 1.2f, Ease.OutBack), (time + 2.5f, 1));

    static Animation Notes(this Animation animation, params (int Number, float Time)[] notes)
    {
        animation.Show("notes", (0, true));
        for (int i = 1; i <= 3; i++)
        {
            string note = $"note-{i}";
            if (Array.Find(notes, n => n.Number == i) is not { Number: > 0, Time: var time })
            {
                animation.Show(note, (0, false));
                continue;
            }
            animation.Show(note, (0, false), (time, true), (time + 1.6f, false))
                .Scale(note, (time, 0.2f), (time + 0.4f, 1.3f, Ease.OutBack), (time + 1.6f, 1.1f))
                .Move(note, (time, 0.2f, 0), (time + 0.5f, -0.6f, 0.5f), (time + 1, -1.3f, 0.2f), (time + 1.6f, -2, 0.8f))
                .Rotate(note, (time, 0), (time + 0.5f, 12), (time + 1, -12), (time + 1.6f, 8))
                .Fade(note, (time, 1), (time + 1.1f, 1), (time + 1.6f, 0));
        }
        return animation;
    }
}
