/*
 * Describes the sounds and the music of one game as two recipe books, each tied to an output path.
 * A recipe pairs a name and a kind with a function that builds the samples, so the sound itself is
 * designed in the lambdas. These layer short ingredients with Mix, weaken a layer with Times and
 * delay it with At. Recipes share no state, so one can change without touching the next.
 */
namespace Pao.Tools.Sounds;

/// <summary>A bedtime book: a musical box, paper that creaks, and snow that is soft.</summary>
static class LabyrinthSounds
{
    /// <summary>
    /// The wobbles in rolling run at 1 and 3 cycles a second over 2 seconds of noise, so both
    /// finish whole cycles; keep the length in whole seconds to hold that. Countdown uses a note's
    /// index as its start in seconds: C5 at 0, 1 and 2, then G5 at 3. In drop the tone falls from
    /// 620 to 180 within 0.4 seconds, and the thump waits for it at 0.42.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Labyrinth/sounds",
        new("rolling", Background, () => Noise(2, 3).Band(t => 260 + 60 * MathF.Sin(MathF.Tau * t), 1).Low(700)
            .Times(t => 0.7f + 0.3f * MathF.Sin(MathF.Tau * 3 * t))),
        new("bush", Effect, () =>
            Mix(Thump(95).Times(0.6f), Noise(0.5f, 4).Band(Line((0, 2600), (0.5f, 700)), 0.9f).Times(Decay(0.14f)).Times(0.7f))),
        new("creak", Effect, () => Mix(Noise(0.3f, 6).Band(Line((0, 900), (0.3f, 1900)), 1.6f).Times(Swell(0.3f)), Wood(240).Times(0.25f))),
        new("sniff", Effect, () => Mix(Noise(1, 8).Band(Line((0, 500), (0.8f, 1900), (1, 1500)), 1.2f).Times(Swell(1)),
            Tone(0.9f, Line((0, 150), (0.9f, 260))).Times(Swell(0.9f)).Times(0.25f))),
        new("switch", Effect, () => Mix(Wood(900), Wood(520).At(0.06f))),
        new("countdown", Effect,
            () => Mix([.. "C5 C5 C5 G5".Split(' ').Select((note, i) => Mix(Pluck(Hz(note), 0.8f, 0.7f), Wood(700).Times(0.4f)).At(i))])),

        // Down the hole, a bite, and out with it.
        new("drop", Effect, () => Mix(Tone(0.4f, t => 620 - 1100 * t).Times(Swell(0.4f)).Times(0.5f), Thump(80).At(0.42f),
            Noise(0.12f, 2).Band(1800, 1).Times(Decay(0.03f)).At(0.5f),
            Throat(0.4f, Line((0, 260), (0.4f, 150)), Line((0, 500), (0.15f, 950), (0.4f, 600)), Always(1500), 3000, 0.2f)
                .Times(Swell(0.4f)).At(0.68f))),
        new("attach", Effect, () => Mix(Whoosh(0.7f, 500, 2400).Times(0.7f), Thump(70).Times(1.2f).At(0.75f),
            Tone(0.2f, t => 300 + 1400 * t).Times(Decay(0.07f)).At(0.85f))),
        new("bells", Effect, () =>
            Mix(SleighBells(0.5f, 1), SleighBells(0.5f, 2).At(0.4f), SleighBells(0.5f, 3).At(0.8f), SleighBells(0.5f, 4).At(1.2f))));

    /// <summary>
    /// At 84 beats a minute, 48 beats are 16 bars of three and last about 34 seconds. Both voices
    /// add up to 48, so a changed note length has to be made up within its bar.
    /// </summary>
    public static readonly RecipeBook Lullaby = new("src/Games/Labyrinth/music",
        new Recipe("labyrinth", SoundKind.Music, () => Tune(84, 48, """
            bell  .5  E5 G5 C6 | B5:2 G5 | A5 F5 A5 | G5:3 | F5 A5 D6 | C6:2 A5 | G5 B5 A5 | G5:3 | E5 G5 C6 | B5:2 G5 | A5 C6 E6 | D6:3
                | C6 A5 F5 | E5:2 G5 | D5 F5 B4 | C5:3
            pluck .4  C4 G4 E4 | E4 G4 B4 | F4 A4 C5 | C4 E4 G4 | D4 F4 A4 | F4 A4 C5 | G3 D4 F4 | C4 E4 G4 | C4 G4 E4 | E4 G4 B4
                | F4 A4 C5 | G3 D4 B4 | F4 A4 C5 | C4 E4 G4 | G3 D4 F4 | C4 E4 G4
            """).LoopInRoom(0.2f)));
}
