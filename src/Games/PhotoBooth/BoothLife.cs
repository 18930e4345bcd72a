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

    /// <summary>Whoever is in the closed drawer feels for its knob, and is caught.</summary>
    static readonly Animation feel = new Animation("feel")
        .Rotate("", (0, 0), (1.1f, 4, Ease.InOutSine), (1.5f, 1, Ease.InOutSine), (1.9f, 4, Ease.InOutSine),
            (3.4f, 0, Ease.InOutSine)).Loop();
    static readonly Animation hide = new Animation("hide")
        .Sound(0, "pluck").Scale("", Axis.Y, (0, 1), (0.16f, 0, Ease.InQuad), (1.3f, 0), (1.8f, 1, Ease.OutBack))
        .Scale("", Axis.X, (0, 1), (0.16f, 0.5f, Ease.InQuad), (1.3f, 0.5f), (1.8f, 1, Ease.OutBack));

    static readonly Animation listen = new Animation("listen")
        .Sound(0, "peep").Scale("", Axis.Y, (0, 1), (0.25f, -0.9f, Ease.OutBack), (1.6f, -0.9f), (1.9f, 1, Ease.OutBounce));

    public static void Add(Artwork booth)
    {
        booth.Alive("bulbs-1", even);
        booth.Alive("bulbs-2", odd);
        booth.Prop("bird", null, peck);
        booth.Prop("pinned", null, swing);
        booth.Prop("knob", null, knock);
        booth.Prop("feeler", feel, hide);
        booth.Prop("listener", null, listen);
    }
}
