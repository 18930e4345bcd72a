namespace Pao.Racing;

/// <summary>What a chick can do. Each move says which face it wears, so any may follow any other.</summary>
static class ChickMoves
{
    public const string Idle = "hipsupoikanen_idle", Cheer = "matkustaja_siivet ylos", Scared = "matkustaja_kiljuminen",
        Laugh = "matkustaja_kikatus", Tap = "hipsupoikanen_tap_animation", Sit = "hipsupoikanen_istuu",
        SitIdle = "hipsupoikanen_istuu_idle";

    /// <summary>Of the eldest, who only looks on in the garage.</summary>
    public const string GarageIdle = "hipsupoikanen garage idle", GarageTap = "hipsupoikanen_tap_down-and-up",
        Preen = "hipsupoikanen_innostus_kypara", Twirl = "hipsupoikanen_innostus_kypara2", Marvel = "hipsupoikanen_innostus_autonlisaosa";

    static readonly string[] eyes = ["eyes-open", "eyes-happy", "eyes-shut", "eyes-wide"];

    public static Animation[] All { get; } =
    [
        Face(new Animation(Idle), "eyes-open").Feet(false).LookAbout().Loop(),
        Face(new Animation(Cheer), "eyes-happy", beakOpen: true).Feet(false).Flap(1.5f, 95)
            .Hop("bird", 0, 0.4f, 0.5f).Hop("bird", 0.4f, 0.8f, 0.4f),
        Face(new Animation(Scared), "eyes-wide", beakOpen: true).Feet(false).Flap(2, 130)
            .Rotate("bird", (0, 0), (0.1f, 5), (0.2f, -5), (0.3f, 5), (0.4f, -5), (0.5f, 5), (0.6f, -5), (0.8f, 4), (1, -4), (1.4f, 0),
                (2, 0)),
        Face(new Animation(Laugh), "eyes-happy", beakOpen: true)
            .Rotate("bird", (0, 0), (0.15f, -12), (0.4f, -8), (0.55f, -14), (0.75f, -7), (0.9f, -13), (1.3f, 0), (1.7f, 0))
            .Move("bird", Axis.Y, (0, 0), (0.12f, 0.1f), (0.24f, 0), (0.36f, 0.1f), (0.48f, 0), (0.6f, 0.1f), (0.72f, 0),
                (0.84f, 0.1f), (0.96f, 0)),
        Face(new Animation(Tap), "eyes-happy", beakOpen: true).Flap(1, 70)
            .Scale("bird", Axis.Y, (0, 1), (0.1f, 0.7f, Ease.OutQuad), (0.3f, 1.2f, Ease.OutBack), (0.6f, 1, Ease.InOutSine), (1.5f, 1)),
        Face(new Animation(Sit), "eyes-wide").Feet(true)
            .Scale("bird", Axis.Y, (0, 1), (0.15f, 0.75f, Ease.OutQuad), (0.5f, 1, Ease.OutBack), (1, 1)),
        Face(new Animation(SitIdle), "eyes-open").Feet(true).LookAbout().Loop(),
    ];

    /// <summary>Each says where all of it is, so that none leaves a limb where the next doesn't look.</summary>
    public static Animation[] OfEldest { get; } =
    [
        Face(new Animation(GarageIdle), "eyes-open").Feet(false)
            .Move("face", Axis.X, (0, 0), (0.8f, 0.14f), (2.4f, 0.14f), (2.7f, -0.2f), (3.4f, -0.2f), (3.7f, 0.14f), (5.6f, 0.14f), (6, 0))
            .Rotate("bird", (0, 0)).Scale("bird", Axis.X, (0, 1))
            .Scale("bird", Axis.Y, (0, 1), (1.5f, 1.03f, Ease.InOutSine), (3, 1, Ease.InOutSine), (4.5f, 1.03f, Ease.InOutSine),
                (6, 1, Ease.InOutSine))
            .Move("bird", Axis.Y, (0, 0)).Rotate("helmet", (0, 0)).Rotate("wing-far", (0, 0))
            .Rotate("wing-near", (0, 0), (4, 0), (4.15f, 22), (4.3f, 0), (4.45f, 22), (4.6f, 0), (6, 0)).Loop(),
        Face(new Animation(GarageTap), "eyes-happy", beakOpen: true).Flap(0.9f, 60).Rotate("bird", (0, 0)).Scale("bird", Axis.X, (0, 1))
            .Scale("bird", Axis.Y, (0, 1), (0.12f, 0.68f, Ease.OutQuad), (0.35f, 1.18f, Ease.OutBack), (0.65f, 1, Ease.InOutSine),
                (0.9f, 1))
            .Move("bird", Axis.Y, (0, 0)).Rotate("helmet", (0, 0)),
        Face(new Animation(Preen), "eyes-shut")
            .Rotate("wing-near", (0, 0), (0.25f, -115, Ease.OutBack), (1.5f, -115), (1.8f, 0), (2, 0))
            .Rotate("wing-far", (0, 0), (0.25f, 115, Ease.OutBack), (1.5f, 115), (1.8f, 0), (2, 0))
            .Rotate("helmet", (0, 0), (0.3f, 0), (0.5f, 12), (0.8f, -12), (1.1f, 9), (1.4f, 0), (2, 0))
            .Rotate("bird", (0, 0), (0.5f, -6), (0.8f, 6), (1.1f, -4), (1.4f, 0), (2, 0))
            .Scale("bird", Axis.X, (0, 1)).Scale("bird", Axis.Y, (0, 1), (0.25f, 1.07f), (1.5f, 1.07f), (1.8f, 1), (2, 1))
            .Move("bird", Axis.Y, (0, 0)),
        Face(new Animation(Twirl), "eyes-happy", beakOpen: true).Flap(2, 80)
            .Scale("bird", Axis.X, (0, 1), (0.3f, -1), (0.6f, 1), (0.9f, -1), (1.2f, 1), (2, 1))
            .Scale("bird", Axis.Y, (0, 1)).Rotate("bird", (0, 0)).Rotate("helmet", (0, 0))
            .Move("bird", Axis.Y, (0, 0), (0.6f, 0.25f), (1.2f, 0), (1.4f, 0.3f, Ease.OutQuad), (1.6f, 0, Ease.InQuad), (2, 0)),
        Face(new Animation(Marvel), "eyes-wide", beakOpen: true).Flap(1.8f, 95)
            .Rotate("bird", (0, 0), (0.25f, -12, Ease.OutBack), (1.2f, -12), (1.5f, 0), (1.8f, 0)).Rotate("helmet", (0, 0))
            .Scale("bird", Axis.X, (0, 1)).Scale("bird", Axis.Y, (0, 1), (0.25f, 1.1f), (1.2f, 1.1f), (1.5f, 1), (1.8f, 1))
            .Move("bird", Axis.Y, (0, 0), (0.3f, 0), (0.5f, 0.25f, Ease.OutQuad), (0.7f, 0, Ease.InQuad), (0.9f, 0.25f, Ease.OutQuad),
                (1.1f, 0, Ease.InQuad), (1.8f, 0)),
    ];

    static Animation Face(Animation move, string wanted, bool beakOpen = false)
    {
        foreach (string look in eyes) move.Show(look, (0, look == wanted));
        return move.Show("beak", (0, !beakOpen)).Show("beak-open", (0, beakOpen));
    }

    static Animation Feet(this Animation move, bool areSeen) => move.Show("feet", (0, areSeen));

    static Animation LookAbout(this Animation move) => move
        .Move("face", Axis.X, (0, 0), (1.2f, 0), (1.4f, 0.1f, Ease.InOutSine), (2.6f, 0.1f), (2.8f, -0.22f, Ease.InOutSine),
            (3.6f, -0.22f), (3.9f, 0, Ease.InOutSine), (5, 0))
        .Rotate("wing-near", (0, 0), (2, 0), (2.1f, 18), (2.2f, 0), (2.3f, 18), (2.4f, 0), (5, 0))
        .Rotate("bird", (0, 0), (5, 0));

    /// <summary>Both wings up and down, for as long as it takes.</summary>
    static Animation Flap(this Animation move, float seconds, float degrees)
    {
        int flaps = (int)(seconds / 0.2f);
        var near = new List<Key<float>> { (0, 0) };
        for (int i = 1; i < flaps; i++) near.Add((i * 0.2f, i % 2 == 1 ? -degrees : -degrees / 3));
        near.Add((seconds, 0));
        return move.Rotate("wing-near", [.. near]).Rotate("wing-far",
            [.. near.Select(key => new Key<float>(key.Time, -key.Value, key.Ease))]);
    }
}
