using static System.MathF;
using static Pao.Tools.Sounds.Instruments;
using static Pao.Tools.Sounds.Music;
using static Pao.Tools.Sounds.SoundKind;
using static Pao.Tools.Sounds.Synth;

namespace Pao.Tools.Sounds;

static class ISpySounds
{
    public static readonly RecipeBook Trunk = new("src/Games/ISpy/sounds",
        new("lid-opens", Effect, () => Mix(Creak(0.9f, 90, 190, 1), Thud(0.2f).Times(0.5f).At(0.05f)).Room(0.2f)),
        new("lid-shuts", Effect, () => Mix(Creak(0.5f, 190, 110, 2).Times(0.4f), Thud(0.4f).At(0.58f), Thud(0.2f).Times(0.5f).At(0.84f)).Room(0.2f)),
        new("rattle", Effect, () => Repeat(5, i => Marimba(Hz("C5") * (1 + 0.13f * Synth.Chance(i + 3)), 0.2f).Times(0.5f).At(0.07f * i))),
        new("lens", Effect, () => Mix(Tone(0.16f, Line((0, 500), (0.16f, 900))).Times(Swell(0.16f)), Bell(Hz("E6"), 0.6f).Times(0.3f).At(0.1f))),
        new("spins", Effect, () => Mix(Repeat(6, i => Pluck(Hz("C5") * Pow(2, i * 2 / 12f), 0.5f, 0.7f).Times(0.6f).At(0.08f * i)), Bell(Hz("C6"), 1.4f).Times(0.5f).At(0.5f)).Room(0.2f)),
        new("onto-shelf", Effect, () => Mix(Thud(0.12f), Marimba(Hz("G5"), 0.4f).Times(0.5f).At(0.04f))),
        new("sparks", Background, () => Repeat(9, i => Bell(Hz("E6") * Pow(2, (i * 5 % 12) / 12f), 0.5f).Times(0.3f).At(0.07f * i)).Room(0.3f)),
        new("slides", Effect, () => Noise(0.5f, 4).Band(Line((0, 300), (0.5f, 700)), 0.7f).Shape((0, 0), (0.1f, 1), (0.35f, 0.8f), (0.5f, 0))),
        new("cloth", Effect, () => Noise(0.45f, 5).Band(Line((0, 700), (0.2f, 2400), (0.45f, 900)), 0.8f).Times(Swell(0.45f))));

    public static readonly RecipeBook FleaMarket = new("src/Games/ISpy/sounds",
        new("flea-market", SoundKind.Music, () => Mix(Tune(112, 48, """
            whistle .22  E5 G5 C6 | B5:2 G5 | A5 F5 D5 | G5:3 | E5 G5 C6 | D6:2 B5 | C6 A5 F5 | E5:3 | F5 A5 D6 | C6:2 A5 | B5 G5 E5 | A5:3 | F5 E5 F5 | A5:2 G5 | E5 D5 B4 | C5:3
            pluck   .3   - C4+E4 C4+E4 | - B3+D4 B3+D4 | - D4+F4 D4+F4 | - B3+D4 B3+D4 | - C4+E4 C4+E4 | - B3+D4 B3+D4 | - C4+F4 C4+F4 | - C4+E4 C4+E4 | - D4+F4 D4+F4 | - C4+F4 C4+F4 | - B3+E4 B3+E4 | - C4+E4 C4+E4 | - D4+F4 D4+F4 | - C4+E4 C4+E4 | - B3+D4 B3+D4 | - C4+E4 C4+E4
            bass    .5   C3:3 | G3:3 | D3:3 | G3:3 | C3:3 | G3:3 | F3:3 | C3:3 | D3:3 | F3:3 | E3:3 | A3:3 | D3:3 | C3:3 | G3:3 | C3:3
            """), Murmur(24.5f).Times(0.25f))),
        new("clock-strikes", Effect, () => Repeat(3, i => Mix(Bell(Hz("G4"), 1.2f), Bell(Hz("D5"), 0.8f).Times(0.3f)).At(0.6f * i)).Room(0.2f)),
        new("fridge-opens", Effect, () => Mix(Thud(0.1f), Creak(0.3f, 300, 520, 3).Times(0.4f).At(0.1f), Squeak(700, 1000, 0.16f).At(0.55f), Squeak(800, 1100, 0.16f).At(0.75f))),
        new("fridge-shuts", Effect, () => Mix(Squeak(900, 600, 0.15f).Times(0.6f), Thud(0.25f).At(0.45f))),
        new("penguin-hums", SoundKind.Music, () => Tune(150, 16, "whistle .4  G5 - G5 A5 | G5 E5:2 - | F5 - F5 G5 | F5 D5:2 -")),
        new("giraffe", Effect, () => Mix(Tone(0.5f, Line((0, 180), (0.5f, 620))).Times(Swell(0.5f)).At(0.25f), Voice(0.5f, 240, 300, 700).At(0.9f))),
        new("gloves-clap", Effect, () => Repeat(8, i => Noise(0.07f, i + 2).Band(Always(900 + 120 * (i % 3)), 0.9f).Times(Decay(0.02f)).At(0.15f * (i / 2) + 0.025f * (i % 2) + 0.15f))),
        new("ghost", Effect, () => Throat(1.7f, t => 330 + 90 * Sin(Tau * 0.7f * t) + 8 * Sin(Tau * 6 * t), Always(380), Always(850), 2600, 0.2f).Times(Swell(1.7f)).Room(0.5f)),
        new("nibble", Effect, () => Mix(Repeat(5, i => Noise(0.09f, i).Band(Always(1800), 1).Times(Decay(0.03f)).At(0.7f + 0.13f * i)), Voice(0.35f, 260, 200, 420).At(1.45f))),
        new("teapot", Effect, () => Mix(Thud(0.08f).At(0.2f), Whistle(Line((0, 900), (0.5f, 1700), (0.9f, 1750)), 0.9f).Times(Swell(0.9f)).Times(0.6f).At(0.4f))),
        new("splash", Effect, () => Mix(Noise(0.7f, 6).Band(Line((0, 600), (0.15f, 2400), (0.7f, 700)), 0.6f).Shape((0, 0), (0.05f, 1), (0.7f, 0)).At(0.15f),
            Repeat(7, i => Tone(0.08f, Line((0, 380 + 70 * i), (0.08f, 800 + 90 * i))).Times(Swell(0.08f)).Times(0.6f).At(0.5f + 0.08f * i)), Voice(0.3f, 300, 420, 800).At(1.15f))),
        new("elephant", Effect, () => Throat(0.95f, Line((0, 280), (0.2f, 520), (0.7f, 480), (0.95f, 330)), Always(900), Always(1900), 3000, 0.2f, 0.5f).Shape((0, 0), (0.07f, 1), (0.75f, 0.9f), (0.95f, 0)).At(0.45f).Room(0.15f)),
        new("chick", Effect, () => Repeat(4, i => Squeak(2100, 3000, 0.09f).Times(0.6f).At(0.35f + 0.17f * i))),
        new("balloons", Effect, () => Mix(Noise(0.08f, 2).Times(Decay(0.015f)), Throat(2, t => 300 + 130 * Sin(Tau * 2.1f * t) + 90 * t, Always(700), Always(1500), 3000, 0.5f, 0.6f).Shape((0, 0), (0.1f, 1), (1.6f, 0.6f), (2, 0)).At(0.15f))),
        new("cat-yawns", Effect, () => Throat(1.2f, Line((0, 420), (0.4f, 680), (1.2f, 330)), Line((0, 350), (0.5f, 950), (1.2f, 400)), Line((0, 2200), (0.6f, 1500), (1.2f, 900)), 3200, 0.06f).Shape((0, 0), (0.15f, 1), (0.8f, 0.7f), (1.2f, 0)).At(0.2f)),
        new("sheep-knits", Effect, () => Mix(Repeat(9, i => Marimba(Hz(i % 2 == 0 ? "C6" : "E6"), 0.08f).Times(0.4f).At(0.11f * i)), Throat(0.6f, t => 260 + 26 * Sin(Tau * 9 * t), Always(800), Always(1700), 2800, 0.05f).Times(Swell(0.6f)).At(1.1f))),
        new("armchair", Effect, () => Mix(Noise(0.8f, 8).Band(Line((0, 250), (0.8f, 480)), 0.8f).Times(t => Swell(0.8f)(t) * (0.6f + 0.4f * Sin(Tau * 22 * t))), Throat(0.9f, Always(95), Always(400), Always(900), 2500, 0.3f).Times(Swell(0.9f)).Times(0.5f).At(1))),
        new("winds-up", Effect, () => Repeat(8, i => Noise(0.05f, i).Band(Always(1500), 1).Times(Decay(0.012f)).At(0.07f * i))),
        new("needle", Effect, () => Noise(0.25f, 3).Band(Line((0, 2600), (0.25f, 700)), 1).Times(Swell(0.25f))),
        new("gramophone", SoundKind.Music, () => Tune(176, 32, """
            pluck .5   C5 E5 G5 E5 | A5 G5 E5:2 | D5 F5 A5 F5 | B5 A5 G5:2 | C6 B5 A5 G5 | F5 A5 G5 E5 | D5 E5 F5 B4 | C5:4
            bass  .5   C3 G3 C3 G3 | A3 E3 A3 E3 | D3 A3 D3 A3 | G3 D3 G3 D3 | C3 G3 C3 G3 | F3 C3 C3 G3 | G3 D3 G3 D3 | C3 G3 C3:2
            """)),
        new("mirror", Effect, () => Mix(Bell(Hz("A5"), 0.9f), Bell(Hz("E6"), 0.9f).Times(0.6f).At(0.14f), Voice(0.5f, 500, 340, 600).Times(0.6f).At(0.35f)).Room(0.25f)),
        new("bookworm", Effect, () => Mix(Noise(0.3f, 7).Band(Line((0, 1500), (0.3f, 3200)), 0.8f).Times(Swell(0.3f)).Times(0.7f), Voice(0.25f, 500, 760, 500).At(0.85f))),
        new("pigeons", Effect, () => Mix(Repeat(6, i => Noise(0.08f, i).Band(Always(700), 0.7f).Times(Swell(0.08f)).Times(0.6f).At(0.09f * i)),
            Repeat(3, i => Throat(0.28f, t => 360 + 30 * Sin(Tau * 24 * t), Always(420), Always(800), 2400, 0.1f).Times(Swell(0.28f)).At(0.5f + 0.3f * i)))),
        new("ducks", Effect, () => Mix(Repeat(3, i => Throat(0.13f, Line((0, 520 + 60 * i), (0.13f, 400 + 60 * i)), Always(900), Always(1900), 3000, 0.1f, 0.6f).Times(Swell(0.13f)).At(0.2f * i)),
            Throat(0.3f, Always(130), Always(600), Always(1100), 2400, 0.1f, 0.8f).Times(Swell(0.3f)).At(0.75f))),
        new("cactus", Effect, () => Mix(Pluck(Hz("A5"), 0.2f, 0.9f), Voice(0.3f, 620, 380, 800).At(0.08f))),
        new("teacup", Effect, () => Mix(Noise(0.7f, 9).Low(600).Times(Swell(0.7f)).Times(0.8f), Voice(0.7f, 500, 800, 500).Times(0.7f).At(0.5f)).Room(0.2f)),
        new("guest-1", Effect, () => Mix(Voice(0.16f, 300, 360, 700), Voice(0.22f, 360, 250, 500).At(0.18f))),
        new("guest-2", Effect, () => Voice(0.35f, 180, 260, 600)),
        new("guest-3", Effect, () => Repeat(3, i => Voice(0.1f, 420 + 40 * i, 360 + 40 * i, 800).At(0.12f * i))),
        new("guest-4", Effect, () => Mix(Voice(0.2f, 220, 180, 450), Voice(0.3f, 240, 330, 800).At(0.24f))),
        new("guest-5", Effect, () => Voice(0.4f, 520, 330, 420)),
        new("guest-6", Effect, () => Mix(Voice(0.12f, 150, 140, 500), Voice(0.14f, 150, 200, 700).At(0.16f))));

    static float[] Thud(float seconds) => Mix(
        Tone(seconds + 0.1f, t => 70 + 90 * Exp(-t * 40)).Times(Decay(seconds * 0.4f)), Noise(0.06f, 3).Low(900).Times(Decay(0.02f)).Times(0.6f));

    static float[] Creak(float seconds, float from, float to, int seed) =>
        Throat(seconds, t => (from + (to - from) * t / seconds) * (1 + 0.05f * Sin(Tau * 13 * t)), Always(700), Always(1600), 2700, 0.05f, 0.9f, seed).Times(Swell(seconds));

    static float[] Squeak(float from, float to, float seconds) => Tone(seconds, Line((0, from), (seconds, to))).Times(Swell(seconds));

    /// <summary>Somebody says something in no language.</summary>
    static float[] Voice(float seconds, float from, float to, float open) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(open), Always(open * 1.6f + 500), 2800, 0.05f).Times(Swell(seconds));

    /// <summary>Many of them, far away.</summary>
    static float[] Murmur(float seconds) => Repeat((int)(seconds * 5), i =>
        Voice(0.15f + 0.2f * Synth.Chance(i), 140 + 260 * Synth.Chance(i + 500), 130 + 240 * Synth.Chance(i + 900), 400 + 400 * Synth.Chance(i + 70))
            .Times(0.5f * Synth.Chance(i + 40)).At(Synth.Chance(i + 200) * (seconds - 0.4f)));
}
