namespace Pao.Rooms.Party;

/// <summary>Instruments that play themselves. Whatever is touched together fits together.</summary>
static class Band
{
    /// <summary>Seconds.</summary>
    const float Beat = 0.4f;

    public static readonly Animation Drum = new Animation("drum").Sound(0, "drum")
        .Beats("drum-skin", 0.07f).Rotate("drum-stick", (0, 0), (0.1f, 24), (Beat, -6), (Beat * 1.5f, 24), (Beat * 2, -6),
            (Beat * 2.5f, 24), (Beat * 3, -6), (Beat * 4, 0))
        .Scale("drum-mouth", Axis.Y, (0, 1), (Beat / 2, 1.5f), (Beat, 0.8f), (Beat * 1.5f, 1.5f), (Beat * 2, 0.8f), (Beat * 2.5f, 1.5f),
            (Beat * 4, 1));

    public static readonly Animation Cymbal = new Animation("cymbal").Sound(0, "cymbal")
        .Rotate("drum-stick", (0, 0), (0.12f, 40), (0.2f, -50, Ease.InQuad), (0.8f, 0))
        .Swing("cymbal", 24, 2).Squash("", 0.2f, 0.06f)
        .Scale("drum-eyes", (0.2f, 1), (0.25f, 1.35f), (1.4f, 1.35f), (1.6f, 1));

    public static readonly Animation Tuba = new Animation("tuba").Sound(0, "tuba")
        .Beats("tuba-bell", 0.1f).Rotate("", (0, 0), (Beat, 3), (Beat * 2, -3), (Beat * 3, 3), (Beat * 4, 0));

    /// <summary>A duck looks out of the tuba. It had been wondering about the sound.</summary>
    public static readonly Animation Duck = new Animation("duck").Sound(0, "tuba-blocked").Sound(0.75f, "duck")
        .Scale("tuba-bell", Axis.X, (0, 1), (0.65f, 1.25f), (0.75f, 0.9f), (1, 1))
        .Show("tuba-duck", (0, false), (0.7f, true), (2.6f, false))
        .Scale("tuba-duck", Axis.Y, (0.7f, 0.1f), (0.95f, 1.15f, Ease.OutBack), (2.3f, 1), (2.6f, 0.1f, Ease.InBack))
        .Rotate("tuba-duck", (1, 0), (1.3f, 9), (1.7f, -9), (2.2f, 0));

    public static readonly Animation Bass = new Animation("bass").Sound(0, "bass")
        .Beats("bass-strings", 0.18f, Axis.X).Rotate("", (0, 0), (Beat, -4), (Beat * 2, 4), (Beat * 3, -4), (Beat * 4, 0));

    public static readonly Animation Twirl = new Animation("twirl").Sound(0, "bass-slides")
        .Scale("", Axis.X, (0, 1), (0.2f, -1), (0.4f, 1), (0.6f, -1), (0.8f, 1), (1, 1))
        .Hop("", 0, 0.8f, 0.4f).Squash("bass-eyes", 0.85f, 0.4f);

    static Animation Beats(this Animation animation, string piece, float by, Axis axis = Axis.Y) => animation.Scale(piece, axis, [..
        Enumerable.Range(0, 4).SelectMany(beat => (Key<float>[])[(beat * Beat, 1), (beat * Beat + 0.08f, 1 + by),
            (beat * Beat + 0.25f, 1 - by / 3)]), (4 * Beat, 1)]);
}
