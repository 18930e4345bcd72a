/*
 * Builds the sounds of one game in four books, one for the trunk and one for each of three scenes.
 * All four name the same folder and no recipe name occurs in two of them, which has to stay so for
 * names to remain unique there. Each scene's book opens with a music recipe that lays a Tune over
 * an ambience from Murmur, Waves or Crickets, whose length in seconds is set separately from the
 * tune's. The effects are mixed from shared synth calls and the private helpers, of which Thud,
 * Creak, Squeak and Voice serve several recipes.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Prompt mixes a 0.07 s blip at time zero with the sound it is given, so the lambda passed to it
/// should leave that start free. The present ones first sound between 0.15 s (gloves-clap, splash)
/// and 0.7 s (nibble). Mind the order of the float arguments when calling the helpers: Creak and
/// Voice take seconds first, Squeak takes it last, and a swapped call still compiles. Voice derives
/// its second resonance from the first as open * 1.6 + 500, so an open of 700 gives 1620.
/// </summary>
static class ISpySounds
{
    /// <summary>
    /// The lid's creak rises from 90 to 190 Hz on opening and falls from 190 to 110 on shutting,
    /// where the loud thud at 0.58 s waits until the 0.5 s creak is over. In spins, Pow(2, i * 2 /
    /// 12f) climbs in whole tones from C5 to A#5, and the bell adds C6, the next step. The f
    /// matters: integer division would give zero for all six values of i. In sparks, i * 5 % 12
    /// leaps about within one octave above E6: 0, 5, 10, 3, 8, 1, 6, 11 and 4 semitones.
    /// </summary>
    public static readonly RecipeBook Trunk = new("src/Games/ISpy/sounds",
        new("lid-opens", Effect, () => Mix(Creak(0.9f, 90, 190, 1), Thud(0.2f).Times(0.5f).At(0.05f)).Room(0.2f)),
        new("lid-shuts", Effect, () => Mix(Creak(0.5f, 190, 110, 2), Thud(0.4f).At(0.58f), Thud(0.2f).Times(0.5f).At(0.84f)).Room(0.2f)),
        new("rattle", Effect, () => Repeat(5, i => Marimba(Hz("C5") * (1 + 0.13f * Synth.Chance(i + 3)), 0.2f).Times(0.5f).At(0.07f * i))),
        new("lens", Effect, () =>
            Mix(Tone(0.16f, Line((0, 500), (0.16f, 900))).Times(Swell(0.16f)), Bell(Hz("E6"), 0.6f).Times(0.3f).At(0.1f))),
        new("spins", Effect, () => Mix(Repeat(6, i => Pluck(Hz("C5") * Pow(2, i * 2 / 12f), 0.5f, 0.7f).Times(0.6f).At(0.08f * i)),
            Bell(Hz("C6"), 1.4f).Times(0.5f).At(0.5f)).Room(0.2f)),
        new("onto-shelf", Effect, () => Mix(Thud(0.12f), Marimba(Hz("G5"), 0.4f).Times(0.5f).At(0.04f))),
        new("sparks", Background,
            () => Repeat(9, i => Bell(Hz("E6") * Pow(2, (i * 5 % 12) / 12f), 0.5f).Times(0.3f).At(0.07f * i)).Room(0.3f)),
        new("slides", Effect, () => Noise(0.5f, 4).Band(Line((0, 300), (0.5f, 700)), 0.7f)
            .Shape((0, 0), (0.1f, 1), (0.35f, 0.8f), (0.5f, 0))),
        new("cloth", Effect, () => Noise(0.45f, 5).Band(Line((0, 700), (0.2f, 2400), (0.45f, 900)), 0.8f).Times(Swell(0.45f))));

    /// <summary>
    /// The waltz is 16 bars of 3 beats, 48 in each voice. At 112 beats a minute that is about 25.7
    /// s, so Murmur(24.5f) is over before the tune. It scatters (int)(24.5 * 5) = 122 voices; with
    /// Chance between 0 and 1, each lasts at most 0.35 s and starts at least 0.4 s before the end.
    /// In gloves-clap, i / 2 is an integer division, which pairs the claps: 0.15 and 0.175 s, 0.3
    /// and 0.325, and so on. The armchair's factor 0.6 + 0.4 * Sin stays between 0.2 and 1, so the
    /// sound flutters without cutting out.
    /// </summary>
    public static readonly RecipeBook FleaMarket = new("src/Games/ISpy/sounds",
        new("flea-market", SoundKind.Music, () => Mix(Tune(112, 48, """
            whistle .22  E5 G5 C6 | B5:2 G5 | A5 F5 D5 | G5:3 | E5 G5 C6 | D6:2 B5 | C6 A5 F5 | E5:3 | F5 A5 D6 | C6:2 A5 | B5 G5 E5 | A5:3
                | F5 E5 F5 | A5:2 G5 | E5 D5 B4 | C5:3
            pluck   .3   - C4+E4 C4+E4 | - B3+D4 B3+D4 | - D4+F4 D4+F4 | - B3+D4 B3+D4 | - C4+E4 C4+E4 | - B3+D4 B3+D4 | - C4+F4 C4+F4
                | - C4+E4 C4+E4 | - D4+F4 D4+F4 | - C4+F4 C4+F4 | - B3+E4 B3+E4 | - C4+E4 C4+E4 | - D4+F4 D4+F4 | - C4+E4 C4+E4
                | - B3+D4 B3+D4 | - C4+E4 C4+E4
            bass    .5   C3:3 | G3:3 | D3:3 | G3:3 | C3:3 | G3:3 | F3:3 | C3:3 | D3:3 | F3:3 | E3:3 | A3:3 | D3:3 | C3:3 | G3:3 | C3:3
            """), Murmur(24.5f).Times(0.25f))),
        new("clock-strikes", Effect,
            () => Repeat(3, i => Mix(Bell(Hz("G4"), 1.2f), Bell(Hz("D5"), 0.8f).Times(0.3f)).At(0.6f * i)).Room(0.2f)),
        new("fridge-opens", Effect, () => Mix(Thud(0.1f), Creak(0.3f, 300, 520, 3).Times(0.4f).At(0.1f), Squeak(700, 1000, 0.16f).At(0.55f),
            Squeak(800, 1100, 0.16f).At(0.75f))),
        new("fridge-shuts", Effect, () => Mix(Squeak(900, 600, 0.15f).Times(0.6f), Thud(0.25f).At(0.45f))),
        new("penguin-hums", SoundKind.Music, () => Tune(150, 16, "whistle .4  G5 - G5 A5 | G5 E5:2 - | F5 - F5 G5 | F5 D5:2 -")),
        Prompt("giraffe", () =>
            Mix(Tone(0.5f, Line((0, 180), (0.5f, 620))).Times(Swell(0.5f)).At(0.25f), Voice(0.5f, 240, 300, 700).At(0.9f))),
        Prompt("gloves-clap", () => Repeat(8, i => Noise(0.07f, i + 2).Band(Always(900 + 120 * (i % 3)), 0.9f).Times(Decay(0.02f))
            .At(0.15f * (i / 2) + 0.025f * (i % 2) + 0.15f))),
        new("ghost", Effect, () =>
            Throat(1.7f, t => 330 + 90 * Sin(Tau * 0.7f * t) + 8 * Sin(Tau * 6 * t), Always(380), Always(850), 2600, 0.2f)
                .Times(Swell(1.7f)).Room(0.5f)),
        Prompt("nibble", () => Mix(Repeat(5, i => Noise(0.09f, i).Band(Always(1800), 1).Times(Decay(0.03f)).At(0.7f + 0.13f * i)),
            Voice(0.35f, 260, 200, 420).At(1.45f))),
        Prompt("teapot", () =>
            Mix(Thud(0.08f).At(0.2f), Whistle(Line((0, 900), (0.5f, 1700), (0.9f, 1750)), 0.9f).Times(Swell(0.9f)).Times(0.6f).At(0.4f))),
        Prompt("splash", () => Mix(Noise(0.7f, 6).Band(Line((0, 600), (0.15f, 2400), (0.7f, 700)), 0.6f)
            .Shape((0, 0), (0.05f, 1), (0.7f, 0)).At(0.15f),
            Repeat(7, i => Tone(0.08f, Line((0, 380 + 70 * i), (0.08f, 800 + 90 * i))).Times(Swell(0.08f)).Times(0.6f)
                .At(0.5f + 0.08f * i)), Voice(0.3f, 300, 420, 800).At(1.15f))),
        Prompt("elephant", () =>
            Throat(0.95f, Line((0, 280), (0.2f, 520), (0.7f, 480), (0.95f, 330)), Always(900), Always(1900), 3000, 0.2f, 0.5f)
                .Shape((0, 0), (0.07f, 1), (0.75f, 0.9f), (0.95f, 0)).At(0.45f).Room(0.15f)),
        Prompt("chick", () => Repeat(4, i => Squeak(2100, 3000, 0.09f).Times(0.6f).At(0.35f + 0.17f * i))),
        new("balloons", Effect, () => Mix(Noise(0.08f, 2).Times(Decay(0.015f)),
            Throat(2, t => 300 + 130 * Sin(Tau * 2.1f * t) + 90 * t, Always(700), Always(1500), 3000, 0.5f, 0.6f)
                .Shape((0, 0), (0.1f, 1), (1.6f, 0.6f), (2, 0)).At(0.15f))),
        Prompt("cat-yawns", () => Throat(1.2f, Line((0, 420), (0.4f, 680), (1.2f, 330)), Line((0, 350), (0.5f, 950), (1.2f, 400)),
            Line((0, 2200), (0.6f, 1500), (1.2f, 900)), 3200, 0.06f).Shape((0, 0), (0.15f, 1), (0.8f, 0.7f), (1.2f, 0)).At(0.2f)),
        new("sheep-knits", Effect, () => Mix(Repeat(9, i => Marimba(Hz(i % 2 == 0 ? "C6" : "E6"), 0.08f).Times(0.4f).At(0.11f * i)),
            Throat(0.6f, t => 260 + 26 * Sin(Tau * 9 * t), Always(800), Always(1700), 2800, 0.05f).Times(Swell(0.6f)).At(1.1f))),
        new("armchair", Effect,
            () => Mix(Noise(0.8f, 8).Band(Line((0, 250), (0.8f, 480)), 0.8f).Times(t => Swell(0.8f)(t) * (0.6f + 0.4f * Sin(Tau * 22 * t))),
                Throat(0.9f, Always(95), Always(400), Always(900), 2500, 0.3f).Times(Swell(0.9f)).Times(0.5f).At(1))),
        new("winds-up", Effect, () => Repeat(8, i => Noise(0.05f, i).Band(Always(1500), 1).Times(Decay(0.012f)).At(0.07f * i))),
        new("needle", Effect, () => Noise(0.25f, 3).Band(Line((0, 2600), (0.25f, 700)), 1).Times(Swell(0.25f))),
        new("gramophone", SoundKind.Music, () => Tune(176, 32, """
            pluck .5   C5 E5 G5 E5 | A5 G5 E5:2 | D5 F5 A5 F5 | B5 A5 G5:2 | C6 B5 A5 G5 | F5 A5 G5 E5 | D5 E5 F5 B4 | C5:4
            bass  .5   C3 G3 C3 G3 | A3 E3 A3 E3 | D3 A3 D3 A3 | G3 D3 G3 D3 | C3 G3 C3 G3 | F3 C3 C3 G3 | G3 D3 G3 D3 | C3 G3 C3:2
            """)),
        new("mirror", Effect, () =>
            Mix(Bell(Hz("A5"), 0.9f), Bell(Hz("E6"), 0.9f).Times(0.6f).At(0.14f), Voice(0.5f, 500, 340, 600).Times(0.6f).At(0.35f))
                .Room(0.25f)),
        new("bookworm", Effect, () => Mix(Noise(0.3f, 7).Band(Line((0, 1500), (0.3f, 3200)), 0.8f).Times(Swell(0.3f)).Times(0.7f),
            Voice(0.25f, 500, 760, 500).At(0.85f))),
        new("pigeons", Effect, () => Mix(
            Repeat(6, i => Noise(0.08f, i).Band(Always(700), 0.7f).Times(Swell(0.08f)).Times(0.6f).At(0.09f * i)),
            Repeat(3, i => Throat(0.28f, t => 360 + 30 * Sin(Tau * 24 * t), Always(420), Always(800), 2400, 0.1f).Times(Swell(0.28f))
                .At(0.5f + 0.3f * i)))),
        new("ducks", Effect, () => Mix(
            Repeat(3, i => Throat(0.13f, Line((0, 520 + 60 * i), (0.13f, 400 + 60 * i)), Always(900), Always(1900), 3000, 0.1f, 0.6f)
                .Times(Swell(0.13f)).At(0.2f * i)),
            Throat(0.3f, Always(130), Always(600), Always(1100), 2400, 0.1f, 0.8f).Times(Swell(0.3f)).At(0.75f))),
        new("cactus", Effect, () => Mix(Pluck(Hz("A5"), 0.2f, 0.9f), Voice(0.3f, 620, 380, 800).At(0.08f))),
        new("teacup", Effect, () =>
            Mix(Noise(0.7f, 9).Low(600).Times(Swell(0.7f)).Times(0.8f), Voice(0.7f, 500, 800, 500).Times(0.7f).At(0.5f)).Room(0.2f)),
        new("guest-1", Effect, () => Mix(Voice(0.16f, 300, 360, 700), Voice(0.22f, 360, 250, 500).At(0.18f))),
        new("guest-2", Effect, () => Voice(0.35f, 180, 260, 600)),
        new("guest-3", Effect, () => Repeat(3, i => Voice(0.1f, 420 + 40 * i, 360 + 40 * i, 800).At(0.12f * i))),
        new("guest-4", Effect, () => Mix(Voice(0.2f, 220, 180, 450), Voice(0.3f, 240, 330, 800).At(0.24f))),
        new("guest-5", Effect, () => Voice(0.4f, 520, 330, 420)),
        new("guest-6", Effect, () => Mix(Voice(0.12f, 150, 140, 500), Voice(0.14f, 150, 200, 700).At(0.16f))));

    /// <summary>
    /// The tune's 48 beats at 96 a minute last 30 s, the figure given to Waves, so a new tempo or
    /// beat count needs a new figure there too. Swell returns a function of time, which is why
    /// foghorn and rolls can call Swell(4)(t) or Swell(0.7f)(t) and scale the result. The shark's
    /// notes last 0.22 s but start every 0.16 s, so they overlap. The crab pauses after its fourth
    /// tap: the starts are 0, 0.1, 0.2, 0.3, 0.5 and 0.6 s. In ice, i * 7 % 12 gives 0, 7, 2, 9 and
    /// 4 semitones above C6.
    /// </summary>
    public static readonly RecipeBook Harbour = new("src/Games/ISpy/sounds",
        new("harbour", SoundKind.Music, () => Mix(Tune(96, 48, """
            pluck   .34  G4:2 B4 | D5:2 B4 | E5:2 C5 | G4:3 | A4:2 C5 | E5:2 D5 | B4:2 A4 | D4:3 | G4:2 B4 | D5:2 G5 | F#5:2 E5 | C5:3
                | D5:2 B4 | A4:2 F#4 | G4:3 | G4:3
            marimba .2   - D4+G4 D4+G4 | - D4+G4 D4+G4 | - E4+G4 E4+G4 | - D4+G4 D4+G4 | - C4+E4 C4+E4 | - C4+E4 C4+E4 | - D4+F#4 D4+F#4
                | - D4+F#4 D4+F#4 | - D4+G4 D4+G4 | - D4+G4 D4+G4 | - C4+E4 C4+E4 | - C4+E4 C4+E4 | - D4+G4 D4+G4 | - D4+F#4 D4+F#4
                | - D4+G4 D4+G4 | - D4+G4 D4+G4
            bass    .45  G3:3 | B3:3 | C3:3 | G3:3 | A3:3 | C3:3 | D3:3 | D3:3 | G3:3 | B3:3 | C3:3 | C3:3 | D3:3 | D3:3 | G3:3 | G3:3
            """), Waves(30))),
        new("lamp-on", Effect, () => Mix(Thud(0.08f), Bell(Hz("C6"), 0.6f).Times(0.3f).At(0.2f))),
        new("lamp-off", Effect, () => Mix(Thud(0.08f), Tone(0.2f, Line((0, 500), (0.2f, 200))).Times(Swell(0.2f)).Times(0.4f))),
        new("foghorn", SoundKind.Music,
            () => Mix(Tone(4, Always(98)).Times(t => 0.5f * Swell(4)(t)), Tone(4, Always(147)).Times(t => 0.3f * Swell(4)(t)))),
        Prompt("whale", () => Mix(Noise(0.9f, 4).Band(Line((0, 900), (0.2f, 2600), (0.9f, 1200)), 0.7f)
            .Shape((0, 0), (0.06f, 1), (0.9f, 0)).At(0.4f),
            Tone(1.2f, Line((0, 190), (0.5f, 330), (1.2f, 150))).Times(Swell(1.2f)).At(0.8f)).Room(0.4f)),
        new("steamer", Effect, () => Mix(Tone(1.1f, Always(196)), Tone(1.1f, Always(247)), Noise(1.1f, 2).Low(1500).Times(0.25f))
            .Shape((0, 0), (0.08f, 1), (0.9f, 0.9f), (1.1f, 0)).Room(0.3f)),
        new("porthole", Effect, () => Mix(Squeak(700, 350, 0.12f), Voice(0.25f, 420, 640, 700).At(0.85f))),
        new("shark", Effect, () => Mix(Repeat(4, i => Tone(0.22f, Always(i % 2 == 0 ? 82 : 87)).Times(Swell(0.22f)).At(0.16f * i)),
            Throat(0.2f, Line((0, 520), (0.2f, 400)), Always(900), Always(1900), 3000, 0.1f, 0.6f).Times(Swell(0.2f)).At(0.95f))),
        new("periscope", Effect, () =>
            Mix(Creak(0.4f, 200, 300, 5).Times(0.5f), Bell(Hz("E5"), 0.9f).Times(0.6f).At(0.6f), Bell(Hz("E5"), 0.7f).Times(0.2f).At(1))
                .Room(0.4f)),
        new("crane", Effect, () => Mix(Creak(0.9f, 130, 170, 7).Times(0.6f),
            Throat(0.9f, t => 230 + 22 * Sin(Tau * 9 * t), Always(800), Always(1700), 2800, 0.05f).Times(Swell(0.9f)).At(0.9f))),
        new("gulls", Effect, () =>
            Repeat(3, i => Throat(0.3f, Line((0, 700), (0.08f, 1150), (0.3f, 760)), Always(1300), Always(2300), 3400, 0.1f)
                .Times(Swell(0.3f)).Times(1 - 0.2f * i).At(0.33f * i)).Room(0.2f)),
        new("reel", Effect, () => Mix(Repeat(10, i => Noise(0.04f, i).Band(Always(1900), 1).Times(Decay(0.01f)).At(0.06f * i)),
            Squeak(350, 900, 0.12f).At(0.65f))),
        new("crab", Effect, () =>
            Repeat(6, i => Marimba(Hz(i % 2 == 0 ? "G6" : "D6"), 0.07f).Times(0.7f).At(0.1f * i + (i > 3 ? 0.1f : 0)))),
        new("tickles", Effect, () => Repeat(5, i => Voice(0.1f, 260 + 25 * i, 210 + 25 * i, 750).At(0.13f * i))),
        new("parasol", Effect, () =>
            Repeat(4, i => Noise(0.22f, i).Band(Line((0, 600), (0.11f, 1800), (0.22f, 600)), 0.8f).Times(Swell(0.22f)).At(0.27f * i))),
        new("ice", Effect, () => Mix(Repeat(5, i => Bell(Hz("C6") * Pow(2, (i * 7 % 12) / 12f), 0.25f).Times(0.5f).At(0.09f * i)),
            Squeak(700, 1100, 0.18f).At(0.85f))),
        new("heave", Effect, () => Mix(Voice(0.35f, 150, 230, 600), Repeat(4, i => Thud(0.08f).Times(1 - 0.2f * i).At(0.8f + 0.09f * i)))),
        new("parrot", Effect, () =>
            Mix(Throat(0.25f, Line((0, 600), (0.25f, 900)), Always(1000), Always(2300), 3200, 0.1f, 0.8f).Times(Swell(0.25f)),
                Throat(0.4f, Line((0, 900), (0.4f, 500)), Always(1000), Always(2300), 3200, 0.1f, 0.8f).Times(Swell(0.4f)).At(0.3f))),
        new("ants", Effect, () => Repeat(8, i => Voice(0.07f, 900 + 60 * (i % 3), 800, 900).Times(0.7f).At(0.1f * i))),
        new("rolls", Effect, () => Noise(0.7f, 6).Low(420).Times(t => Swell(0.7f)(t) * (0.6f + 0.4f * Sin(Tau * 11 * t)))));

    /// <summary>
    /// The tune's 32 beats at 72 a minute last about 26.7 s, slightly longer than the 26 given to
    /// Crickets. Several recipes single out one repeat by its index. The owl's third call, i == 2,
    /// lasts 0.6 s instead of 0.22 and trembles at 11 instead of 4 turns a second; its length
    /// appears in both Throat and Swell, and the two must agree. The bats add 0.15 s from the
    /// fourth squeak on, which splits six squeaks into two groups of three: 0, 0.1, 0.2, then 0.45,
    /// 0.55, 0.65 s.
    /// </summary>
    public static readonly RecipeBook Forest = new("src/Games/ISpy/sounds",
        new("forest", SoundKind.Music, () => Mix(Tune(72, 32, """
            bell    .2   A4:2 E5 - | C5:2 B4 - | G4:2 D5 - | A4:4 | F4:2 C5 - | E5:2 D5 - | B4:2 G#4 - | A4:4
            pluck   .28  A3 C4 E4 C4 | A3 C4 E4 C4 | G3 B3 D4 B3 | A3 C4 E4 C4 | F3 A3 C4 A3 | G3 C4 E4 C4 | E3 G#3 B3 G#3 | A3 C4 E4 C4
            bass    .35  A2:4 | A2:4 | G2:4 | A2:4 | F2:4 | C3:4 | E2:4 | A2:4
            """), Crickets(26))),
        new("brushes", Effect,
            () => Repeat(8, i => Noise(0.1f, i).Band(Always(i % 2 == 0 ? 2600 : 1900), 0.8f).Times(Swell(0.1f)).At(0.12f * i))),
        new("bats", Effect, () => Repeat(6, i => Squeak(2400 + 150 * (i % 3), 1900, 0.07f).Times(0.5f).At(0.1f * i + (i > 2 ? 0.15f : 0)))),
        new("neighbours", Effect, () => Mix(Voice(0.2f, 480, 560, 700), Voice(0.3f, 330, 220, 500).At(0.5f))),
        new("owl", Effect, () => Repeat(3,
            i => Throat(i == 2 ? 0.6f : 0.22f, t => 420 + 20 * Sin(Tau * (i == 2 ? 11 : 4) * t), Always(420), Always(800), 2400, 0.08f)
                .Times(Swell(i == 2 ? 0.6f : 0.22f)).At(0.32f * i + 0.1f)).Room(0.35f)),
        new("bus", Effect, () => Mix(Mix(Tone(0.2f, Always(392)), Tone(0.2f, Always(494))).Times(Swell(0.2f)),
            Mix(Tone(0.3f, Always(392)), Tone(0.3f, Always(494))).Times(Swell(0.3f)).At(0.25f),
            Throat(1.1f, Line((0, 50), (1.1f, 95)), Always(300), Always(700), 2000, 0.2f, 0.7f).Times(Swell(1.1f)).Times(0.6f).At(0.4f))),
        new("twinkle", Effect, () => Mix(Repeat(7, i => Bell(Hz(i % 2 == 0 ? "E6" : "C6"), 0.5f).Times(0.35f).At(0.14f * i)),
            Throat(0.6f, Line((0, 110), (0.3f, 150), (0.6f, 100)), Always(500), Always(900), 2200, 0.1f).Times(Swell(0.6f)).At(0.5f))),
        new("dream-sheep", Effect, () => Mix(Squeak(300, 620, 0.3f).Times(0.4f),
            Throat(0.5f, t => 310 + 26 * Sin(Tau * 9 * t), Always(800), Always(1700), 2800, 0.05f).Times(Swell(0.5f)).At(0.3f)).Room(0.3f)),
        new("carpet", Effect, () => Mix(Noise(1.1f, 5).Band(Line((0, 500), (0.5f, 1600), (1.1f, 500)), 0.8f).Times(Swell(1.1f)),
            Throat(0.3f, Always(130), Always(600), Always(1100), 2400, 0.1f, 0.8f).Times(Swell(0.3f)).At(0.7f))),
        new("fire", Effect, () => Mix(Noise(0.9f, 7).Low(900).Times(Swell(0.9f)),
            Repeat(9, i => Noise(0.03f, i).Times(Decay(0.006f)).Times(0.8f).At(0.1f * i + 0.05f * Synth.Chance(i))))),
        new("gasp", Effect, () =>
            Mix(Noise(0.3f, 3).Band(Line((0, 900), (0.3f, 1900)), 0.7f).Times(Swell(0.3f)).Times(0.7f), Squeak(900, 1300, 0.2f).At(0.35f))),
        new("trolls", Effect, () =>
            Repeat(3, i => Throat(0.3f, Line((0, 90 + 40 * i), (0.3f, 70 + 40 * i)), Always(450 + 100 * i), Always(1000), 2300, 0.1f, 0.4f)
                .Times(Swell(0.3f)).At(0.24f * i))),
        new("fireflies", Effect,
            () => Repeat(4, i => Throat(0.35f, t => 520 + 70 * i + 30 * Sin(Tau * 7 * t), Always(700), Always(2000), 3200, 0.05f, 0.5f)
                .Times(Swell(0.35f)).Times(0.6f).At(0.15f * i))),
        new("whispers", Effect, () =>
            Repeat(7, i => Noise(0.14f, i + 5).Band(Always(1300 + 500 * (i % 3)), 0.9f).Times(Swell(0.14f)).At(0.17f * i)).Room(0.15f)));

    /// <summary>
    /// Starts one group of four chirps every 1.25 s, which is where the 0.8 groups a second come
    /// from: 26 s gives (int)20.8 = 20 groups. A group takes 0.22 s and Chance delays it by up to
    /// 0.4 s, so neighbouring groups can't run into each other, and the last is over by about 24.4
    /// s. Below 1.25 s there is no group at all. The chirps begin at 3900, 4100 or 4300 Hz by turns
    /// and end at 4000, so one group in three rises and the others fall.
    /// </summary>
    static float[] Crickets(float seconds) => Repeat((int)(seconds * 0.8f),
        i => Repeat(4, k => Squeak(3900 + 200 * (i % 3), 4000, 0.04f).Times(0.035f).At(0.06f * k)).At(i * 1.25f + 0.4f * Synth.Chance(i)));

    /// <summary>What takes a moment to happen still answers at once.</summary>
    static Recipe Prompt(string name, Func<float[]> make) =>
        new(name, Effect, () => Mix(Tone(0.07f, t => 330 + 4000 * t).Times(Decay(0.025f)).Times(0.6f), make()));

    /// <summary>
    /// Lays waves of 3 s end to end, so only whole waves fit: 30 s gives ten, while 31 s would also
    /// give ten and leave the last second silent. The 3 appears as divisor, noise length, last Line
    /// point, Swell length and spacing, and all of these must change together. The band climbs from
    /// 400 to 1100 Hz in 1.3 s and sinks again to 350. Chance varies the gain from 0.12 to 0.18, so
    /// the waves are not equally strong.
    /// </summary>
    static float[] Waves(float seconds) => Repeat((int)(seconds / 3), i =>
        Noise(3, i + 30).Band(Line((0, 400), (1.3f, 1100), (3, 350)), 0.5f).Times(Swell(3))
            .Times(0.12f + 0.06f * Synth.Chance(i)).At(3 * i));

    /// <summary>
    /// Two layers make the blow: a tone that drops from 160 Hz towards 70, already near 82 after
    /// 0.05 s, and a short burst of dull noise for the contact. Only the tone follows seconds, in
    /// length and in decay: Thud(0.2f) gives a 0.3 s tone with Decay(0.08f). The burst stays at
    /// 0.06 s, so small and large thuds share the same knock.
    /// </summary>
    static float[] Thud(float seconds) => Mix(
        Tone(seconds + 0.1f, t => 70 + 90 * Exp(-t * 40)).Times(Decay(seconds * 0.4f)),
        Noise(0.06f, 3).Low(900).Times(Decay(0.02f)).Times(0.6f));

    /// <summary>
    /// The pitch moves in a straight line between from and to, with a 5 percent wobble 13 times a
    /// second on top: halfway through Creak(0.9f, 90, 190, 1) it sways around 140 Hz by 7 either
    /// way. Falling creaks just pass a lower to. The glide divides by seconds, so that must be
    /// above zero. Callers pass different seeds so that the creaks don't all share one.
    /// </summary>
    static float[] Creak(float seconds, float from, float to, int seed) =>
        Throat(seconds, t => (from + (to - from) * t / seconds) * (1 + 0.05f * Sin(Tau * 13 * t)), Always(700), Always(1600), 2700, 0.05f,
            0.9f, seed).Times(Swell(seconds));

    /// <summary>
    /// One gliding tone under a swell, rising or falling with the order of from and to: Squeak(700,
    /// 1000, 0.16f) goes up, as the fridge opens, and Squeak(900, 600, 0.15f) goes down, as it
    /// shuts. The same seconds goes to Tone, Line and Swell, so that glide and envelope end
    /// together.
    /// </summary>
    static float[] Squeak(float from, float to, float seconds) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>Somebody says something in no language.</summary>
    static float[] Voice(float seconds, float from, float to, float open) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(open * 1.6f + 500), 2800, 0.05f).Times(Swell(seconds));

    /// <summary>Many of them, far away.</summary>
    static float[] Murmur(float seconds) => Repeat((int)(seconds * 5), i =>
        Voice(0.15f + 0.2f * Synth.Chance(i), 140 + 260 * Synth.Chance(i + 500), 130 + 240 * Synth.Chance(i + 900),
            400 + 400 * Synth.Chance(i + 70))
            .Times(0.5f * Synth.Chance(i + 40)).At(Synth.Chance(i + 200) * (seconds - 0.4f)));
}
