namespace Pao.Rooms.Jetty;

/// <summary>A walrus who fishes in the mirror and never knows what he will get.</summary>
static class Angler
{
    /// <summary>From the tip of the rod to the float.</summary>
    const float LineLength = 2.7f;

    static readonly Animation wait = new Animation("wait")
        .Scale("walrus-body", Axis.Y, (0, 1), (1.8f, 1.02f), (3.6f, 1))
        .Move("walrus-head", Axis.Y, (0, 0), (1.9f, 0.06f), (3.6f, 0))
        .Reel((0, 0, 1), (1.8f, 1.5f, 1), (3.6f, 0, 1))
        .Move("float", Axis.Y, (0, 0), (0.9f, -0.05f), (1.8f, 0), (2.7f, -0.05f), (3.6f, 0))
        .Loop();

    public static void Teach(Animator angler, Func<string, Clip?> sound) => angler.Teach(wait,
        new Animation("kiss").Bite(sound).Play(2.2f, sound("kiss")).Play(4.3f, sound("splash"))
            .Reel((0, 0, 1), (0.2f, -3, 1), (0.4f, 0, 1), (0.6f, -7, 1), (1.3f, 24, 0.42f, Ease.OutBack), (3.5f, 24, 0.42f), (4.2f, 0, 1),
                (4.6f, 0, 1))
            .Show("catch-fish", (0, false), (0.75f, true), (4.2f, false))
            .Move("catch-fish", Axis.X, (1.4f, 0), (1.8f, 0.2f), (2.2f, -0.55f, Ease.InQuad), (2.7f, -0.5f), (3, 0))
            .Rotate("catch-fish", (0.8f, 0), (1.4f, 12), (1.8f, -10), (2.2f, 16), (2.7f, 14), (3.1f, -8), (3.5f, 0))
            .CloseEyes(2.15f, 3.2f)
            .Scale("walrus-cheeks", (2.2f, 1), (2.4f, 1.7f), (3.6f, 1.7f), (4.4f, 1))
            .Rotate("walrus-head", (0, 0), (2, 0), (2.25f, 5), (3.1f, 6), (3.6f, 0)),

        new Animation("lolly").Bite(sound).Play(1.7f, sound("lick")).Play(2.3f, sound("lick")).Play(2.9f, sound("lick"))
            .Play(3.5f, sound("gulp"))
            .Reel((0, 0, 1), (0.2f, -3, 1), (0.4f, 0, 1), (0.6f, -7, 1), (1.3f, 24, 0.42f, Ease.OutBack), (3.5f, 24, 0.42f), (4.2f, 0, 1),
                (4.6f, 0, 1))
            .Show("catch-lolly", (0, false), (0.75f, true), (3.6f, false))
            .Move("catch-lolly", Axis.X, (1.3f, 0), (1.6f, -0.5f), (3.5f, -0.55f))
            .Scale("catch-lolly", (1.65f, 1), (1.8f, 0.85f), (2.25f, 0.85f), (2.4f, 0.65f), (2.85f, 0.65f), (3, 0.45f), (3.45f, 0.45f),
                (3.6f, 0.05f))
            .Scale("walrus-muzzle", Axis.Y, (1.6f, 1), (1.75f, 1.15f), (1.95f, 1), (2.2f, 1), (2.35f, 1.15f), (2.55f, 1), (2.8f, 1),
                (2.95f, 1.15f), (3.15f, 1), (3.4f, 0.9f), (3.55f, 1.2f), (3.8f, 1))
            .CloseEyes(1.7f, 3.8f)
            .Rotate("walrus-head", (0, 0), (1.6f, -4), (2, 2), (2.3f, -4), (2.6f, 2), (2.9f, -4), (3.2f, 2), (3.7f, 0)),

        new Animation("egg").Bite(sound).Play(1.55f, sound("splat")).Play(3.9f, sound("slip"))
            .Reel((0, 0, 1), (0.2f, -3, 1), (0.4f, 0, 1), (0.6f, -9, 1), (1.15f, 38, 0.5f, Ease.OutBack), (1.8f, 20, 0.7f), (2.6f, 0, 1),
                (4.6f, 0, 1))
            .Show("catch-egg", (0, false), (0.75f, true), (1.1f, false))
            .Show("hat-egg", (0, false), (1.1f, true), (4.4f, false))
            .Move("hat-egg", Axis.X, (1.1f, 1.5f), (1.55f, 0, Ease.Linear), (3.8f, 0), (4.1f, -0.9f), (4.4f, -1.4f))
            .Move("hat-egg", Axis.Y, (1.1f, 0.4f), (1.3f, 1.1f, Ease.OutQuad), (1.55f, 0, Ease.InQuad), (3.8f, 0),
                (4.4f, -3.6f, Ease.InQuad))
            .Rotate("hat-egg", (1.1f, -160), (1.55f, 0), (3.8f, 0), (4.4f, 120))
            .Scale("walrus-hat", Axis.Y, (1.5f, 1), (1.6f, 0.75f), (1.8f, 1.06f), (2, 1))
            .Move("walrus-eyes", Axis.Y, (1.6f, 0), (1.9f, 0.09f), (3.4f, 0.09f), (3.6f, 0))
            .Rotate("walrus-head", (0, 0), (1.6f, 0), (2, 4), (3.5f, 4), (3.65f, -9), (3.8f, 10), (3.95f, -8), (4.1f, 5), (4.4f, 0)),

        new Animation("tug of war").Bite(sound).Play(0.7f, sound("reel")).Play(1.9f, sound("reel")).Play(3.1f, sound("snap"))
            .Play(3.2f, sound("bump")).Play(4.7f, sound("plop"))
            .Reel((0, 0, 1), (0.3f, -4, 0.9f), (0.7f, -13, 0.55f), (1.3f, 4, 0.95f), (1.8f, -14, 0.52f), (2.5f, 8, 0.95f),
                (3.05f, -15, 0.5f), (3.2f, 40, 0.5f, Ease.OutBack), (4.2f, 0, 1), (4.8f, 0, 1))
            .Show("line", (0, true), (3.1f, false), (4.5f, true)).Show("hook", (0, true), (3.1f, false), (4.5f, true))
            .Rotate("walrus", (0, 0), (0.7f, -6), (1.3f, 4), (1.8f, -7), (2.5f, 6), (3.05f, -8), (3.25f, 15, Ease.OutQuad), (3.7f, 13),
                (4.3f, 0))
            .CloseEyes(1.2f, 3.05f)
            .Move("walrus-hat", Axis.Y, (3.1f, 0), (3.35f, 0.8f, Ease.OutQuad), (3.65f, 0, Ease.InQuad), (3.75f, 0.1f), (3.85f, 0)),

        new Animation("nap").Play(0.5f, sound("snore")).Play(2.5f, sound("snore")).Play(4.4f, sound("pop"))
            .CloseEyes(0.3f, 4.4f)
            .Rotate("walrus-head", (0, 0), (0.7f, -9), (1.6f, -7), (2.6f, -10), (3.6f, -7), (4.35f, -10), (4.5f, 7, Ease.OutBack),
                (4.9f, 0))
            .Show("snooze", (0, false), (0.7f, true), (4.4f, false))
            .Scale("snooze", (0.7f, 0.1f), (1.5f, 1.1f), (2.3f, 0.4f), (3.2f, 1.5f), (3.7f, 0.9f), (4.35f, 1.9f))
            .Reel((0, 0, 1), (0.8f, -8, 0.9f), (4.3f, -10, 0.88f), (4.5f, 5, 1), (4.9f, 0, 1)));

    static Animation Bite(this Animation animation, Func<string, Clip?> sound) => animation.Play(0, sound("plop"))
        .Move("float", Axis.Y, (0, 0), (0.12f, -0.2f), (0.25f, 0), (0.45f, -0.3f), (0.6f, -0.1f), (0.75f, 0));

    static Animation CloseEyes(this Animation animation, float from, float to) => animation
        .Swap("walrus-eyes", "walrus-eyes-shut", from, to);

    /// <summary>
    /// Lifts the rod by some degrees and leaves so much of the line. Whatever the rod does, the line hangs straight down.
    /// </summary>
    static Animation Reel(this Animation animation, params ReelKey[] keys)
    {
        Key<float>[] Keys(Func<ReelKey, float> value) => Array.ConvertAll(keys, key => new Key<float>(key.Time, value(key), key.Ease));
        return animation
            .Rotate("rod", Keys(k => k.Degrees)).Rotate("line", Keys(k => -k.Degrees)).Rotate("hook", Keys(k => -k.Degrees))
            .Scale("line", Axis.Y, Keys(k => k.Line))
            .Move("hook", Axis.X, Keys(k => (1 - k.Line) * LineLength * MathF.Sin(MathHelper.ToRadians(k.Degrees))))
            .Move("hook", Axis.Y, Keys(k => (1 - k.Line) * LineLength * MathF.Cos(MathHelper.ToRadians(k.Degrees))));
    }

    readonly record struct ReelKey(float Time, float Degrees, float Line, Ease? Ease = null)
    {
        public static implicit operator ReelKey((float Time, float Degrees, float Line) key) => new(key.Time, key.Degrees, key.Line);

        public static implicit operator ReelKey((float Time, float Degrees, float Line, Ease Ease) key) =>
            new(key.Time, key.Degrees, key.Line, key.Ease);
    }
}
