/*
 * Builds the racing track's sounds as recipes, each joining a file name and a SoundKind to a
 * lambda that layers tones, noise, struck notes and voices into one float array. Creating Book
 * runs none of these lambdas; the samples are computed when a recipe's Make is called.
 * RecipeBook.All collects Book by reflection over public static fields whose type is exactly
 * RecipeBook, so a property or a private field would drop this folder from that list. The one
 * piece of shared state is the scale, which the candy and crystal recipes read. Names become file
 * names, so each must be unique within the book.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What lives beside the roads of the runaways. All that rings is in C, as the engines are.</summary>
static class RacingTrackSounds
{
    /// <summary>
    /// Must stay above Book: static fields are initialised in the order they are written, and
    /// Book's initialiser calls scale.Select at once, so below it scale would still be null and the
    /// class would fail to load. Each entry yields one candy recipe, candy-1 for C5 up to candy-8
    /// for E6, so adding or removing a note changes the set of files. The crystal recipe wraps its
    /// index with a literal 8 and picks entries 2, 5, 0, 3 and 6, so that number has to follow the
    /// length of this array.
    /// </summary>
    static readonly string[] scale = ["C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6"];

    /// <summary>
    /// The brackets let the candy recipes be spread in among the single ones. Several recipes
    /// scatter pitches with a stride modulo the count: in pins, (i * 4) % 9 gives 0, 4, 8, 3, 7, 2,
    /// 6, 1, 5, so each of nine pitches sounds once; a stride sharing a factor with the modulus
    /// would repeat some. In button the quadratic term widens the gaps from 0.072 to 0.192 while
    /// the level falls from 1 to 0.4; an eleventh knock would be silent. In splat the pitch falls
    /// from 500 to 240 in 0.1 seconds and would pass zero after about 0.19.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Racing/Track/sounds",
    [
        .. scale.Select((note, i) => new Recipe($"candy-{i + 1}", Effect, () =>
            Mix(Marimba(Hz(note), 0.5f), Pluck(Hz(note) * 2, 0.3f, 0.7f).Times(0.35f),
                Tone(0.05f, t => 300 + 5000 * t).Times(Decay(0.03f)).Times(0.3f)))),
        new("crystal", Effect, () => Mix(Noise(0.2f, 3).Band(4200, 0.6f).Times(Decay(0.05f)).Times(0.5f),
            Repeat(5, i => Bell(Hz(scale[(i * 3 + 2) % 8]) * 2, 0.6f).Times(0.4f).At(0.05f * i)))),

        new("snail", Effect, () =>
            Mix(Voice(0.2f, 330, 520, 480, 1300), Voice(0.34f, 560, 420, 620, 1500).At(0.2f), Bell(Hz("C6"), 0.6f).Times(0.3f).At(0.05f))),

        new("button", Effect, () => Repeat(7, i => Wood(700 + 60 * i).Times(1 - 0.1f * i).At(0.06f * i + 0.012f * i * i))),
        new("wool", Effect, () =>
            Mix(Voice(0.16f, 520, 980, 420, 1500), Repeat(4, i => Thump(160 + 30 * i).Times(0.5f).At(0.16f + 0.1f * i)))),
        new("giggle", Effect, () =>
            Repeat(7, i => Throat(0.12f, Line((0, 150 + 14 * (i % 3)), (0.12f, 118)), Always(620), Always(1100), 2200, 0.05f, 0.2f)
                .Times(Swell(0.12f)).Full().At(0.15f * i)).Room(0.2f)),
        new("giant-sigh", Background, () => Throat(0.9f, Line((0, 110), (0.9f, 62)), Always(480), Always(900), 2000, 0.2f, 0.3f)
            .Times(Swell(0.9f)).Full().Room(0.2f)),

        new("squeak", Effect, () => Tone(0.22f, Line((0, 700), (0.1f, 1250), (0.22f, 800))).Times(Swell(0.22f))),
        new("splat", Effect, () => Mix(Noise(0.2f, 4).Low(1700).Times(Decay(0.05f)), Tone(0.1f, t => 500 - 2600 * t).Times(Decay(0.05f)))),
        new("toaster", Effect, () => Mix(Struck(420, 0.5f, (1, 0.7f, 0.12f), (2.7f, 0.4f, 0.08f), (4.4f, 0.2f, 0.05f)), Bell(Hz("C6"), 0.8f)
            .Times(0.4f).At(0.05f), Whistle(Line((0, 500), (0.4f, 1200)), 0.4f).Times(Swell(0.4f)).Times(0.3f).At(0.06f))),
        new("slice", Background, () => Mix(Wood(320), Noise(0.12f, 5).Band(1700, 0.7f).Times(Decay(0.04f)))),
        new("boing", Effect, () => Tone(0.8f, t => 130 + 40 * Sin(2 * PI * 9 * t) * Exp(-t * 3) + 120 * t).Times(Decay(0.3f))),
        new("peg", Effect, () => Repeat(3, i => Mix(Wood(620 + 80 * i), Wood(980 + 80 * i).Times(0.6f).At(0.012f)).At(0.1f + 0.23f * i))),
        new("dryer", Effect, () => Mix(Noise(1.1f, 9).Band(Line((0, 500), (0.3f, 1500), (1.1f, 700)), 0.6f).Times(Swell(1.1f)),
            Tone(1.1f, Line((0, 110), (0.3f, 262), (1.1f, 131))).Times(Swell(1.1f)).Times(0.3f))),
        new("crowd", Effect, () => Repeat(9, i => Throat(0.5f, Line((0, 260 + 34 * (i % 5)), (0.16f, 420 + 40 * (i % 4)), (0.5f, 300)),
            Always(640 + 30 * (i % 3)), Always(1250), 2700, 0.06f, 0.2f).Times(Swell(0.5f)).Full().Times(0.5f).At(0.045f * i)).Room(0.2f)),
        new("lamp", Effect, () => Mix(Wood(900).Times(0.6f), Wood(1500).Times(0.4f).At(0.02f),
            Bell(Hz("G6"), 0.4f).Times(0.3f).At(0.03f))),
        new("puff", Effect, () => Mix(Noise(0.5f, 6).Low(900).Times(Decay(0.13f)), Thump(90).Times(0.5f),
            Noise(0.8f, 8).Band(2400, 0.7f).Times(Swell(0.8f)).Times(0.25f).At(0.05f))),
        new("bell", Effect with { IsShort = false }, () => Repeat(3, i => Bell(Hz("C5"), 1.6f).Times(1 - 0.3f * i).At(0.45f * i))),
        new("grater", Effect, () => Repeat(14, i => Struck(900 + 50 * i, 0.1f, (1, 0.6f, 0.02f), (2.6f, 0.4f, 0.014f)).At(0.035f * i))),
        new("star", Effect, () => Mix(Bell(Hz("E6"), 1), Bell(Hz("G6"), 1).Times(0.7f).At(0.09f), Bell(Hz("C7"), 1).Times(0.5f).At(0.18f))),
        new("yawn", Effect, () => Throat(1.5f, Line((0, 200), (0.5f, 290), (1.5f, 120)), Line((0, 400), (0.6f, 800), (1.5f, 420)),
            Line((0, 900), (0.6f, 1250), (1.5f, 900)), 2400, 0.12f, 0.2f).Times(Swell(1.5f)).Full()),
        new("moon", Effect, () =>
            Mix(Pluck(Hz("G4"), 0.5f, 0.3f), Bell(Hz("C6"), 1.2f).Times(0.5f).At(0.25f), Bell(Hz("E6"), 1.2f).Times(0.5f).At(0.4f))),

        new("sheep", Effect, () => Throat(0.6f, t => 330 + 26 * Sin(2 * PI * 11 * t), Always(720), Always(1500), 2700, 0.08f, 0.3f)
            .Times(Swell(0.6f)).Full()),
        new("sheep-proud", Effect,
            () => Throat(0.7f, t => 400 + 90 * t + 28 * Sin(2 * PI * 10 * t), Always(780), Always(1600), 2700, 0.06f, 0.3f)
                .Times(Swell(0.7f)).Full()),
        new("unravel", Effect, () => Repeat(16, i => Pluck(260 + 34 * i, 0.08f, 0.8f, i + 1).Times(0.6f).At(0.075f * i))),
        new("oh", Background, () => Voice(0.3f, 420, 300, 480, 900)),
        new("knit", Effect with { IsShort = false }, () => Repeat(17, i => Wood(i % 2 == 0 ? 1250 : 1500).Times(0.7f).At(0.09f * i))),

        new("sneeze", Effect, () => Mix(Voice(0.16f, 380, 460, 700, 1500), Voice(0.18f, 430, 560, 700, 1600).At(0.3f),
            Noise(0.25f, 6).Band(2300, 0.6f).Times(Decay(0.07f)).Times(1.3f).At(0.84f), Voice(0.14f, 620, 330, 500, 1500).At(0.84f))),
        new("pins", Effect, () => Repeat(9, i => Bell(1900 + 230 * ((i * 4) % 9), 0.25f).Times(0.35f).At(0.09f + 0.055f * i))),
        new("buttons", Effect, () => Repeat(7, i => Wood(500 + 90 * ((i * 3) % 7)).At(0.045f * i + 0.03f * (i % 2)))),
        new("pleased", Background, () => Repeat(2, i => Voice(0.14f, 480 + 90 * i, 620 + 90 * i, 500, 1700).At(0.17f * i))),

        new("pig", Effect, () =>
            Repeat(3, i => Mix(Throat(0.14f, Line((0, 170 + 30 * i), (0.14f, 120)), Always(520), Always(1300), 2400, 0.2f, 0.3f)
                .Times(Swell(0.14f)).Full(), Noise(0.12f, i + 2).Band(900, 0.8f).Times(Swell(0.12f)).Times(0.4f)).At(0.18f * i))),
        new("pig-proud", Effect,
            () => Repeat(2, i => Throat(0.22f, Line((0, 260 + 60 * i), (0.22f, 420 + 60 * i)), Always(560), Always(1500), 2400, 0.08f, 0.3f)
                .Times(Swell(0.22f)).Full().At(0.24f * i))),
        new("splash", Effect, () => Mix(Noise(0.5f, 8).Low(1500).Times(Decay(0.12f)),
            Repeat(5, i => Tone(0.09f, t => 260 + 70 * i + 2400 * t).Times(Swell(0.09f)).Times(0.5f).At(0.1f + 0.06f * i)))),
        new("bubbles", Background,
            () => Repeat(8, i => Tone(0.08f, t => 300 + 60 * ((i * 5) % 8) + 3000 * t).Times(Swell(0.08f)).At(0.09f * i))),
        new("pop", Effect, () => Mix(Tone(0.12f, t => 260 + 4200 * t).Times(Decay(0.05f)), Thump(150).Times(0.4f))),

        new("stretch", Effect, () => Tone(0.85f, t => 170 + 380 * t * t + 12 * Sin(2 * PI * 17 * t)).Times(Swell(0.9f))),
        new("honk", Effect, () => Throat(0.4f, Line((0, 330), (0.08f, 420), (0.4f, 350)), Always(700), Always(1250), 2300, 0.05f, 0.5f)
            .Times(Swell(0.4f)).Full()),
        new("sock-honk", Effect, () => Throat(0.45f, Line((0, 560), (0.1f, 690), (0.45f, 540)), Always(600), Always(1700), 2600, 0.2f, 0.4f)
            .Times(Swell(0.45f)).Full().Low(2600)),

        new("mouse", Background, () => Repeat(2, i => Voice(0.1f, 850 + 200 * i, 1150 + 200 * i, 500, 2400).At(0.14f * i))),
        new("munch", Effect, () => Repeat(7,
            i => Mix(Noise(0.07f, i + 1).Band(1500 + 120 * (i % 3), 0.7f).Times(Decay(0.022f)), Wood(430).Times(0.3f)).At(0.15f * i))),
        new("burp", Effect, () => Throat(0.3f, Line((0, 150), (0.3f, 95)), Line((0, 420), (0.3f, 650)), Always(1100), 2200, 0.04f, 0.5f)
            .Times(Swell(0.3f)).Full()),
        new("owl", Effect, () => Mix(Whistle(Line((0, 430), (0.2f, 480)), 0.2f).Times(Swell(0.2f)),
            Whistle(Line((0, 470), (0.1f, 500), (0.55f, 400)), 0.55f).Times(Swell(0.55f)).At(0.28f)).Room(0.15f)),
        new("creak", Background, () => Repeat(20, i => Wood(240 + 9 * i).Times(0.6f).At(0.07f * i))),
        new("snore", Background, () => Mix(Throat(0.9f, Line((0, 80), (0.9f, 66)), Always(420), Always(1000), 2100, 0.4f, 0.3f)
            .Times(Swell(0.9f)).Full(), Whistle(Line((0, 900), (0.6f, 650)), 0.6f).Times(Swell(0.6f)).Times(0.2f).At(0.95f))),
    ]);
}
