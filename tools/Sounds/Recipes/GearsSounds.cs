/*
 * Makes the effects of a game about wheels and the separate parts of one tune. Book holds the
 * effects, with Organ turning a list of note names into the two winning melodies. Tunes makes one
 * music recipe per instrument through Voice, which gives them all the same tempo and length, so
 * that they fit when played together.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GearsSounds
{
    /// <summary>
    /// In clonk the second knock is lower and weaker, 180 against 210 at 0.6 of the level, and
    /// starts 0.12 s later. In click the higher, longer ring enters at 0.07 s, while the first
    /// knock still sounds.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Gears/sounds",
        // A wheel finds its axle.
        new("click", Effect, () => Mix(
            Struck(900, 0.2f, (1, 1, 0.03f), (2.4f, 0.5f, 0.02f)), Struck(1350, 0.5f, (1, 1, 0.12f), (2.76f, 0.4f, 0.06f)).At(0.07f))),
        new("clonk", Effect, () =>
            Repeat(2, i => Struck(210 - 30 * i, 0.25f, (1, 1, 0.05f), (2.3f, 0.5f, 0.03f)).Times(1 - 0.4f * i).At(0.12f * i))),
        new("giggle", Effect, () => Repeat(3, i => Whistle(Line((0, 620 + 90 * i), (0.09f, 820 + 90 * i)), 0.09f).At(0.11f * i))),
        // Teeth that push one another from two sides.
        new("groan", Effect, () =>
            Throat(0.9f, Line((0, 150), (0.5f, 95), (0.9f, 70)), Line((0, 320), (0.9f, 420)), Always(900), 2200, 0.1f, 0.4f)
                .Times(Swell(0.9f))),
        new("wrench", Effect, () => Mix(Struck(1150, 0.9f, (1, 1, 0.25f), (2.76f, 0.5f, 0.12f), (5.4f, 0.2f, 0.05f)),
            Struck(1530, 0.7f, (1, 0.6f, 0.2f)).At(0.2f))),
        new("oil", Effect, () => Repeat(3, i => Tone(0.11f, t => 300 + 90 * i + 1800 * t).Times(Swell(0.11f)).At(0.14f * i))),
        // A barrel organ that is pleased with itself; the next machine waits until it has ended.
        new("win-1", Effect, () => Organ("C5 E5 G5 C6 G5 C6 E6 C6", 0.16f)),
        new("win-2", Effect, () => Organ("G5 E5 C5 E5 G5 A5 B5 C6", 0.16f)));

    /// <summary>One voice for each wheel that turns.</summary>
    public static readonly RecipeBook Tunes = new("src/Games/Gears/music",
        Voice(1, "bass .8 C3 - G2 - | C3 - G2 - | F2 - C3 - | G2 - D3 - | C3 - G2 - | A2 - E3 - | D3 - G2 - | C3 G2 C3 -"),
        Voice(2, "marimba .5 G3 C4+E4 - C4+E4 | - C4+E4 - C4+E4 | - A3+F4 - A3+F4 | - B3+F4 - B3+F4 | - C4+E4 - C4+E4 "
            + "| - C4+E4 - C4+E4 | - A3+F4 - B3+F4 | - C4+E4 C4+E4 -"),
        Voice(3, "whistle .35 G5:1.5 E5:.5 C5 E5 | G5:.5 A5:.5 G5:.5 E5:.5 G5:2 | A5:1.5 F5:.5 C5 F5 | B5:.5 A5:.5 G5:.5 F5:.5 D5:2 "
            + "| G5:1.5 E5:.5 C5 E5 | A5:.5 B5:.5 C6:.5 B5:.5 A5:2 | F5:.5 E5:.5 D5:.5 F5:.5 B4 D5 | C5:3 -"),
        Voice(4, "pluck .4 E4:.5 G4:.5 C5:.5 G4:.5 E4:.5 G4:.5 C5:.5 G4:.5 | E4:.5 G4:.5 C5:.5 G4:.5 E4:.5 G4:.5 C5:.5 G4:.5 "
            + "| F4:.5 A4:.5 C5:.5 A4:.5 F4:.5 A4:.5 C5:.5 A4:.5 | D4:.5 G4:.5 B4:.5 G4:.5 D4:.5 G4:.5 B4:.5 G4:.5 "
            + "| E4:.5 G4:.5 C5:.5 G4:.5 E4:.5 G4:.5 C5:.5 G4:.5 | E4:.5 A4:.5 C5:.5 A4:.5 E4:.5 A4:.5 C5:.5 A4:.5 "
            + "| F4:.5 A4:.5 D5:.5 A4:.5 G4:.5 B4:.5 D5:.5 B4:.5 | E4:.5 G4:.5 C5:.5 G4:.5 C5 -"),
        Voice(5, "bell .25 C6:4 | E6:2 G6:2 | F6:4 | D6:2 B5:2 | C6:4 | E6:2 C6:2 | D6:2 F6:2 | E6:1 G6:1 C6:2"));

    /// <summary>
    /// The 32 is eight bars of four beats, and each part adds up to that; a changed part must keep
    /// the sum to stay in step with the others. Inside this class the name Voice means this method,
    /// not the sound generator that FruitCatchSounds calls by the same name.
    /// </summary>
    static Recipe Voice(int number, string part) => new($"voice-{number}", SoundKind.Music, () => Tune(116, 32, part));

    /// <summary>
    /// The words go straight to Hz, so only plain note names work here, without rests or lengths.
    /// </summary>
    static float[] Organ(string notes, float apart)
    {
        string[] tune = notes.Split(' ');
        // Whistled notes last a tenth longer than their spacing and so run into each other, except
        // the last, which is held for 1.1 s. The marimba plays at steps 0, 4 and 8: with eight
        // notes 0.16 s apart, its closing C4 falls at 1.28 s, one step after the last note begins.
        return Mix(
            Repeat(tune.Length, i => Whistle(Hz(tune[i]), i == tune.Length - 1 ? 1.1f : apart * 1.1f).Times(0.5f).At(apart * i)),
            Repeat(tune.Length, i => Bell(Hz(tune[i]), 1.6f).Times(0.3f).At(apart * i)),
            Repeat(3, i => Marimba(Hz(i == 2 ? "C4" : "G3"), 1).Times(0.7f).At(apart * 4 * i))).Room(0.2f);
    }
}
