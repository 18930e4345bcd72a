namespace Pao.Games.PhotoBooth;

/// <summary>What moves in the booth by itself or answers a tap.</summary>
static class BoothLife
{
    const float Beat = 0.6f;

    /// <summary>The two sets of lamps around the picture take turns.</summary>
    static readonly Animation even = new Animation("even")
        .Fade("", (0, 1), (Beat, 1), (Beat + 0.1f, 0.25f), (2 * Beat, 0.25f), (2 * Beat + 0.1f, 1)).Loop();
    static readonly Animation odd = new Animation("odd")
        .Fade("", (0, 0.25f), (Beat, 0.25f), (Beat + 0.1f, 1), (2 * Beat, 1), (2 * Beat + 0.1f, 0.25f)).Loop();

    static readonly Animation peck = new Animation("peck")
        .Sound(0, "peep").Scale("", Axis.Y, (0, 1), (0.12f, 0.8f), (0.3f, 1.14f), (0.5f, 1))
        .Move("pupil", Axis.X, (0, 0), (0.2f, -0.1f), (0.5f, -0.1f), (0.7f, 0.1f), (1, 0.1f), (1.2f, 0));

    static readonly Animation swing = new Animation("swing").Sound(0, "paper").Swing("", 9, 1.4f);

    static readonly Animation knock = new Animation("knock").Sound(0, "knock").Squash("", 0.2f, 0.5f);

    public static void Add(Artwork booth)
    {
        booth.Alive("bulbs-1", even);
        booth.Alive("bulbs-2", odd);
        booth.Prop("bird", null, peck);
        booth.Prop("pinned", null, swing);
        booth.Prop("knob", null, knock);
    }
}
