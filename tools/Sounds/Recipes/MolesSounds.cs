/*
 * Builds the sounds of the moles game: one sung note per mole, small earthy effects, a band piece
 * and three songs for a choir. Each recipe holds a lambda, so samples are computed only when it is
 * called. The notes, the closing chord and the applause share Sing, and the digging sounds share
 * Crumbs. Choir looks a song up by name, has OneOf render it once per singer and lays a band
 * written in text underneath.
 */
namespace Pao.Tools.Sounds;

/// <summary>Seven moles with one note each, of a scale in which no two disagree, and what they sing together in the end.</summary>
static class MolesSounds
{
    /// <summary>
    /// This must stay above Book: static fields are initialised from top to bottom, and Book walks
    /// through the array at once. The position gives the name, from "note-1" for F4 to "note-7" for
    /// G5, so a new order changes which note a name plays.
    /// </summary>
    static readonly string[] scale = ["F4", "G4", "A4", "C5", "D5", "F5", "G5"];

    /// <summary>
    /// In "end" each voice starts 0.12 s later and is 0.12 s shorter, so all four stop together:
    /// the last starts at 0.36 and lasts 0.94, which makes 1.3 s like the first. "countdown" places
    /// its three strokes on whole seconds. The beats given to a Choir must match its band text, as
    /// with 48 for twelve bars of four in "little-star".
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Moles/sounds",
    [
        .. scale.Select((note, i) =>
            new Recipe($"note-{i + 1}", Effect, () => Mix(Sing(Hz(note), 0.75f), Marimba(Hz(note), 0.8f).Times(0.5f)).Room(0.2f))),

        new("up", Background, () => Mix(Tone(0.12f, t => 240 + 2600 * t).Times(Decay(0.05f)), Crumbs(0.2f, 3))),
        new("grumble", Background,
            () => Mix(Voice(0.22f, 190, 150, 380, 800), Voice(0.3f, 160, 120, 350, 760).At(0.25f), Crumbs(0.25f, 5).At(0.4f))),
        new("soil", Background, () => Mix(Thump(150).Times(0.7f), Crumbs(0.3f, 8))),
        new("hat", Effect, () => Mix(Tone(0.16f, t => 300 + 3200 * t).Times(Decay(0.08f)), Whoosh(0.4f, 500, 1900).Times(0.5f).At(0.05f))),

        new("countdown", Effect, () => Repeat(3, i => Mix(Wood(620), Marimba(Hz("C4"), 0.6f)).At(i)).Room(0.1f)),
        new("begin", Effect, () =>
            Mix(Marimba(Hz("F4"), 0.8f), Marimba(Hz("A4"), 0.8f), Marimba(Hz("C5"), 0.8f), Bell(Hz("F5"), 1).Times(0.4f)).Room(0.15f)),
        new("end", Effect, () =>
            Mix(Repeat(4, i => Sing(Hz(((string[])["F4", "A4", "C5", "F5"])[i]), 1.3f - 0.12f * i).At(0.12f * i))).Room(0.3f)),
        new("count", Background, () => Mix(Wood(540), Tone(0.08f, t => 500 + 2500 * t).Times(Decay(0.04f)))),
        new("applause", Effect, () => Mix(
            Repeat(90, i => Noise(0.05f, i + 1).Band(900 + 900 * Chance(i), 1.5f).Times(Decay(0.012f)).Times(0.5f + Chance(i + 9))
                .At(2.2f * Chance(i + 200))),
            Sing(Hz("C5"), 0.5f).Times(0.5f).At(0.5f), Sing(Hz("F5"), 0.7f).Times(0.5f).At(1)).Room(0.2f)),
        new("giggle", Effect, () => Repeat(5, i => Voice(0.12f, 420 - 20 * i, 330 - 20 * i, 500, 1500).At(0.16f * i))),

        new("band", SoundKind.Music, () => Tune(116, 32, """
            bass    .8  F2 - C3 - | F2 - A2 - | D3 - A2 - | D3 - C3 - | F2 - C3 - | F2 - A2 - | D3 - A2 - | D3 C3 A2 G2
            pluck   .3  - A3+C4 - A3+C4 | - A3+C4 - A3+C4 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - A3+C4 - A3+C4 | - A3+C4 - A3+C4
                | - F3+A3 - F3+A3 | - F3+A3 - -
            shaker  .25 C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
                | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
                | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3 C3 C3 -
            """)),

        Choir("little-star", 48, """
            accordion .25 C4+E4:4 | F4+A4:2 E4+G4:2 | A3+F4:2 C4+E4:2 | B3+G4:2 C4+E4:2 | E4+G4:2 D4+F4:2 | C4+E4:2 B3+D4:2
                | E4+G4:2 D4+F4:2 | C4+E4:2 B3+D4:2 | C4+E4:4 | F4+A4:2 E4+G4:2 | A3+F4:2 C4+E4:2 | B3+G4:2 C4+E4:2
            bass .7 C3 - G2 - | F2 - C3 - | F2 - C3 - | G2 - C3 - | C3 - G2 - | C3 - G2 - | C3 - G2 - | C3 - G2 - | C3 - G2 - | F2 - C3 -
                | F2 - C3 - | G2 - C3 -
            bell .1 C6 - - - | - - G5 - | - - - - | - - C6 - | E6 - - - | - - D6 - | E6 - - - | - - D6 - | C6 - - - | - - G5 - | - - - -
                | - - C6 -
            """),
        Choir("brother-jakob", 32, """
            pluck .3 - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3
                | - E3+Bb3 - F3+A3 | - E3+Bb3 - F3+A3
            bass .7 F2 - C3 - | F2 - C3 - | F2 - C3 - | F2 - C3 - | F2 - C3 - | F2 - C3 - | F2 C3 F2 - | F2 C3 F2 -
            bell .25 - - - - | - - - - | - - - - | - - - - | - - - - | - - - - | F5 C5 F5 - | F5 C5 F5 -
            """),
        Choir("sleeping-bear", 48, """
            pluck .3 - F3+A3 - F3+A3 | - E3+Bb3 - E3+Bb3 | - F3+A3 - E3+Bb3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - E3+Bb3 - E3+Bb3
                | - E3+Bb3 - E3+Bb3 | - F3+A3 - F3+A3 | - F3+A3 - F3+A3 | - E3+Bb3 - E3+Bb3 | - F3+A3 - E3+Bb3 | - F3+A3 F3+A3 -
            bass .8 F2 - C3 - | G2 - C3 - | F2 - C3 - | F2 - C3 - | F2 - C3 - | G2 - C3 - | C3 - G2 - | F2 - C3 - | F2 - C3 - | G2 - C3 -
                | F2 - C3 - | F2 C3 F2 -
            """),
    ]);

    /// <summary>Everybody sings the song of that name, the deepest an octave lower, with a small band.</summary>
    static Recipe Choir(string name, float beats, string band) => new(name, Effect with { IsShort = false }, () =>
    {
        // The recipe's name is also the key of the song. Single throws if no song or more than one
        // has it, and does so when the recipe is rendered, not when Book is built.
        Song song = Song.FindAll().Single(song => song.Name == name);
        // Half the frequency is one octave down, so 440 Hz becomes 220. The copies made by "with"
        // leave the first song as it was, which the two higher singers still need.
        Song low = song with { Lines =
            [.. song.Lines.Select(line => line with { Notes = [.. line.Notes.Select(note => note with { Hertz = note.Hertz / 2 })] })] };
        // The second and third singers enter 20 and 15 ms late, so that the voices do not start as
        // one. The band takes its tempo from the song, or the two would drift apart.
        return Mix(
            OneOf(song, "pytt"), OneOf(song, "nuli").Times(0.7f).At(0.02f), OneOf(low, "eldur").Times(0.7f).At(0.015f),
            Tune(song.BeatsPerMinute, beats, band).Full().Times(0.6f)).Room(0.25f);
    });

    /// <summary>
    /// The given singer replaces the song's own Character in a copy, so one song can be passed in
    /// again for the next voice.
    /// </summary>
    public static float[] OneOf(Song song, string singer) => Singer.Sing(song with { Character = singer }).Full().Doubled();

    /// <summary>A small round "o".</summary>
    public static float[] Sing(float pitch, float seconds) =>
        Throat(seconds, t => pitch * (1 + 0.007f * MathF.Min(1, t * 3) * MathF.Sin(35 * t)), Line((0, 420), (0.12f, 720)),
            Always(1150), 2700, 0.02f)
            .Times(t => MathF.Min(1, t * 25) * MathF.Min(1, (seconds - t) * 6)).Full();

    /// <summary>
    /// Nine grains of 0.03 s are strewn over the time. Colour uses Chance at seed + i and place
    /// uses seed * 7 + i; with seed 0 both would be the same index, and colour would follow place.
    /// Only the starts are scaled by seconds, so a late grain can ring a little beyond.
    /// </summary>
    static float[] Crumbs(float seconds, int seed) =>
        Repeat(9, i => Noise(0.03f, seed + i).Band(500 + 900 * Chance(seed + i), 2).Times(Decay(0.01f)).Times(0.6f)
            .At(seconds * Chance(seed * 7 + i)));
}
