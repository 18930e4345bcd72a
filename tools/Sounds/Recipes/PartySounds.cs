/*
 * Builds the sounds of the party room: doors and lamps, cake, band instruments, tricks, night
 * birds, three sung songs and the murmur of the guests. Recipes hold lambdas, so samples are
 * computed only when one is called. Small helpers such as Drum, Bite and Creak make the raw
 * material, which the recipes delay, weigh and mix. The drum, tuba and bass all keep to Beat,
 * while the songs made by Sung take their tempo from the song itself. Murmur supplies one guest at
 * a time for the long recording in Guests.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class PartySounds
{
    /// <summary>Seconds between the beats of everything that the band plays.</summary>
    const float Beat = 0.4f;

    /// <summary>
    /// Book reads this array while it is being initialised, so it must be declared first. The
    /// position becomes the name: "lamp-1" is C5 and "lamp-6" is C6.
    /// </summary>
    static readonly string[] lanterns = ["C5", "D5", "E5", "G5", "A5", "C6"];

    /// <summary>
    /// The "drum", "tuba" and "bass" patterns each span four beats, 1.6 s, so a change to one
    /// length breaks the match. In "drum" the first four snares fall between the beats, at 0.2,
    /// 0.6, 1.0 and 1.4 s; the last two add a quick fill at 2.25 and 2.75 beats, which is 0.9 and
    /// 1.1 s. The band texts of the songs must fill the beats passed to Sung: the waltz has 24,
    /// eight bars of three.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Party/sounds",
    [
        new("speaker", Effect, () => Mix(Tone(0.16f, Line((0, 90), (0.16f, 60))).Times(Decay(0.08f)),
            Voice(0.3f, 190, 260, 500, 1100).At(0.12f))),
        new("door-opens", Effect,
            () => Mix(Wood(420), Creak(0.4f, 70, 150).At(0.06f).Times(0.6f), Bell(Hz("E6"), 0.8f).Times(0.35f).At(0.1f)).Room(0.15f)),
        new("door-shuts", Effect, () => Mix(Thump(85).At(0.25f), Wood(300).At(0.25f), Creak(0.25f, 130, 80).Times(0.4f)).Room(0.2f)),

        new("bear", Effect, () => Mix(Wood(700),
            Throat(0.5f, Line((0, 150), (0.5f, 95)), Line((0, 420), (0.25f, 760), (0.5f, 420)), Always(1050), 2100, 0.08f, 0.1f)
                .Times(Swell(0.5f)).Full().At(0.06f))),
        .. lanterns.Select((note, i) => new Recipe($"lamp-{i + 1}", Effect,
            () => Mix(Wood(900).Times(0.5f), Bell(Hz(note), 1.1f), Marimba(Hz(note), 0.8f).Times(0.5f)).Room(0.2f))),

        // The cake and who is after it.
        new("cake-served", Effect, () => Mix(Repeat(4, i => Bell(Hz(((string[])["C5", "E5", "G5", "C6"])[i]), 1).Times(0.6f).At(0.09f * i)),
            Whoosh(0.5f, 800, 2400).Times(0.3f)).Room(0.2f)),
        new("cake-bite", Effect,
            () => Mix(Whoosh(0.16f, 600, 1700).Times(0.4f), Repeat(4, i => Bite(i).Times(1 - 0.18f * i).At(0.12f + 0.17f * i)))),
        new("cake-burp", Effect, () => Mix(Bite(2), Throat(0.7f, Line((0, 75), (0.25f, 120), (0.7f, 62)),
            Line((0, 350), (0.2f, 800), (0.7f, 420)), Always(1000), 1900, 0.08f, 0.12f)
            .Shape((0, 0), (0.05f, 1), (0.5f, 0.8f), (0.7f, 0)).Full().At(0.3f)).Room(0.15f)),
        new("cloth", Effect, () => Whoosh(0.35f, 700, 1900)),
        new("badger", Effect, () => Mix(Voice(0.16f, 330, 380, 500, 1500), Voice(0.16f, 350, 300, 500, 1500).At(0.2f),
            Repeat(3, i => Bite(i + 5).Times(0.6f).At(0.6f + 0.2f * i)))),

        // The band.
        new("drum", Effect, () => Mix(Repeat(4, i => Drum(i % 2 == 0 ? 62 : 80).At(Beat * i)),
            Repeat(6, i => Snare(i).Times(0.45f).At(Beat * (i < 4 ? i + 0.5f : 2.25f + 0.5f * (i - 4))))).Room(0.12f)),
        new("cymbal", Effect, () => Mix(Wood(520).Times(0.4f), Mix(Noise(1.5f).High(4200).Times(Decay(0.42f)).Times(0.7f),
            Struck(2300, 1.4f, (1, 0.2f, 0.4f), (1.47f, 0.2f, 0.3f), (2.09f, 0.2f, 0.25f)), Drum(70)).At(0.18f))),
        new("tuba", Effect, () => Brass(("C3", 1), ("G2", 1), ("C3", 0.5f), ("E3", 0.5f), ("G2", 1)).Room(0.15f)),
        new("tuba-blocked", Effect, () => Mix(Brass(("G2", 1.6f)).Low(500), Tone(0.1f, t => 300 + 7000 * t).Times(Decay(0.03f)).At(0.7f))),
        new("duck", Effect, () => Repeat(3, i => Throat(0.16f, Line((0, 330), (0.16f, 260)), Always(950), Always(1700), 2700, 0.05f, 0.15f)
            .Times(Swell(0.16f)).Full().Times(1 - 0.2f * i).At(0.24f * i))),
        new("bass", Effect, () =>
            Repeat(4, i => Pluck(Hz(((string[])["C3", "E3", "G3", "A3"])[i]), 0.7f, 0.25f, i + 1).At(Beat * i)).Room(0.12f)),
        new("bass-slides", Effect,
            () => Mix(Throat(0.8f, Line((0, 130), (0.4f, 392), (0.8f, 130)), Always(500), Always(1100), 2300, 0.02f).Times(Swell(0.8f))
                .Full().Times(0.7f), Pluck(Hz("G2"), 0.3f, 0.3f).Times(0.6f), Pluck(Hz("C3"), 1, 0.3f).At(0.85f)).Room(0.12f)),

        // Tricks.
        new("cups-shuffle", Effect,
            () => Repeat(8, i => Mix(Wood(600 + 70 * (i % 3)), Whoosh(0.12f, 900, 1500).Times(0.35f)).At(0.15f * i))),
        new("cups-lift", Effect, () => Repeat(3, i =>
            Mix(Tone(0.12f, t => 320 + 90 * i + 3500 * t).Times(Decay(0.04f)), Wood(500 + 60 * i).Times(0.6f).At(0.85f)).At(0.15f * i))),
        new("ta-da", Effect, () => Mix(Snare(1), Repeat(3, i => Bell(Hz(((string[])["G5", "C6", "E6"])[i]), 1.1f).Times(0.5f).At(0.12f)),
            Brass(("C4", 0.4f), ("C4", 1.4f)).Times(0.4f)).Room(0.2f)),
        new("curtains", Effect, () =>
            Mix(Whoosh(0.35f, 900, 2200), Repeat(5, i => Struck(1900 + 500 * Chance(i), 0.06f, (1, 1, 0.012f)).Times(0.1f).At(0.05f * i)))),
        new("hat", Effect, () =>
            Mix(Tone(0.14f, t => 260 + 2600 * t).Times(Decay(0.05f)), Voice(0.5f, 180, 150, 420, 820).At(0.3f)).Room(0.1f)),
        new("wig", Effect, () =>
            Mix(Tone(0.14f, t => 420 + 3600 * t).Times(Decay(0.05f)), Voice(0.6f, 420, 620, 620, 1350).At(0.3f)).Room(0.1f)),
        new("sheet-giggles", Effect,
            () => Repeat(6, i => Voice(0.11f, 430 + 40 * (i % 2), 360, 500, 1500).Times(1 - 0.1f * i).At(0.14f * i)).Low(1300)),
        new("sheet-crows", Effect, () =>
            Mix(Voice(0.14f, 380, 430, 600, 1300), Voice(0.14f, 430, 470, 500, 1600).At(0.2f), Voice(0.7f, 620, 420, 550, 1400).At(0.4f))
                .Low(1500)),
        new("shutters", Effect, () => Mix(Creak(0.2f, 120, 190).Times(0.4f), Wood(380).At(0.18f), Wood(430).At(0.22f)).Low(2500)),
        new("hush", Effect, () => Mix(Voice(0.2f, 200, 170, 450, 900).Times(0.7f),
            Noise(1).Band(Line((0, 3300), (1, 2700)), 1.4f).Shape((0, 0), (0.08f, 1), (0.7f, 0.8f), (1, 0)).At(0.25f)).Low(5000)),
        new("neighbour-sings", Effect, () => Repeat(6, i => Voice(0.33f, Hz(((string[])["C4", "E4", "G4", "E4", "F4", "C4"])[i]),
            Hz(((string[])["C4", "E4", "G4", "E4", "F4", "C4"])[i]), 650, 1150).At(0.37f * i)).Low(2200).Room(0.2f)),

        new("sparrows", Background, () =>
            Mix(Repeat(9, i => Chirp(i).Times(0.4f + 0.4f * Chance(i)).At(0.85f * i * (0.7f + 0.3f * Chance(i + 30)))), new float[430_000])
                .Room(0.3f)),
        new("crickets", Background,
            () => Mix(Repeat(12, i => Repeat(3, k => Tone(0.04f, Always(3900 + 60 * (i % 3))).Times(Swell(0.04f)).At(0.055f * k))
                .Times(0.5f).At(0.7f * i)), new float[430_000]).Low(6000)),

        // Those who were to tidy up.
        Sung("sweepers-waltz", 24, """
            pluck   .3  - C4+E4 C4+E4 | - C4+E4 C4+E4 | - C4+E4 C4+E4 | - C4+E4 C4+E4 | - D4+F4 D4+F4 | - B3+F4 B3+F4 | - C4+E4 C4+E4
                | E4 G4 C5
            bass    .7  C3:3 | G2:3 | C3:3 | G2:3 | F2:3 | G2:3 | C3:3 | C3 G2 C3
            whistle .16 -:21 | C6 D6 C6
            """),
        Sung("dust-polka", 32, """
            pluck  .3  - C4+E4 - C4+E4 | - D4+F4 - B3+G4 | - C4+E4 - C4+E4 | - D4+F4 - C4+E4 | - C4+F4 - C4+F4 | - C4+E4 - C4+E4
                | - D4+F4 - B3+F4 | - C4+E4 C4+E4 -
            bass   .7  C3 - G2 - | D3 - G2 - | C3 - G2 - | G2 - C3 - | F2 - C3 - | C3 - G2 - | D3 - G2 - | C3 - C3 -
            drum   .5  C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 - | C3 - C3 -
            shaker .25 - C3 - C3 | - C3 - C3 | - C3 - C3 | - C3 - C3 | - C3 - C3 | - C3 - C3 | - C3 - C3 | - C3 C3 -
            """),
        Sung("hair-disco", 32, """
            marimba .25 A4:.5 C5:.5 E5 - C5 | D5:.5 C5:.5 A4 - - | A4:.5 C5:.5 E5 - C5 | D5 - A4 - | A4:.5 C5:.5 E5 - C5
                | D5:.5 C5:.5 A4 - - | G4:.5 C5:.5 E5 - C5 | A4 C5 E5 A5
            bass    .8  A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 | F2:.5 F3:.5 F2:.5 F3:.5 A2:.5 A3:.5 A2:.5 A3:.5
                | A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 | D3:.5 D3:.5 D3:.5 D3:.5 A2:.5 A3:.5 A2:.5 A3:.5
                | A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 A2:.5 A3:.5 | F2:.5 F3:.5 F2:.5 F3:.5 A2:.5 A3:.5 A2:.5 A3:.5
                | C3:.5 C3:.5 C3:.5 C3:.5 G2:.5 G2:.5 G2:.5 G2:.5 | A2:.5 A3:.5 A2:.5 A3:.5 A2:2
            drum    .7  C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 -
            shaker  .3  -:.5 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3 C3:1.5
            """),
    ]);

    /// <summary>Those who are still here, in every corner.</summary>
    public static readonly RecipeBook Guests = new("src/Rooms/Party/music",
        new Recipe("murmur", SoundKind.Music, () => Mix(
            [.. Enumerable.Range(0, 60).Select(Murmur),
                .. Enumerable.Range(0, 7).Select(i => Bell(2100 + 500 * Chance(i), 0.7f).Times(0.12f).At(1 + 22 * Chance(i + 80))),
                new float[24 * Rate]])[..(24 * Rate)].LoopInRoom(0.35f)));

    /// <summary>The song of that name, with a band behind the voice.</summary>
    static Recipe Sung(string name, float beats, string band) => new(name, Effect with { IsShort = false }, () =>
    {
        // Exactly one song must bear the recipe's name, otherwise Single throws while rendering.
        // Unlike the choir of the moles, the song keeps its own Character as the singer.
        Song song = Song.FindAll().Single(song => song.Name == name);
        // Neither part is delayed, so the band text counts its beats from the very start of the
        // recording. Sharing the song's tempo keeps both in step: at 120 beats a minute, 24 beats
        // would take 12 s.
        return Mix(Singer.Sing(song).Full().Doubled(), Tune(song.BeatsPerMinute, beats, band).Full().Times(0.6f)).Room(0.1f);
    });

    /// <summary>
    /// Each guest says two to four syllables, by the remainder of the number: guest 4 says three.
    /// The longest phrase lasts 3 * 0.22 + 0.2 = 0.86 s. Even with a Chance of 1 it would start at
    /// 22.5 s and end at 23.36, inside the 24 s that Guests cuts out.
    /// </summary>
    static float[] Murmur(int guest) => Repeat(2 + guest % 3, i =>
    {
        // Chance(guest) stays the same through the phrase and gives the guest a voice of their
        // own; the smaller part with guest + i moves the pitch from syllable to syllable.
        float pitch = 110 + 150 * Chance(guest) + 30 * Chance(guest + i);
        // The pitch sinks by 8 percent within a syllable, from 200 to 184 Hz for example.
        // Syllables of 0.2 s every 0.22 s leave a short gap. The filter, loudness and starting
        // time after Repeat apply to the phrase as a whole.
        return Voice(0.2f, pitch, pitch * 0.92f, 380 + 300 * Chance(i + guest), 900 + 700 * Chance(i * 3 + guest)).At(0.22f * i);
    }).Low(900).Times(0.2f + 0.3f * Chance(guest + 7)).At(22.5f * Chance(guest + 200));

    /// <summary>
    /// Plays the notes one after another in the order given, with lengths in beats, not seconds.
    /// The tuba's 1, 1, 0.5, 0.5 and 1 start at 0, 0.4, 0.8, 1.0 and 1.2 s.
    /// </summary>
    static float[] Brass(params (string Note, float Beats)[] notes)
    {
        float at = 0;
        List<float[]> sounds = [];
        foreach ((string note, float beats) in notes)
        {
            // The last 8 percent of each note is left silent, so that repeated notes are heard
            // apart: one beat sounds for 0.368 s of its 0.4.
            float seconds = beats * Beat * 0.92f;
            // The opening takes a fixed 0.06 s, whatever the length. A note must last longer than
            // that, about a sixth of a beat, or the points of the curve would no longer be in
            // rising order.
            sounds.Add(Throat(seconds, Always(Hz(note)), Line((0, 250), (0.06f, 620), (seconds, 480)), Always(1150), 2000, 0.02f)
                .Shape((0, 0), (0.03f, 1), (seconds * 0.8f, 0.75f), (seconds, 0)).Full().At(at));
            // Moves on by the whole beat, not by the shortened sounding time; otherwise each note
            // would come earlier than the last and the tuba would run ahead of the drum.
            at += beats * Beat;
        }
        return Mix([.. sounds]);
    }

    /// <summary>
    /// The pitch drops quickly to the one given: for 62 it starts at 192 Hz and is near 66 after a
    /// tenth of a second. That fall makes the blow.
    /// </summary>
    static float[] Drum(float pitch) => Tone(0.3f, t => pitch + 130 * Exp(-t * 35)).Times(Decay(0.09f));

    /// <summary>
    /// Callers count from 0, and the noise seeds from 1. The seed changes only the noise; the band
    /// stays at 2600.
    /// </summary>
    static float[] Snare(int seed) => Noise(0.14f, seed + 1).Band(2600, 0.7f).Times(Decay(0.035f));

    /// <summary>
    /// Here the seed moves the centre of the band as well as the noise, so bites in a row differ.
    /// The badger starts at 5 to stay clear of the seeds 0 to 3 in "cake-bite".
    /// </summary>
    static float[] Bite(int seed) => Noise(0.12f, seed + 1).Band(900 + 500 * Chance(seed), 1.2f).Times(Decay(0.03f));

    /// <summary>
    /// The direction tells the movement: the door opens from 70 up to 150 and shuts from 130 down
    /// to 80. It must last longer than 0.05 s, so that the point at 80 percent comes after the one
    /// at 0.04 s.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(640), Always(1350), 2300, 0.02f, 0.25f)
            .Shape((0, 0), (0.04f, 0.8f), (seconds * 0.8f, 1), (seconds, 0)).Full();

    /// <summary>
    /// Even numbers chirp twice, odd ones three times. The starting pitch depends on the bird
    /// alone, so its notes are alike, each falling to 2700 Hz. With 0.07 s of sound every 0.12 s,
    /// three notes take 0.31 s.
    /// </summary>
    static float[] Chirp(int bird) =>
        Repeat(2 + bird % 2, i => Tone(0.07f, Line((0, 3300 + 500 * Chance(bird)), (0.07f, 2700))).Times(Swell(0.07f)).At(0.12f * i));
}
