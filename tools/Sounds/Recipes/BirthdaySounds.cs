using static Pao.Tools.Sounds.Instruments;
using static Pao.Tools.Sounds.Music;
using static Pao.Tools.Sounds.Noises;
using static Pao.Tools.Sounds.SoundKind;
using static Pao.Tools.Sounds.Synth;

namespace Pao.Tools.Sounds;

/// <summary>
/// The party goes round in eight bars, F Dm Bb C F Dm Bb-C F. Everywhere the same beat is heard, and each set has its own instrument
/// for the tune.
/// </summary>
static class BirthdaySounds
{
    public const float BeatsPerMinute = 116, Beats = 32;

    public static readonly RecipeBook Room = new("src/Games/Birthday/sounds",
        Stem("beat", """
            shaker .25 C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
            pluck .6 F2 C3 A2 C3 | D3 A2 F2 A2 | A#2 F3 D3 F3 | C3 G2 E3 G2 | F2 C3 A2 C3 | D3 A2 F2 A2 | A#2 D3 C3 E3 | F3 C3 F2:2
            accordion .2 - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A#4:.5 -:.5 - F4+A#4:.5 -:.5 | - E4+G4:.5 -:.5 - E4+G4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A#4:.5 -:.5 - E4+G4:.5 -:.5 | - F4+A4:.5 -:.5 F4+A4 -
            """),
        new("pop", Effect, () => Mix(Noise(0.12f, 4).Times(Decay(0.018f)), Thump(190)).Room(0.12f)),
        new("deflate", Effect, () => Throat(1.3f, Line((0, 240), (0.5f, 420), (0.9f, 300), (1.3f, 130)), Always(700), Line((0, 1400), (1.3f, 1000)), 2600, 0.2f, 0.35f).Shape((0, 0), (0.05f, 1), (1, 0.7f), (1.3f, 0))),
        new("bounce", Effect, () => Mix(Tone(0.35f, Line((0, 170), (0.1f, 330), (0.35f, 210))).Times(Decay(0.12f)), Tone(0.25f, Line((0, 200), (0.1f, 370), (0.25f, 260))).Times(Decay(0.08f)).Times(0.6f).At(0.42f))));

    public static readonly RecipeBook DressUp = new("src/Games/Birthday/DressUp/sounds",
        Stem("melody", "marimba .6 C5:.5 C5:.5 F5 A5 F5 | D5:.5 D5:.5 F5 A5:2 | A#5 A5:.5 G5:.5 F5 D5 | E5 G5 C5:2 | C5:.5 C5:.5 F5 A5 C6 | D6 A5 F5:2 | D5:.5 F5:.5 A#5 G5:.5 E5:.5 G5 | F5 A5 F5:2"),
        new("arrive", Effect, () => Mix(Whoosh(0.7f, 400, 2200).Times(0.5f), Repeat(5, i => Marimba(Hz(((string[])["F4", "A4", "C5", "F5", "A5"])[i]), 0.5f).At(0.2f + 0.09f * i))).Room(0.15f)),
        new("appear", Effect, () => Mix(Wood(520).Times(0.5f), Tone(0.18f, Line((0, 420), (0.18f, 780))).Times(Decay(0.06f)).At(0.04f))),
        new("cloth", Effect, () => Mix(Whoosh(0.35f, 900, 2600).Times(0.7f), Marimba(Hz("C5"), 0.4f).At(0.2f), Marimba(Hz("F5"), 0.5f).At(0.3f)).Room(0.1f)),
        new("hat", Effect, () => Mix(Thump(240), Marimba(Hz("F5"), 0.4f).At(0.08f), Marimba(Hz("A5"), 0.5f).At(0.18f)).Room(0.1f)),
        new("shoe", Effect, () => Mix(Thump(120), Wood(300).At(0.02f), Thump(130).At(0.22f), Wood(330).At(0.24f), Marimba(Hz("C5"), 0.5f).At(0.36f)).Room(0.1f)),
        new("off", Effect, () => Mix(Whoosh(0.3f, 2400, 700).Times(0.7f), Tone(0.14f, Line((0, 700), (0.14f, 300))).Times(Decay(0.05f)).At(0.16f))),
        new("wash", Effect, () => Mix(Whoosh(1.2f, 500, 1500).Times(0.6f), Repeat(12, i => Tone(0.09f, Line((0, 300 + 60 * (i * 5 % 7)), (0.09f, 720 + 60 * (i * 5 % 7)))).Times(Decay(0.03f)).Times(0.7f).At(0.1f + 0.085f * i)), Bell(Hz("C6"), 0.8f).Times(0.4f).At(1.1f)).Room(0.15f)),
        new("dark", Effect, () => Mix(Wood(240), Repeat(6, i => Mix(Whoosh(0.22f, 600 + 200 * (i % 3), 1800), Thump(90 + 30 * (i * 3 % 4))).Times(0.7f).At(0.45f + 0.3f * i)), Voice(0.16f, 430, 620, 600, 1500).Times(0.6f).At(1.2f), Wood(280).At(2.3f), Bell(Hz("F5"), 0.9f).Times(0.5f).At(2.35f)).Room(0.15f)));

    static Recipe Stem(string name, string part) => new(name, SoundKind.Music, () => Tune(BeatsPerMinute, Beats, part).LoopInRoom(0.12f));
}
