/*
 * Builds the sounds of a runner game and its galloping tune from whistles, bells, noise and
 * voices. Jump and Steam return whole recipes and number them in the name, while Toot returns
 * samples for the countdown and the homecoming to arrange. Toot's second pipe sounds at 1.25 times
 * the first, a major third above it. The Voice used here takes five numbers and is not the private
 * four-number one of PlaygroundSounds. The tune gives each of its four parts 16 bars of four
 * beats, about 22 s at 176 a minute.
 */
namespace Pao.Tools.Sounds;

/// <summary>A kettle that runs: whistles and steam. The village below it has been asleep.</summary>
static class PresentRunnerSounds
{
    /// <summary>
    /// Effect with { IsShort = false } makes a changed copy and leaves the shared Effect as it was.
    /// In countdown the toots fall on seconds 0, 1 and 2, and the chord on 3. In home the first
    /// four toots last 0.18 s on a 0.17 s grid, so they just touch, and the last is held. In trophy
    /// each chord note starts 0.12 s later and is 0.12 s shorter, so the four end together at 1.2
    /// s. In fireworks, k * 5 + i modulo 7 scatters the bells: the first rocket gets steps 0, 5, 3
    /// and 1, with no repeats because 5 and 7 share no factor.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/PresentRunner/sounds",
        new("countdown", Effect with { IsShort = false }, () => Mix(
            Toot("G4", 0.35f), Toot("G4", 0.35f).At(1), Toot("G4", 0.35f).At(2), Mix(Toot("C5", 0.7f), Toot("E5", 0.7f)).At(3),
            SleighBells(3.4f, 3).Times(0.4f))),
        Jump(1, 620, 1150), Jump(2, 700, 1300), Jump(3, 560, 1050),
        Steam(1, 1), Steam(2, 1.12f), Steam(3, 0.9f),
        new("bump", Background, () => Mix(Noise(0.16f, 4).Low(1300).Times(Decay(0.04f)), Thump(95).Times(0.6f))),
        new("home", Effect, () =>
            Mix(Repeat(5, i => Toot(((string[])["C5", "E5", "G5", "E5", "C6"])[i], i == 4 ? 0.9f : 0.18f).At(0.17f * i)),
                SleighBells(1.6f, 5).Times(0.5f))),
        new("tumble", Effect, () => Mix(Whistle(Line((0, 1300), (0.5f, 1500), (1.3f, 380)), 1.3f).Times(Swell(1.3f)),
            Bell(240, 0.7f).Times(0.6f), Bell(330, 0.5f).Times(0.4f).At(0.12f), Noise(0.5f, 8).Low(1100).Times(Decay(0.14f)).At(1.15f))),
        new("flump", Effect, () => Mix(Noise(0.45f, 9).Low(900).Times(Decay(0.12f)), Thump(70))),
        new("catch", Effect, () => Mix(Pluck(Hz("G5"), 0.4f, 0.7f), Bell(Hz("C6"), 0.7f).At(0.06f),
            Bell(Hz("E6"), 0.7f).Times(0.8f).At(0.12f), Whoosh(0.2f, 700, 2200).Times(0.4f))),
        new("count", Effect, () => Mix(Bell(Hz("C5"), 0.8f), Bell(Hz("G5"), 0.8f).At(0.07f),
            Whistle(Line((0, 1500), (0.12f, 2100)), 0.12f).Times(0.5f).At(0.14f))),
        new("trophy", Effect, () =>
            Mix(Repeat(4, i => Accordion(Hz(((string[])["C4", "E4", "G4", "C5"])[i]), 1.2f - 0.12f * i).At(0.12f * i)),
                SleighBells(1.4f, 2).Times(0.6f))),
        new("fireworks", Effect with { IsShort = false }, () => Repeat(6, i => Mix(
            Whistle(Line((0, 500), (0.35f, 1700)), 0.35f).Times(Swell(0.35f)).Times(0.4f),
            Noise(0.6f, 20 + i).Band(500 + 90 * i, 0.7f).Times(Decay(0.15f)).At(0.38f),
            Repeat(4, k => Bell(1500 + 170 * ((k * 5 + i) % 7), 0.3f).Times(0.14f).At(0.45f + 0.06f * k))).At(0.55f * i))),
        new("star", Effect, () => Repeat(4, i => Bell(Hz(((string[])["G5", "C6", "E6", "G6"])[i]), 0.8f).Times(0.5f).At(0.08f * i))),

        new("bear", Background, () => Mix(Voice(0.35f, 120, 190, 450, 900), Voice(0.3f, 150, 110, 600, 1000).At(0.4f))),
        new("mouse-1", Background, () => Repeat(2, i => Voice(0.08f, 900 + 150 * i, 1150, 500, 2400).At(0.12f * i))),
        new("mouse-2", Background, () => Repeat(3, i => Voice(0.07f, 1050 - 60 * i, 850, 500, 2300).At(0.1f * i))),
        new("snowman", Background, () => Voice(0.45f, 210, 330, 400, 900)),
        new("moose", Background, () => Mix(Repeat(5, i => Tone(0.09f, t => 260 + 60 * i + 1800 * t).Times(Swell(0.09f)).At(0.07f * i)),
            Voice(0.5f, 105, 150, 450, 800).At(0.25f))),
        new("house-1", Background, () => Mix(Wood(520), Wood(640).At(0.05f), Voice(0.3f, 190, 300, 420, 1000).At(0.1f))),
        new("house-2", Background, () => Mix(Wood(700), Wood(820).At(0.05f), Voice(0.28f, 290, 430, 500, 1500).At(0.1f))),
        new("house-3", Background, () => Mix(Wood(330), Wood(400).At(0.07f), Voice(0.5f, 95, 150, 380, 800).At(0.12f))),
        new("cough", Background, () => Repeat(2, i =>
            Mix(Noise(0.14f, 5 + i).Band(700, 0.8f).Times(Decay(0.04f)), Voice(0.12f, 260, 180, 650, 1200).Times(0.7f)).At(0.2f * i))));

    /// <summary>A gallop of brass and strings would be too tidy: this is a kettle, an accordion and a sleigh.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/PresentRunner/music", new Recipe("kettle-gallop", SoundKind.Music, () => Tune(176, 64, """
        whistle   .16 G5 E5 C5 E5 | G5:2 G5:2 | A5 F5 D5 F5 | A5:2 A5:2 | G5 A5 B5 G5 | C6:2 G5:2 | F5 E5 D5 E5 | C5:3 - | G5 E5 C5 E5
            | G5:2 C6:2 | B5 A5 G5 A5 | D5:4 | E5 F5 G5 E5 | A5:2 F5:2 | E5 D5 B4 D5 | C5:3 -
        accordion .2  - E4+G4 - E4+G4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4 | - F4+A4 - F4+A4 | - F4+G4 - F4+G4 | - E4+G4 - E4+G4
            | - F4+G4 - F4+G4 | - E4+G4 - E4+G4 | - E4+G4 - E4+G4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4 | - F4+G4 - F4+G4 | - E4+G4 - E4+G4
            | - F4+A4 - F4+A4 | - F4+G4 - F4+G4 | - E4+G4 - -
        pluck     .5  C3 - G2 - | C3 - G2 - | F2 - C3 - | F2 - C3 - | G2 - D3 - | C3 - G2 - | G2 - B2 - | C3 - C3 - | C3 - G2 - | C3 - E3 -
            | D3 - F3 - | G2 - A2 B2 | C3 - G2 - | F2 - A2 - | G2 - G2 - | C3 G2 C3 -
        sleigh    .35 C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
            | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
        """)));

    /// <summary>
    /// The number goes into the name and also seeds the noise, so it must differ between calls to
    /// keep both the names and the hiss apart. The sweep has its last point at 0.22 s, although the
    /// whistle lasts 0.28 s, so the jump reaches its top pitch before it fades.
    /// </summary>
    static Recipe Jump(int number, float from, float to) => new($"jump-{number}", Effect, () =>
        Mix(Whistle(Line((0, from), (0.22f, to)), 0.28f).Times(Swell(0.28f)),
            Noise(0.2f, number).Band(2400, 0.7f).Times(Swell(0.2f)).Times(0.25f)));

    /// <summary>
    /// Pitch multiplies every point of both sweeps but no time, so the variants differ in height
    /// and not in length. Steam(2, 1.12f) whistles from 1008 up to 1904 and back to 1680. The seeds
    /// are 11, 12 and 13, which keeps this noise apart from that of the jumps.
    /// </summary>
    static Recipe Steam(int number, float pitch) => new($"steam-{number}", Effect, () => Mix(
        Noise(0.5f, 10 + number).Band(Line((0, 1500 * pitch), (0.5f, 3200 * pitch)), 0.8f).Times(Decay(0.16f)),
        Whistle(Line((0, 900 * pitch), (0.15f, 1700 * pitch), (0.4f, 1500 * pitch)), 0.4f).Times(Swell(0.4f)).Times(0.8f)));

    /// <summary>Two pipes, as on a very small train.</summary>
    static float[] Toot(string note, float seconds) => Mix(Whistle(Hz(note), seconds), Whistle(Hz(note) * 1.25f, seconds).Times(0.6f))
        .Times(Swell(seconds));
}
