/*
 * Holds the effects, background sounds and shanty of a garden, as recipes whose lambdas compute
 * arrays of samples when called. Recipes either layer generators directly or go through the
 * helpers below, which turn a pitch, a duration or a count into a ready sound: animal and horn
 * voices, leaves, bubbles, claps and chirps. Song reads a small note text of its own, while the
 * shanty uses the richer text of Tune, with 48 beats in each part. Loop joins the end of a sound
 * to its beginning, which butterfly needs.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GardenSounds
{
    /// <summary>
    /// Both are read by fixed positions, so they need at least six notes. In sun-rise the seventh
    /// bell wraps to C5 and is doubled to C6; peas splits its six notes into two runs of three, at
    /// 0, 0.2 and 0.4 s, then at 0.44, 0.64 and 0.84 s.
    /// </summary>
    static readonly string[] rainbow = ["C5", "E5", "G5", "B5", "D6", "G6"], peas = ["C5", "E5", "G5", "E5", "G5", "C6"];

    /// <summary>
    /// Where an envelope is written as a product of Min calls, the first factor is the fade-in and
    /// the last the fade-out. In berry, t * 20 reaches 1 after 0.05 s and (0.62f - t) * 60 brings
    /// the level to 0 over the last sixtieth of a second, so the tone ends without a click; the
    /// 0.62f must equal the length of the tone. The same holds for 0.8f in pot-grow. Between them,
    /// the sine in berry sways the level between 0.5 and 1, 18 times a second.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Garden/sounds",
        new("fern-curls", Effect, () => Mix(Tone(0.4f, Line((0, 420), (0.4f, 900))).Times(Swell(0.4f)).Times(0.5f),
            Noise(0.4f, 4).Band(2600, 1).Times(Swell(0.4f)).Times(0.5f))),
        new("fern-opens", Effect, () => Mix(Tone(0.45f, Line((0, 900), (0.45f, 520))).Times(Swell(0.45f)).Times(0.5f),
            Noise(0.45f, 5).Band(2200, 1).Times(Swell(0.45f)).Times(0.5f))),
        new("ladybird", Effect, () => Throat(0.9f, t => 190 + 14 * Sin(Tau * 7 * t), Always(700), Always(1700), 2800, 0.05f, 0.3f)
            .Times(Swell(0.9f))),
        new("spring", Effect, () => Throat(0.9f, Always(Hz("C4")), t => 500 + 260 * Sin(38 * t) * Exp(-1.6f * t),
            t => 1500 + 900 * Sin(38 * t) * Exp(-1.6f * t), 2900, 0)
            .Times(Decay(0.3f)).Shape((0, 1), (0.7f, 1), (0.9f, 0))),
        new("whale-hum", Effect, () => Mix(
            Throat(1.1f, Line((0, 70), (0.35f, 120), (0.8f, 96), (1.1f, 150)), Always(330), Line((0, 600), (1.1f, 1000)), 1700, 0.02f),
            Whistle(Line((0, 210), (0.35f, 360), (0.8f, 288), (1.1f, 450)), 1.1f).Times(0.25f))
                .Shape((0, 0), (0.15f, 1), (0.9f, 0.8f), (1.1f, 0)).Room(0.4f, 1.5f)),
        new("whale-spout", Effect, () => Mix(
            Noise(2.8f).Band(Line((0, 500), (0.25f, 2400), (2, 1900), (2.8f, 800)), 0.8f).Low(3600)
                .Shape((0, 0), (0.08f, 1), (1.9f, 0.6f), (2.8f, 0)),
            Repeat(40, i => Bubble(500 + 900 * Chance(i), 0.07f).Times(0.25f + 0.3f * Chance(i + 70))
                .At(0.25f + 0.06f * (i + Chance(i + 40)))),
            Repeat(6, i => Bell(Hz(rainbow[i]), 0.9f).Times(0.2f).At(0.5f + 0.13f * i))).Room(0.2f)),
        new("whale-yawn", Effect, () => Throat(3, Line((0, 105), (0.9f, 175), (1.6f, 160), (3, 62)),
            Line((0, 300), (0.9f, 820), (2, 700), (3, 320)),
            Line((0, 700), (0.9f, 1250), (3, 800)), 2000, 0.08f,
            0.02f).Shape((0, 0), (0.5f, 0.8f), (1.2f, 1), (2.2f, 0.7f), (3, 0)).Room(0.35f, 1.5f)),
        new("whale-slap", Effect, () => Mix(
            Tone(0.3f, t => 70 + 90 * Exp(-t * 25)).Times(Decay(0.08f)), Rustle(26, 0.5f).Times(0.8f),
            Noise(0.1f).Low(900).Times(Decay(0.025f))).Room(0.2f)),
        new("calf", Effect, () => Mix(
            Throat(0.3f, Line((0, 330), (0.15f, 560), (0.3f, 500)), Always(400), Always(1300), 3000, 0.03f)
                .Shape((0, 0), (0.06f, 1), (0.3f, 0)),
            Bubble(500, 0.1f).At(0.28f)).Room(0.25f)),

        new("snip", Effect, () => Mix(
            Noise(0.05f).Band(3200, 2).Times(Decay(0.008f)).Times(0.7f), Struck(2100, 0.12f, (1, 0.4f, 0.015f), (1.7f, 0.3f, 0.01f)),
            Struck(1500, 0.1f, (1, 0.5f, 0.012f)).At(0.05f), Rustle(6, 0.12f).Times(0.35f).At(0.05f)).Low(5500)),
        new("duck", Effect, () => Mix(Quack(0.2f, 300), Quack(0.26f, 260).At(0.26f)).Room(0.15f)),
        new("crab-cheer", Effect, () => Mix(
            Throat(0.55f, Line((0, 300), (0.2f, 520), (0.55f, 610)), Line((0, 400), (0.2f, 760), (0.55f, 500)),
                Line((0, 900), (0.55f, 2100)), 3100, 0.05f)
                .Shape((0, 0), (0.05f, 0.9f), (0.4f, 1), (0.55f, 0)),
            Repeat(4, i => Clap(1300 + 250 * (i % 2)).Times(0.5f).At(0.55f + 0.12f * i))).Room(0.12f)),

        new("giggle-1", Effect, () => Titter(430, 5)),
        new("giggle-2", Effect, () => Titter(560, 4)),

        new("sun-fall", Effect, () => Whistle(Line((0, 1100), (0.1f, 1250), (0.8f, 420)), 0.8f).Times(0.8f)),
        new("sun-rise", Effect,
            () => Repeat(7, i => Bell(Hz(rainbow[i % 6]) * (i == 6 ? 2 : 1), 1).Times(0.4f + 0.08f * i).At(0.1f * i)).Room(0.3f)),
        new("splash", Effect, () => Mix(
            Noise(0.5f).Band(Line((0, 700), (0.08f, 2100), (0.5f, 900)), 0.8f).Low(4000)
                .Shape((0, 0), (0.03f, 1), (0.18f, 0.35f), (0.5f, 0)),
            Repeat(9, i => Bubble(420 + 600 * Chance(i), 0.07f).Times(0.5f).At(0.1f + 0.055f * i)))),
        new("rain", Effect, () => Mix(
            Noise(2).Band(2600, 0.7f).Low(4200).Times(Swell(2)).Times(0.4f),
            Repeat(46, i => Bubble(700 + 1100 * Chance(i), 0.05f).Times(0.3f + 0.5f * Chance(i + 60)).At(0.04f * (i + Chance(i + 20)))))),
        new("ship-horn", Effect, () => Mix(Horn(0.35f, 175), Horn(0.75f, 175).At(0.5f)).Room(0.5f, 1.6f)),

        new("berry", Effect, () => Mix(
            Tone(0.62f, t => 230 + 700 * t * t)
                .Times(t => Min(1, t * 20) * (0.75f + 0.25f * Sin(Tau * 18 * t)) * Min(1, (0.62f - t) * 60)).Times(0.6f),
            Tone(0.1f, t => 300 + 9000 * t).Times(Decay(0.03f)).Times(1.3f).At(0.64f), Marimba(Hz("C6"), 0.4f).Times(0.5f).At(0.9f))),
        new("carrot-pull", Effect, () => Mix(
            Throat(0.4f, Line((0, 110), (0.4f, 260)), Always(420), Line((0, 800), (0.4f, 1500)), 2200, 0.02f, 0.2f)
                .Shape((0, 0), (0.1f, 0.6f), (0.38f, 1), (0.4f, 0)).Full().Times(0.6f),
            Tone(0.13f, t => 260 + 7000 * t).Times(Decay(0.035f)).At(0.38f),
            Repeat(6, i => Clap(900 + 140 * i).Times(0.4f).At(0.55f + 0.1f * i)),
            Whistle(Line((0, 1200), (0.4f, 460)), 0.4f).Times(0.5f).At(1.4f),
            Tone(0.16f, t => 90 + 160 * Exp(-t * 30)).Times(Decay(0.04f)).At(1.78f))),
        new("carrot-grow", Effect, () => Mix(
            Rustle(12, 0.3f).Times(0.5f), Whistle(Line((0, 320), (0.9f, 1150)), 0.9f).Times(0.5f).At(0.1f),
            Marimba(Hz("G5"), 0.4f).At(1.02f), Marimba(Hz("C6"), 0.5f).At(1.16f))),

        new("nettle-1", Effect, () => Nettle("D5")),
        new("nettle-2", Effect, () => Nettle("G5")),
        new("nettle-3", Effect, () => Nettle("B5")),
        new("mushroom-flap", Effect, () => Mix(
            Noise(0.22f).Band(Line((0, 500), (0.22f, 1500)), 1).Times(Swell(0.22f)),
            Tone(0.16f, t => 130 + 130 * Exp(-t * 30)).Times(Decay(0.045f)).At(0.18f),
            Noise(0.08f).Low(1300).Times(Decay(0.02f)).At(0.18f))),
        new("mushroom-on", Effect,
            () => Mix(Clap(1400).Times(0.5f), Bell(Hz("E5"), 1).At(0.05f), Bell(Hz("B5"), 1.2f).Times(0.8f).At(0.14f)).Room(0.3f)),
        new("mushroom-off", Effect,
            () => Mix(Clap(1100).Times(0.5f), Bell(Hz("B5"), 0.5f).Times(0.8f).At(0.05f), Bell(Hz("E5"), 0.6f).At(0.14f)).Room(0.2f)),
        new("flower-awake", Effect, () => Mix(
            Repeat(5, i => Throat(0.11f, Line((0, 640 + 60 * i), (0.11f, 560 + 60 * i)), Always(480), Always(2200), 3600, 0.06f)
                .Shape((0, 0), (0.02f, 1), (0.11f, 0)).At(0.14f * i)),
            Rustle(14, 0.5f).Times(0.3f)).Room(0.1f)),
        new("flower-asleep", Effect, () => Mix(
            Noise(0.9f).Band(Line((0, 500), (0.9f, 1000)), 3).Shape((0, 0), (0.06f, 0.6f), (0.5f, 1), (0.9f, 0)),
            Throat(1, Line((0, 300), (0.3f, 340), (1, 230)), Always(310), Always(850), 2500, 0.12f).Times(Swell(1)).At(0.95f)).Room(0.1f)),

        new("pot-grow", Effect, () => Mix(
            Tone(0.8f, t => 190 + 420 * t + 30 * Sin(Tau * 9 * t)).Times(t => Min(1, t * 15) * Min(1, (0.8f - t) * 8)).Times(0.7f),
            Rustle(10, 0.6f).Times(0.3f),
            Marimba(Hz("E5"), 0.5f).At(0.78f))),
        new("pot-empty", Effect, () => Mix(
            Tone(0.4f, t => 420 * Exp(-t * 4)).Times(Decay(0.16f)), Struck(310, 0.3f, (1, 0.7f, 0.07f), (2.3f, 0.3f, 0.03f)).At(0.3f),
            Peep(Line((0, 900), (0.1f, 1250)), 0.1f).Times(0.4f).At(0.7f))),
        new("snapper", Effect, () => Mix(
            Throat(0.25f, Line((0, 90), (0.25f, 160)), Always(600), Always(1300), 2200, 0.02f, 0.25f)
                .Shape((0, 0), (0.01f, 1), (0.25f, 0.9f)).Times(1.6f), Clap(700).At(0.33f), Clap(600).At(0.68f),
            Throat(0.5f, Line((0, 150), (0.5f, 95)), Line((0, 700), (0.5f, 380)), Always(1000), 2200, 0.04f, 0.15f)
                .Shape((0, 0), (0.04f, 1), (0.3f, 0.8f), (0.5f, 0)).At(1))),
        new("tulip", Effect, () => Mix(
            Tone(0.08f, t => 280 + 7000 * t).Times(Decay(0.026f)),
            Throat(1.8f, t => 190 + 40 * Sin(Tau * 1.1f * t), Always(500), Always(1500), 2700, 0.03f).Times(Swell(1.8f)).At(0.3f))),
        new("peas", Effect, () => Repeat(6, i => Marimba(Hz(peas[i]), 0.5f).At(0.2f * (i % 3) + (i < 3 ? 0 : 0.44f))).Room(0.1f)),

        new("chick", Effect, () =>
            Repeat(4, i => Peep(Line((0, 2300), (0.05f, 3000), (0.11f, 2500)), 0.11f).At(0.2f * i + (i > 1 ? 0.1f : 0))).Room(0.2f)),
        new("tit", Effect, () => Repeat(6, i => Peep(Always(i % 2 == 0 ? 2900 : 2150), 0.12f).At(0.15f * i)).Room(0.2f)),
        new("pelican", Effect, () => Mix(
            Quack(0.4f, 115), Quack(0.45f, 95).At(0.6f), Clap(500).At(0.48f), Clap(460).At(1.1f)).Room(0.2f)),
        new("song-1", Effect, () => Song(0.2f, "G5 C6 E6 G6 - E6 G6:3 F6 E6 D6 B5 - G5 C6:4")),
        new("song-2", Effect, () => Song(0.16f, "E6 D6 C6 D6 E6 E6 E6:2 D6 D6 D6:2 E6 G6 G6:2 E6 D6 C6 D6 E6 D6 C6:4")),
        new("song-3", Effect, () => Song(0.24f, "C6:2 A5 C6 F6:2 E6 D6 C6:3 A5 G5 Bb5 E6 C6 F5:4")),
        new("fish-jump", Effect,
            () => Mix(Bubble(300, 0.12f), Whistle(Line((0, 500), (0.5f, 1250), (0.95f, 600)), 0.95f).Times(0.5f).At(0.08f))),
        new("butterfly", Background,
            () => Loop(Throat(2, t => 220 + 8 * Sin(Tau * 2 * t), Always(420), t => 1000 + 250 * Sin(Tau * t), 2400, 0.02f)
            .Times(t => 0.75f + 0.25f * Sin(Tau * 12 * t)))),
        new("spider", Effect, () =>
            Throat(0.9f, t => 240 + 90 * Exp(-t * 3) * Sin(Tau * 7 * t), t => 600 + 250 * Sin(Tau * 7 * t), Always(1500), 2700, 0, 0)
                .Times(Decay(0.28f))),

        new("birds", Background, () => Mix(
            Repeat(3, i => Peep(Line((0, 2600), (0.08f, 2100), (0.16f, 2900)), 0.16f).At(0.24f * i)),
            Repeat(5, i => Peep(Line((0, 1800), (0.07f, 2200)), 0.07f).Times(0.6f).At(3.6f + 0.13f * i)),
            Repeat(2, i => Peep(Line((0, 1500), (0.25f, 1300)), 0.25f).Times(0.7f).At(6.8f + 0.42f * i)),
            Surf(10).Times(0.35f)).Room(0.35f)),
        new("crickets", Background, () => Mix(
            Repeat(12, i => Repeat(3, j => Tone(0.04f, Always(3000 + 50 * j)).Times(Swell(0.04f)).At(0.06f * j))
                .Times(0.3f + 0.4f * Chance(i)).At(0.82f * i)),
            Surf(10).Times(0.5f)).Room(0.3f)));

    /// <summary>A lazy shanty.</summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Garden/music",
        new Recipe("shanty", SoundKind.Music, () => Tune(92, 48, """
            pluck   .5  G4 B4 D5 | G5:2 E5 | D5 B4 G4 | A4:3 | G4 B4 D5 | E5:2 D5 | C5 A4 F#4 | G4:3 | E5 G5 E5 | D5:2 B4 | C5 E5 C5
                | B4:2 G4 | A4 B4 C5 | D5:2 E5 | D5 A4 F#4 | G4:3
            marimba .25 - B3+D4 B3+D4 | - C4+E4 C4+E4 | - B3+D4 B3+D4 | - A3+D4 A3+D4 | - B3+D4 B3+D4 | - C4+E4 C4+E4 | - A3+D4 A3+D4
                | - B3+D4 B3+D4 | - C4+E4 C4+E4 | - B3+D4 B3+D4 | - A3+E4 A3+E4 | - B3+D4 B3+D4 | - A3+C4 A3+C4 | - A3+D4 A3+D4
                | - A3+C4 A3+C4 | - B3+D4 B3+D4
            bass    .7  G2:3 | C3:3 | G2:3 | D3:3 | G2:3 | C3:3 | D3:3 | G2:2 D3 | C3:3 | G2:3 | A2:3 | G2:3 | A2:3 | D3:3 | D3:3 | G2:3
            whistle .07 -:9 | D6:3 | -:9 | B5:3 | -:9 | D6:3 | -:9 | G5:3
            """).LoopInRoom(0.25f)));

    /// <summary>
    /// Whistles a melody written as words parted by single spaces: a note name or - for a rest,
    /// then optionally a colon and a whole number of beats. With a beat of 0.2 s, G6:3 fills 0.6 s.
    /// In song-1 six one-beat words come before it, so it starts at 1.2 s.
    /// </summary>
    static float[] Song(float beat, string notes)
    {
        // Gathers one shifted sound per note; rests add nothing here and show only as a gap.
        var parts = new List<float[]>();
        float at = 0;
        // A doubled space would give an empty word, which is not a rest and would be passed to Hz
        // as a note name.
        foreach (string word in notes.Split(' '))
        {
            string[] note = word.Split(':');
            // A word without a colon lasts one beat. int.Parse throws on a fraction such as .5, so
            // unlike the text for Tune, shorter notes need a smaller beat for the whole song.
            float seconds = beat * (note.Length > 1 ? int.Parse(note[1]) : 1);
            // Sounding for 92 percent of the slot leaves a short silence, so repeated notes such
            // as E6 E6 are heard apart.
            if (note[0] != "-") parts.Add(Whistle(Hz(note[0]), seconds * 0.92f).At(at));
            // Moves on for rests too and by the whole slot, not the shortened note, or the rhythm
            // would drift.
            at += seconds;
        }
        // Room is applied once to the whole melody, so its echo runs on through the gaps between
        // notes.
        return Mix([.. parts]).Room(0.2f);
    }

    /// <summary>Leaves that brush against each other.</summary>
    static float[] Titter(float pitch, int times) => Repeat(times,
        i => Throat(0.11f, Line((0, pitch), (0.11f, pitch * 1.3f)), Always(620), Always(1900), 3100, 0.05f)
        .Shape((0, 0), (0.02f, 1), (0.11f, 0)).Times(1 - 0.12f * i).At(0.13f * i)).Room(0.2f);

    /// <summary>
    /// Divides the time into as many slots as there are leaves and starts each burst at a varying
    /// point counted from its slot, so the leaves spread over the whole time yet sound uneven. With
    /// 24 leaves in 0.6 s a slot is 0.025 s. The offsets 50 and 100 give loudness and timing other
    /// Chance arguments than pitch; above 50 leaves these ranges would begin to overlap.
    /// </summary>
    static float[] Rustle(int leaves, float seconds) => Repeat(leaves,
        i => Noise(0.06f, i + 1).Band(1300 + 1900 * Chance(i), 2).Times(Decay(0.014f))
        .Times(0.4f + 0.6f * Chance(i + 50)).At(seconds * (i + Chance(i + 100)) / leaves)).Low(4500);

    /// <summary>
    /// The second string sounds at 1.5 times the note, a fifth higher, and enters 0.14 s later and
    /// softer. Its last argument, 2, sets it apart from the first pluck.
    /// </summary>
    static float[] Nettle(string note) =>
        Mix(Rustle(24, 0.6f), Pluck(Hz(note), 0.6f, 0.5f).Times(0.6f), Pluck(Hz(note) * 1.5f, 0.6f, 0.5f, 2).Times(0.4f).At(0.14f));

    /// <summary>Waves made of leaves.</summary>
    static float[] Surf(float seconds) => Mix(
        Noise(seconds, 4).Band(900, 0.6f).Low(1800).Times(t => Pow(Sin(PI * (t / 5 % 1)), 2)),
        Noise(seconds, 5).Band(2300, 0.8f).Low(2600).Times(t => 0.4f * Pow(Sin(PI * ((t + 1) / 5 % 1)), 4)));

    /// <summary>
    /// Two throats a fifth apart share one envelope, applied after mixing so that they swell and
    /// stop together. It rises over 1/15 s and falls over the last 1/12 s; a horn shorter than 0.15
    /// s would never reach full level. The blast of 0.35 s is at full level from about 0.07 to 0.27
    /// s.
    /// </summary>
    static float[] Horn(float seconds, float pitch) => Mix(
        Throat(seconds, Always(pitch), Always(450), Always(1000), 1800, 0.01f),
        Throat(seconds, Always(pitch * 1.5f), Always(450), Always(1000), 1800, 0.01f).Times(0.5f))
        .Times(t => Min(1, t * 15) * Min(1, (seconds - t) * 12));

    /// <summary>
    /// The voice drops from 1.2 to 0.9 times the pitch, so 300 slides from 360 to 270. The attack
    /// is fixed at 0.02 s while the later points scale with the length, so seconds * 0.6f has to
    /// stay above 0.02 to keep the points in order.
    /// </summary>
    static float[] Quack(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch * 1.2f), (seconds, pitch * 0.9f)), Line((0, 900), (seconds, 650)), Always(1700), 2700, 0.05f, 0.05f)
        .Shape((0, 0), (0.02f, 1), (seconds * 0.6f, 0.7f), (seconds, 0));

    /// <summary>
    /// The noise is centred at 1.5 times the pitch, 2100 for 1400, and dies away much sooner than
    /// the struck body, so it colours only the attack.
    /// </summary>
    static float[] Clap(float pitch) => Mix(
        Struck(pitch, 0.12f, (1, 0.8f, 0.018f), (2.3f, 0.3f, 0.01f)), Noise(0.03f).Band(pitch * 1.5f, 1).Times(Decay(0.005f)).Times(0.5f));

    /// <summary>
    /// The pitch climbs to double by the end, 500 to 1000 over 0.1 s. The decay is a quarter of the
    /// length, so short and long bubbles keep the same outline.
    /// </summary>
    static float[] Bubble(float pitch, float seconds) => Tone(seconds, t => pitch * (1 + t / seconds)).Times(Decay(seconds / 4));

    /// <summary>
    /// The quiet second tone asks the same curve for its pitch and doubles it, so it stays an
    /// octave above through every glide. Swell comes last and covers both tones.
    /// </summary>
    static float[] Peep(Curve pitch, float seconds) => Mix(Tone(seconds, pitch), Tone(seconds, t => 2 * pitch(t)).Times(0.15f))
        .Times(Swell(seconds));

    /// <summary>Its end runs into its beginning.</summary>
    static float[] Loop(float[] sound)
    {
        // The seam is a tenth of a second in samples, and the result is shorter than the input by
        // that much: the 2 s of butterfly become 1.9 s. The input must hold at least two seams, or
        // the loop below runs past the end of the shortened array.
        int seam = Rate / 10, length = sound.Length - seam;
        // Slicing an array copies it, so the blending below writes to the copy and still reads
        // untouched samples from sound.
        float[] loop = sound[..length];
        // Fades the cut-off tail out while the beginning fades in, with weights that add up to 1.
        // At i = 0 the value is sound[length], the very sample that followed the last one kept, so
        // the jump back to the start is continuous; halfway, both count half. The cast to float is
        // needed, since i / seam in whole numbers would be 0 throughout, while the first product
        // is already a float before it is divided.
        for (int i = 0; i < seam; i++) loop[i] = sound[i] * i / seam + sound[length + i] * (1 - (float)i / seam);
        return loop;
    }
}
