/*
 * Builds the sounds of a meadow: its animals and plants, a tea party with dances, two long
 * backgrounds for morning and evening, and a picnic tune. Effects lean on the private builders at
 * the end of the class, which turn a pitch, a length or a note name into samples. Voices are made
 * by Throat with a glide and an outline of loudness, and knocks and water by tones whose pitch
 * moves quickly. One sound borrows the singing voice of MolesSounds, so a change there is heard
 * here too.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Several builders call Room themselves and several leave it to the recipe. Pipe and Flower
/// already have theirs, so their recipes add none; Hoo, Croak and Squeak come dry and can be mixed
/// first and placed in one room together.
/// </summary>
static class MeadowSounds
{
    /// <summary>
    /// In mole-chord later voices are shorter by just the 0.18 seconds they wait, so all three stop
    /// at 1.3. Balloon-flies squares the time inside its sine, which speeds the wobble from 1.1 to
    /// 1.9 cycles a second over 4 seconds. Teapot-dance has 16 beats at 150 a minute, 6.4 seconds,
    /// and its shape reaches zero there; a new tempo needs new points. The wind in morning swells
    /// in cycles of 6 seconds, so its 12 seconds begin and end in silence.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Meadow/sounds",
        new("bee-loops", Effect, () => Throat(1, Line((0, 210), (0.5f, 330), (1, 200)), Always(600), Always(1500), 2800, 0.05f, 0.4f)
            .Times(Swell(1))),
        new("bee-naps", Effect, () => Mix(
            Throat(0.4f, Line((0, 210), (0.4f, 90)), Always(600), Always(1400), 2600, 0.05f, 0.4f).Times(Swell(0.4f)),
            Throat(0.8f, Always(80), Always(450), Always(1000), 2500, 0.5f, 0.8f).Times(Swell(0.8f)).At(0.6f),
            Throat(0.4f, Line((0, 120), (0.4f, 240)), Always(600), Always(1500), 2800, 0.05f, 0.4f).Times(Swell(0.4f)).At(1.5f))),
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),
        new("sun-down", Effect, () => Slide(0.75f, 1100, 330).Room(0.2f)),
        new("sun-up", Effect, () => Mix(Slide(0.9f, 330, 1250), Chime(0.1f, "C6", "E6", "G6").Times(0.4f).At(0.85f)).Room(0.2f)),
        new("sheep", Effect, () => Baa(0.85f, 300, 720, 2900).Room(0.2f)),
        new("sheep-sneeze", Effect, () => Mix(
            Throat(0.5f, Line((0, 260), (0.5f, 420)), Line((0, 500), (0.5f, 850)), Always(1600), 2900, 0.2f)
                .Shape((0, 0), (0.4f, 0.6f), (0.5f, 0)).Full().Times(0.5f),
            Noise(0.3f).Band(Line((0, 3200), (0.3f, 1100)), 1).Low(4500).Shape((0, 0), (0.03f, 1), (0.3f, 0)).At(0.72f),
            Throat(0.26f, Line((0, 520), (0.26f, 260)), Always(600), Always(1900), 2900, 0.2f).Shape((0, 0), (0.03f, 1), (0.26f, 0)).Full()
                .Times(0.7f).At(0.76f)).Room(0.15f)),
        new("rain", Background, () => Repeat(46, i => Tone(0.05f, t => (900 + 1500 * Chance(i)) * (1 + 4 * t)).Times(Decay(0.012f))
            .Times(0.3f + 0.7f * Chance(i + 60)).At(0.042f * (i + Chance(i + 120)))).Room(0.2f)),
        new("rainbow", Effect, () => Chime(0.09f, "C5", "D5", "E5", "G5", "A5", "C6", "E6").Room(0.35f)),

        new("trunk-knock", Effect,
            () => Repeat(2, i => Struck(230 + 20 * i, 0.2f, (1, 1, 0.035f), (2.3f, 0.4f, 0.015f)).At(0.16f * i)).Room(0.2f)),
        new("trunk-hm", Effect, () => Throat(0.6f, Line((0, 95), (0.3f, 85), (0.6f, 135)), Always(320), Always(700), 1500, 0.04f)
            .Shape((0, 0), (0.08f, 1), (0.45f, 0.8f), (0.6f, 0)).Full().Room(0.2f)),
        new("trunk-laugh", Effect, () => Repeat(5,
            i => Throat(0.2f, Line((0, 150 - 8 * i), (0.2f, 115 - 8 * i)), Always(520), Always(950), 1800, 0.1f)
            .Shape((0, 0), (0.03f, 1), (0.12f, 0.7f), (0.2f, 0)).Full().Times(1 - 0.1f * i).At(0.3f * i)).Room(0.2f)),
        new("rubber", Effect, () => Tone(0.6f, Line((0, 180), (0.2f, 420), (0.35f, 240), (0.5f, 330), (0.6f, 300)))
            .Shape((0, 0), (0.03f, 1), (0.6f, 0))),
        new("owl", Effect, () => Mix(Hoo(0.2f, 350, 380), Hoo(0.5f, 400, 320).At(0.3f)).Room(0.3f)),
        new("owl-grumbles", Effect,
            () => Mix(Hoo(0.16f, 300, 240), Hoo(0.16f, 280, 220).At(0.2f), Hoo(0.16f, 300, 230).At(0.38f), Hoo(0.45f, 240, 150).At(0.58f))
                .Room(0.2f)),
        new("leaves", Background, () => Repeat(44, i => Noise(0.08f, i + 1).Band(1700 + 2300 * Chance(i), 1.5f).Times(Decay(0.018f))
            .Times(Sin(PI * (i + 3) / 50) * (0.4f + 0.6f * Chance(i + 50))).At(0.02f * (i + 2 * Chance(i + 100)))).Low(5000)),
        new("elephant", Effect, () => Throat(1.1f, Line((0, 330), (0.12f, 560), (0.5f, 620), (0.8f, 540), (1.1f, 360)),
            Line((0, 600), (0.2f, 1100), (1.1f, 700)),
            Always(2100), 3300, 0.12f, 0.1f).Shape((0, 0), (0.06f, 1), (0.8f, 0.8f), (1.1f, 0)).Room(0.25f)),
        new("tortoise", Effect,
            () => Throat(1.5f, t => 430 + 260 * Sin(PI * t / 1.5f) + 14 * Sin(Tau * 7 * t), Always(340), Always(2300), 3400, 0.05f)
                .Shape((0, 0), (0.08f, 0.7f), (0.7f, 1), (1.5f, 0)).Room(0.15f)),

        new("frog", Effect, () => Mix(Croak(0.2f, 95), Croak(0.42f, 80).At(0.3f)).Room(0.15f)),
        new("frog-jumps", Effect, () => Mix(
            Tone(0.55f, t => 190 + 420 * t + 50 * Exp(-t * 5) * Sin(Tau * 15 * t)).Times(Decay(0.16f)), Flap(0.3f).Times(0.35f).At(0.1f),
            Flap(0.25f).Times(0.3f).At(0.4f))),
        new("splash", Effect, () => Mix(
            Noise(0.5f).Band(Line((0, 700), (0.08f, 2000), (0.5f, 800)), 0.8f).Low(3800)
                .Shape((0, 0), (0.03f, 1), (0.18f, 0.35f), (0.5f, 0)),
            Repeat(8, i => Drop(400 + 600 * Chance(i)).Times(0.5f).At(0.1f + 0.055f * i)))),
        new("plop", Effect, () => Mix(Drop(330), Drop(520).Times(0.4f).At(0.12f)).Room(0.15f)),
        new("reed-1", Effect, () => Pipe("C5")), new("reed-2", Effect, () => Pipe("E5")), new("reed-3", Effect, () => Pipe("G5")),
        new("dragonfly", Background,
            () => Throat(2, t => 150 + 50 * Sin(Tau * t / 1.3f), Always(700), t => 1500 + 400 * Sin(Tau * t), 2600, 0.1f, 0.1f)
                .Shape((0, 0), (0.1f, 0.6f), (1, 1), (2, 0)).Low(3000)),

        new("mole", Effect, () =>
            Mix(Tone(0.14f, t => 620 - 2400 * t).Times(Decay(0.05f)), Tone(0.12f, Always(170)).Times(Decay(0.03f)).At(0.12f))),
        new("digging", Background,
            () => Repeat(14, i => Noise(0.09f, i + 1).Band(420 + 260 * Chance(i), 1.2f).Times(Swell(0.09f)).At(0.07f * i)).Low(1800)),
        new("mole-chord", Effect,
            () => Repeat(3, i => MolesSounds.Sing(Hz(((string[])["F4", "A4", "C5"])[i]), 1.3f - 0.18f * i).At(0.18f * i)).Room(0.2f)),
        new("mole-oh", Effect, () => Mix(
            Throat(0.16f, Line((0, 500), (0.16f, 700)), Always(360), Always(820), 2900, 0.06f).Times(Swell(0.16f)).Full(),
            Hoo(0.5f, 640, 380).At(0.28f)).Room(0.15f)),
        new("mushroom", Effect, () => Tone(0.4f, t => 210 + 120 * t + 70 * Exp(-t * 6) * Sin(Tau * 13 * t)).Times(Decay(0.1f))),
        new("beetle", Effect, () =>
            Mix(Squeak(0.14f, 900, 1250), Squeak(0.14f, 900, 1250).At(0.2f), Squeak(0.3f, 1250, 800).At(0.42f)).Room(0.1f)),
        new("lamb", Effect, () => Baa(0.5f, 520, 900, 3500).Room(0.12f)),
        new("bump", Effect, () =>
            Mix(Tone(0.2f, t => 90 * (1 + Exp(-t * 35))).Times(Decay(0.05f)), Noise(0.12f).Band(800, 1).Times(Decay(0.03f)).Times(0.5f))),
        new("poppy-1", Effect, () => Flower("A5")), new("poppy-2", Effect, () => Flower("F5")), new("poppy-3", Effect, () => Flower("C6")),

        new("balloon-flies", Effect, () => Throat(4, t => (210 - 32 * t) * (1 + 0.35f * Sin(Tau * (1.1f * t + 0.1f * t * t))),
            t => 900 - 110 * t, Always(1900), 3000, 0.3f, 0.3f)
            .Shape((0, 0), (0.05f, 1), (2.5f, 0.7f), (4, 0)).Low(5000)),
        new("balloon-grows", Effect, () => Repeat(5, i => Mix(
            Noise(0.34f, i + 1).Band(Line((0, 700 + 120 * i), (0.34f, 1500 + 200 * i)), 1.5f).Times(Swell(0.34f)).Times(0.7f),
            Squeak(0.2f, 420 + 90 * i, 560 + 110 * i).Times(0.4f).At(0.1f)).At(0.47f * i))),

        new("door-opens", Effect, () => Creak(0.4f, 90, 190)),
        new("door-shuts", Effect, () => Mix(Creak(0.25f, 190, 100).Times(0.6f), Bang(150).At(0.24f))),
        new("teabag", Effect, () => Mix(Squeak(0.12f, 620, 820), Squeak(0.12f, 620, 820).At(0.16f), Squeak(0.34f, 980, 640).At(0.34f),
            Drop(900).Times(0.3f).At(0.7f)).Room(0.12f)),
        new("window-bang", Effect, () =>
            Mix(Bang(120), Repeat(4, i => Struck(1800 + 300 * i, 0.2f, (1, 0.6f, 0.04f)).Times(0.12f).At(0.02f * i + 0.02f))).Room(0.2f)),

        // Both for dances of 150 steps a minute.
        new("teapot-dance", Effect, () => Mix(Tune(150, 16, """
            marimba .6  G4:.5 A4:.5 C5 E5 C5 | D5:.5 E5:.5 G5 E5:2 | G5:.5 A5:.5 G5 E5 C5 | D5 G4 C5:2
            pluck   .35 C3 E4+G4 G2 E4+G4 | G2 D4+F4 C3 E4+G4 | C3 E4+G4 A2 E4+C4 | G2 D4+F4 C3+E4:2
            shaker  .1  - C4 - C4 | - C4 - C4 | - C4 - C4 | - C4 - C4
            """).Shape((0, 1), (6.1f, 1), (6.4f, 0)), Chime(0.06f, "C6", "E6", "G6", "C7").Times(0.25f)).Room(0.2f)),
        new("laundry-polka", new SoundKind(-22, "3", IsLoop: true), () => Tune(150, 32, """
            pluck   .45 C5:.5 D5:.5 E5 E5 G5 | F5:.5 E5:.5 D5 D5:2 | B4:.5 C5:.5 D5 D5 F5 | E5:.5 D5:.5 C5 C5:2 | C5:.5 D5:.5 E5 E5 G5
                | A5:.5 G5:.5 F5 F5:2 | G5 E5 D5 B4 | C5 G4 C5:2
            bass    .7  C3 - G2 - | G2 - D3 - | G2 - D3 - | C3 - G2 - | C3 - G2 - | F2 - C3 - | G2 - G2 - | C3 G2 C3 -
            marimba .25 - E4+G4 - E4+G4 | - F4+B4 - F4+B4 | - F4+B4 - F4+B4 | - E4+G4 - E4+G4 | - E4+G4 - E4+G4 | - F4+A4 - F4+A4
                | - E4+G4 - F4+B4 | - E4+G4 E4+G4 -
            """).LoopInRoom(0.15f)),

        new("morning", Background, () => Mix(
            Repeat(5, i => Peep(0.1f, 2500 + 90 * i, 3000).At(0.16f * i)),
            Repeat(3, i => Peep(0.2f, 2100, 1700).Times(0.6f).At(2.9f + 0.34f * i)),
            Repeat(2, i => Hoo(0.22f, i == 0 ? 590 : 470, i == 0 ? 590 : 470).Times(0.3f).At(5.2f + 0.42f * i)),
            Repeat(2, i => Hoo(0.22f, i == 0 ? 590 : 470, i == 0 ? 590 : 470).Times(0.3f).At(6.6f + 0.42f * i)),
            Repeat(7, i => Peep(0.06f, 2900, 2500).Times(0.5f).At(9 + 0.1f * i)),
            Noise(12).Band(t => 900 + 300 * Sin(Tau * t / 6), 0.7f).Times(t => 0.05f * (1 - Cos(Tau * t / 6)))).Room(0.35f)),
        new("evening", Background, () => Mix(
            Repeat(12, i => Repeat(4, k => Tone(0.035f, Always(3200 + 60 * k)).Times(Swell(0.035f)).At(0.05f * k))
                .Times(0.4f + 0.5f * Chance(i)).At(0.98f * i)),
            Croak(0.24f, 90).Times(0.35f).At(2.6f), Croak(0.3f, 84).Times(0.35f).At(3), Croak(0.24f, 110).Times(0.2f).At(7.7f),
            Hoo(0.3f, 330, 350).Times(0.4f).At(5), Hoo(0.6f, 360, 310).Times(0.4f).At(5.5f)).Room(0.35f)));

    /// <summary>
    /// The voices fill 64 beats, about 42 seconds at 92 a minute. The whistle rests for 16 beats
    /// after the first 32, and the marimba plays in just that gap; move one and the other has to
    /// follow.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Meadow/music",
        new Recipe("picnic", SoundKind.Music, () => Tune(92, 64, """
            whistle .13 G5:2 E5 C5 | D5:3 - | E5:2 G5 A5 | G5:4 | A5:2 G5 E5 | D5 E5 C5:2 | D5:2 E5 D5 | C5:4 | -:16 | A5:2 C6 A5 | G5:3 -
                | F5:2 A5 G5 | C5:4
            pluck   .34 C3 G3 E4 G3 | G2 G3 D4 B3 | C3 G3 E4 C4 | C3 G3 E4 G3 | F2 C4 A3 C4 | G2 G3 B3 D4 | G2 F3 B3 D4 | C3 G3 E4 G3
                | A2 E3 C4 E4 | E3 B3 G3 B3 | F2 C4 A3 C4 | C3 G3 E4 G3 | F2 C4 A3 C4 | C3 G3 E4 G3 | G2 F3 B3 D4 | C3 G3 E4:2
            marimba .2  -:32 | E5 C5 A4 C5 | B4 G4 E4 G4 | A4 C5 F5 C5 | E5 C5 G4:2 | -:16
            """).LoopInRoom(0.3f)));

    /// <summary>
    /// Multiplies by equal steps instead of adding them, which the ear hears as an even slide:
    /// halfway from 330 to 1250 it is at about 642, where a straight line would be at 790. Both
    /// pitches must be above zero, since one divides the other.
    /// </summary>
    static float[] Slide(float seconds, float from, float to) => Whistle(t => from * Pow(to / from, t / seconds), seconds);

    /// <summary>
    /// Bells start pause seconds apart and last 1.2, so with the short pauses used here they ring
    /// into one chord. The number of notes sets the number of bells. Taking off what is above 7000
    /// after mixing softens them together.
    /// </summary>
    static float[] Chime(float pause, params string[] notes) =>
        Repeat(notes.Length, i => Bell(Hz(notes[i]), 1.2f).Times(0.6f).At(pause * i)).Low(7000);

    /// <summary>
    /// One wobble of 8.5 cycles a second drives three things in step: the pitch by 7 parts in a
    /// hundred, the first curve by 130, and the loudness between 0.5 and 1. Changing the speed in
    /// one place alone would break the bleat apart. The sheep passes a size of 2900 and the lamb
    /// 3500, along with a higher pitch.
    /// </summary>
    static float[] Baa(float seconds, float pitch, float open, float size) => Throat(seconds,
            t => pitch * (1 + 0.07f * Sin(Tau * 8.5f * t)), t => open + 130 * Sin(Tau * 8.5f * t), Always(1750), size, 0.06f, 0.06f)
        .Times(t => 0.75f + 0.25f * Sin(Tau * 8.5f * t)).Shape((0, 0), (0.05f, 1), (seconds * 0.75f, 0.8f), (seconds, 0)).Full();

    /// <summary>Somebody with a round mouth.</summary>
    static float[] Hoo(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(340), Always(760), 2300, 0.05f)
            .Shape((0, 0), (0.04f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// The pitch climbs by 60 a second, so a longer croak ends higher above its start: 0.42 seconds
    /// from 80 reach about 105. The outline holds until 0.8 of the length and then drops quickly,
    /// which closes the mouth.
    /// </summary>
    static float[] Croak(float seconds, float pitch) =>
        Throat(seconds, t => pitch + 60 * t, Always(620), Always(1250), 2400, 0.05f, 0.1f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.8f, 0.8f), (seconds, 0)).Full();

    /// <summary>
    /// A higher voice than Hoo by its second curve, 2300 against 760. The points at 0.03 and at 0.7
    /// of the length must stay in order; the shortest squeak used, 0.12 seconds, puts the second at
    /// 0.084.
    /// </summary>
    static float[] Squeak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(420), Always(2300), 3600, 0.06f)
            .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// A bare tone without any throat, thin enough for a small bird far away. Swell takes the same
    /// length as the tone, so the two have to change together.
    /// </summary>
    static float[] Peep(float seconds, float from, float to) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>
    /// A falling drop is heard as a rising tone: the pitch doubles over the 0.11 seconds, from 330
    /// to 660 for the plop. That length stands twice in the line, and changing one alone would
    /// alter how far the pitch rises.
    /// </summary>
    static float[] Drop(float pitch) => Tone(0.11f, t => pitch * (1 + t / 0.11f)).Times(Decay(0.028f));

    /// <summary>
    /// The length also makes the seed, cut to whole hundredths, so the flaps of 0.3 and 0.25
    /// seconds in frog-jumps use different noise without a second argument. Two flaps of equal
    /// length are the same.
    /// </summary>
    static float[] Flap(float seconds) => Noise(seconds, (int)(seconds * 100)).Band(Line((0, 1200), (seconds, 2600)), 1)
        .Times(Swell(seconds));

    /// <summary>
    /// Noise an octave above the note fades at once and leaves the whistle, like the breath that
    /// starts a reed pipe. The room is included.
    /// </summary>
    static float[] Pipe(string note) =>
        Mix(Whistle(Hz(note), 0.5f), Noise(0.5f).Band(Hz(note) * 2, 3).Times(Decay(0.05f)).Times(0.5f)).Room(0.2f);

    /// <summary>
    /// Two instruments strike the same note: the marimba gives the touch and the bell, 0.3 seconds
    /// longer, the ringing after it.
    /// </summary>
    static float[] Flower(string note) => Mix(Bell(Hz(note), 0.9f).Times(0.7f), Marimba(Hz(note), 0.6f)).Room(0.2f);

    /// <summary>
    /// The last two numbers differ from those of the animals, 0.02 and 0.25, and turn the voice
    /// into a hinge. The direction tells the story: up from 90 to 190 for opening, down from 190 to
    /// 100 for shutting.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(700), Always(1500), 2500, 0.02f, 0.25f).Times(Swell(seconds)).Full();

    /// <summary>
    /// Starts at twice the pitch and falls to it almost at once, which gives the blow its weight:
    /// Bang(150) begins at 300 and is near 176 after 0.05 seconds. The short noise on top is the
    /// clap of the wood.
    /// </summary>
    static float[] Bang(float pitch) =>
        Mix(Tone(0.22f, t => pitch * (1 + Exp(-t * 35))).Times(Decay(0.05f)), Noise(0.08f).Band(900, 1).Times(Decay(0.018f)));
}
