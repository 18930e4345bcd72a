/*
 * Makes the sounds of the vehicles and their chicks from formulas: Book pairs each name with a
 * kind and a function that returns samples. Many sounds that must run on pass through Turning,
 * which lays eight strokes around a ring of one second. "bed" goes through Around, which fades
 * both ends instead, and "reverse" is cut where its pattern repeats. Single events are mixed
 * directly, some with the help of Drop or Peeps.
 */
namespace Pao.Tools.Sounds;

/// <summary>Runaway things of the house. Engines hum on C, and rise by up to an octave.</summary>
static class VehicleSounds
{
    /// <summary>
    /// Recipes take C / 2, C * 2 or C * 4 from this note, so the engines stay in tune with each
    /// other. It stands above Book because static fields are set in the order of the text.
    /// </summary>
    static readonly float C = Hz("C3");

    /// <summary>
    /// In Turning, i is the stroke, 0 to 7; i % 4 == 0 gives the washing machine its strong thump
    /// on strokes 0 and 4. Strokes start 0.125 s apart, so a wobble of 8, 16 or 24 Hz makes whole
    /// turns between them and overlapping strokes pulse together. The spectacles tick 0.0625 s
    /// apart, half that distance, which makes sixteen even ticks a second. In "reverse" the third
    /// quack starts at 2 * 0.36 = 0.72 s, just where the cut falls: it only makes the mix long
    /// enough to cut.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Racing/Vehicles/sounds",
        // Gargling: a hum through a throat full of water.
        new("bathtub", Background, () => Turning(i => Mix(
            Throat(0.25f, t => C * (1 + 0.03f * MathF.Sin(MathF.Tau * 12 * t)), t => 350 + 220 * MathF.Sin(MathF.Tau * 12 * t),
                t => 800 + 300 * MathF.Sin(MathF.Tau * 8 * t), seed: i + 1).Times(0.7f),
            Drop(420 + 260 * Synth.Chance(i)).Times(0.5f), Drop(600 + 300 * Synth.Chance(i + 40)).Times(0.35f).At(0.11f)))),
        // Purring.
        new("slipper", Background, () => Turning(i => Mix(
            Tone(0.25f, t => C / 2).Times(t => 0.5f + 0.5f * MathF.Sin(MathF.Tau * 24 * t)),
            Tone(0.25f, t => C).Times(t => 0.3f * MathF.Pow(0.5f + 0.5f * MathF.Sin(MathF.Tau * 24 * t), 3)),
            Noise(0.25f, i + 1).Band(500, 0.9f).Times(t => 0.5f * MathF.Pow(0.5f + 0.5f * MathF.Sin(MathF.Tau * 24 * t), 2))))),
        // Snoring, in and out.
        new("bed", Background, () => Around(Mix(
            Throat(1.1f, t => C * (0.5f + 0.02f * MathF.Sin(MathF.Tau * 20 * t)), t => 300 + 200 * t, t => 900, breath: 0.3f, rough: 0.8f)
                .Times(Swell(1.1f)),
            Whistle(t => Hz("C5") + 30 * MathF.Sin(9 * t), 0.8f).Times(Swell(0.8f)).Times(0.25f).At(1.15f),
            new float[2 * Rate])[..(2 * Rate)])),
        // A sleeper's kettle of a nose.
        new("bed-whistle", Effect, () => Mix(
            Whistle(t => Hz("C6") * (1 + 0.5f * MathF.Min(1, t / 0.35f)) + 25 * MathF.Sin(MathF.Tau * 7 * t), 1.1f)
                .Times(Swell(1.1f)).Times(0.7f),
            Noise(1.1f, 8).Band(3800, 0.6f).Times(Swell(1.1f)).Times(0.15f))),
        new("butter", Effect, () =>
            Mix(Noise(0.4f, 6).Band(2100, 0.8f).Times(Swell(0.4f)), Noise(0.1f, 7).Band(900, 0.8f).Times(Decay(0.03f)).At(0.3f))),
        // Crunching toast to an accordion.
        new("loaf", Background,
            () => Turning(i => Mix(Accordion(C * 2, 0.25f).Times(0.35f), Noise(0.06f, i + 1).Band(1800 + 900 * Synth.Chance(i), 0.9f)
                .Times(Decay(0.018f)).At(0.03f), Noise(0.05f, i + 30).Band(3200, 0.9f).Times(Decay(0.012f)).Times(0.7f).At(0.13f)))),
        // A freewheel ticks.
        new("spectacles", Background, () => Turning(i =>
            Mix(Wood(Hz("C6")).Times(0.6f).At(0.03f), Wood(Hz("C6")).Times(0.45f).At(0.0925f), Pluck(C * 2, 0.24f).Times(0.4f)))),
        // A spoon on a tray.
        new("high-chair", Background,
            () => Turning(i => Mix(Struck(C * 4, 0.24f, (1, 0.7f, 0.05f), (2.8f, 0.4f, 0.03f), (5.2f, 0.2f, 0.02f))
                .Times(i % 4 == 3 ? 0.4f : 0.8f).At(0.02f), Tone(0.25f, t => C).Times(0.35f)))),
        // The spin cycle.
        new("washing-machine", Background,
            () => Turning(i => Mix(Tone(0.25f, t => C).Times(0.7f), Tone(0.25f, t => C * 2).Times(0.3f), Noise(0.25f, i + 1).Band(700, 0.7f)
                .Times(t => 0.5f + 0.3f * MathF.Sin(MathF.Tau * 8 * t)), Thump(70).Times(i % 4 == 0 ? 0.6f : 0.2f)))),
        new("brakes", Background, () => Turning(i => Violin(Hz("G5"), 0.25f).Times(t => 0.4f + 0.2f * MathF.Sin(MathF.Tau * 16 * t)))),
        // A duck says that something comes backwards.
        new("reverse", Background,
            () => Mix([.. Enumerable.Range(0, 3).Select(i => Voice(0.22f, 300, 240, 900, 1500).At(i * 0.36f))])[..(int)(0.72f * Rate)]),
        // Air about the ears, whose end runs into its beginning.
        new("wind", Background, () => Turning(i => Noise(0.25f, i + 1).Band(620 + 160 * Synth.Chance(i), 0.75f))),
        new("jump", Effect, () => Mix(Tone(0.5f, t => 190 + 260 * t + 30 * MathF.Sin(MathF.Tau * 18 * t)).Times(Decay(0.16f)),
            Pluck(Hz("C4"), 0.4f).Times(0.5f))),
        new("pedal", Effect, () => Mix(Wood(300).Times(0.6f), Thump(130).Times(0.5f))),
        // A workshop's door bell.
        new("help-comes", Effect,
            () => Mix(Bell(Hz("E5"), 0.5f).Times(0.6f), Bell(Hz("C5"), 0.7f).Times(0.6f).At(0.16f), Wood(420).Times(0.4f).At(0.34f))),
        new("landing", Effect, () => Mix(Thump(85), Noise(0.2f, 3).Band(300, 0.8f).Times(Decay(0.05f)))),
        new("part-off", Effect, () => Mix(Wood(620), Tone(0.35f, t => 900 - 1500 * t).Times(Decay(0.12f)).Times(0.5f).At(0.03f))),
        new("sneeze", Effect, () => Mix(Voice(0.25f, 260, 420, 500, 1200), Noise(0.25f, 5).Band(3500, 0.7f).Times(Decay(0.08f)).At(0.27f),
            Voice(0.16f, 520, 260, 700, 1500).At(0.26f))),
        new("trick", Effect, () => Mix(Repeat(4, i => Bell(Hz(new[] { "C6", "E6", "G6", "C7" }[i]), 0.7f).Times(0.6f).At(0.06f * i)),
            Whoosh(0.35f, 900, 3200).Times(0.4f))),
        new("repair", Effect with { IsShort = false }, () => Repeat(12,
            i => Struck(i % 4 == 3 ? 1250 : 830 + 60 * (i % 3), 0.5f, (1, 0.7f, 0.07f), (2.76f, 0.4f, 0.05f), (5.4f, 0.2f, 0.03f))
                .At(0.3f * i + (i % 4 == 2 ? 0.08f : 0)))),
        new("mended", Effect, () => Mix(Bell(Hz("G5"), 0.8f).Times(0.6f), Bell(Hz("C6"), 1).At(0.14f))),
        new("pop", Effect, () => Drop(520)),
        // Off we go, and there we are: two horns of a very small band.
        new("start", Effect, () =>
            Mix(Accordion(Hz("C5"), 0.14f), Accordion(Hz("G5"), 0.4f).At(0.16f), Bell(Hz("C7"), 0.8f).Times(0.4f).At(0.16f))),
        new("goal", Effect with { IsShort = false },
            () => Mix([.. new[] { ("C5", 0f), ("E5", 0.14f), ("G5", 0.28f), ("C6", 0.42f), ("G5", 0.7f), ("C6", 0.84f) }
            .Select((note, i) => Mix(Accordion(Hz(note.Item1), i is 3 or 5 ? 0.6f : 0.13f), Marimba(Hz(note.Item1), 0.5f)).At(note.Item2)),
            Noise(0.5f, 7).Band(5200, 0.6f).Times(Decay(0.14f)).Times(0.3f).At(0.84f)])),
        new("skid", Background, () => Noise(0.16f, 11).Band(2600, 0.85f).Times(Decay(0.05f))),
        new("wheel-off", Effect, () => Mix(Wood(420), Struck(700, 0.8f, (1, 0.6f, 0.2f), (2.7f, 0.3f, 0.1f)).At(0.03f),
            Tone(0.7f, t => 700 - 500 * t).Times(Decay(0.25f)).Times(0.4f).At(0.1f))),
        new("chick-cheer-1", Effect, () => Peeps(0, (1900, 2700), (2300, 3100))),
        new("chick-cheer-2", Effect, () => Peeps(0, (2100, 2900), (2100, 2900), (2500, 3400))),
        new("chick-cheer-3", Effect, () => Peeps(0, (1700, 3300))),
        new("chick-laugh-1", Effect, () => Peeps(0, (2900, 2300), (2800, 2200), (2700, 2100), (2600, 2000))),
        new("chick-laugh-2", Effect, () => Peeps(0, (2500, 2900), (2400, 2800), (2300, 2700))),
        new("chick-laugh-3", Effect, () => Peeps(0, (3100, 2500), (3100, 2500), (2900, 2300))),
        new("chick-idle", Background, () => Peeps(0.05f, (2300, 2500), (2000, 2200))),
        new("chick-scared-1", Effect, () => Peeps(0.25f, (2400, 3600))),
        new("chick-scared-2", Effect, () => Peeps(0.3f, (3400, 2500))),
        new("chick-scared-3", Effect, () => Peeps(0.16f, (2600, 3300), (3300, 2700))));

    /// <summary>One second of eight overlapping strokes, whose end runs into its beginning.</summary>
    static float[] Turning(Func<int, float[]> stroke)
    {
        // Strokes are added into this ring, and % Rate wraps what passes the end, so the loop
        // keeps its length whatever a stroke's.
        var loop = new float[Rate];
        // Multiplying by Rate before dividing by 8 keeps rounding from growing. Stroke 7 starts at
        // 0.875 s, so the second half of its 0.25 s is heard at the loop's start.
        for (int i = 0; i < 8; i++)
        {
            // The squared sine lets a stroke swell from nothing and sink again. Strokes of 0.25 s
            // overlap by half, where the two weights add up to 1, so the level has no dips;
            // another length upsets this. Clicks near a stroke's start come out soft: 0.03 s into
            // 0.25 s, the weight is about 0.14.
            float[] sound = stroke(i);
            for (int s = 0; s < sound.Length; s++)
                loop[(i * Rate / 8 + s) % Rate] += sound[s] * MathF.Pow(MathF.Sin(MathF.PI * s / sound.Length), 2);
        }
        return loop;
    }

    /// <summary>Its end becomes its beginning.</summary>
    static float[] Around(float[] sound)
    {
        // 50 ms at each end. Unlike in Turning, nothing is laid over the start: both ends sink to
        // silence, so the seam makes no click and the length stays.
        int fade = Rate / 20;
        // The first sample gets 0 and the last 1 / fade. Without the cast, whole-number division
        // would silence the entire fade.
        return [.. sound.Select((value, i) => value * MathF.Min(1, MathF.Min(i, sound.Length - i) / (float)fade))];
    }

    /// <summary>
    /// The pitch climbs by 5000 * 0.1 = 500 Hz while the sound dies away: Drop(520) goes from 520
    /// to 1020 Hz.
    /// </summary>
    static float[] Drop(float pitch) => Tone(0.1f, t => pitch + 5000 * t).Times(Decay(0.03f));

    /// <param name="longer">Seconds more than a short peep takes.</param>
    static float[] Peeps(float longer, params (float From, float To)[] peeps) => Mix([.. peeps.Select((peep, i) =>
    {
        float seconds = 0.09f + longer;
        // Dividing by seconds makes the pitch reach To just as the peep ends, however long it
        // lasts. Starts lie one peep and 0.04 s apart: with longer at 0, four peeps begin at 0,
        // 0.13, 0.26 and 0.39 s.
        return Whistle(t => peep.From + (peep.To - peep.From) * t / seconds, seconds).Times(Swell(seconds)).At(i * (seconds + 0.04f));
    })]);
}
