/*
 * Synthesises general-purpose device sounds for the folder src/Goos/Devices/sounds: buttons,
 * doors, locks, wheels, water, steam and fire. Each recipe holds a lambda that layers thumps,
 * knocks, bells, noise and gliding tones, and it needs no helper of its own. Most are one-off
 * effects, while the rolling stone, the hum and the fire are marked Background. The first two of
 * those also pass through LoopInRoom as their last step, after the layers have been mixed, so
 * their lengths and rhythms are chosen to meet end to start. Many names come in on and off pairs
 * whose pitch movements mirror each other.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>What things in the goos' levels sound like where their world has no sound of its own.</summary>
static class GooDeviceSounds
{
    /// <summary>
    /// Loop lengths hold whole cycles. In hum, 1.6 s fits 8 wobbles at 5 a second and 48 pulses at
    /// 30, and stone-rolls has eight thumps 0.2 s apart in 1.6 s of noise; altering one number
    /// alone would put a jolt at the seam. Falling tones are short enough to stay above zero: stick
    /// goes from 500 to 228 in 0.16 s. In wheel-off the term 0.03 * i * i widens the gaps, with
    /// knocks at 0, 0.17 and 0.4, so the wheel seems to slow. Min(1, t * 60) in psst softens the
    /// first sixtieth of a second.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Devices/sounds",
        new Recipe("button-on", Effect,
            () => Mix(Thump(150), Marimba(Music.Hz("G4"), 0.5f).Times(0.7f), Marimba(Music.Hz("C5"), 0.6f).Times(0.7f).At(0.09f))),
        new Recipe("button-off", Effect, () => Mix(Thump(120).Times(0.7f), Marimba(Music.Hz("E4"), 0.5f).Times(0.6f).At(0.03f))),
        new Recipe("door-open", Effect, () => Mix(
            Throat(0.7f, Line((0, 130), (0.5f, 260), (0.7f, 190)), Line((0, 350), (0.4f, 900), (0.7f, 400)), Line((0, 900), (0.7f, 1300)))
                .Shape((0, 0), (0.1f, 1), (0.7f, 0)),
            Whoosh(0.5f, 300, 900).Times(0.4f))),
        new Recipe("door-close", Effect, () => Mix(Whoosh(0.35f, 900, 250), Thump(95).At(0.25f))),
        new Recipe("swap", Effect, () => Mix(
            Tone(0.5f, t => 300 + 900 * t + 60 * Sin(Tau * 16 * t)).Times(Swell(0.5f)),
            Tone(0.5f, t => 800 - 900 * t).Times(Swell(0.5f)).Times(0.7f), Bell(Music.Hz("C6"), 0.8f).Times(0.4f).At(0.35f))),
        new Recipe("jump", Effect,
            () => Mix(Whoosh(0.7f, 400, 1700), Tone(0.6f, t => 260 + 700 * Sin(PI * t / 0.6f)).Times(Swell(0.6f)).Times(0.5f))),
        new Recipe("stone", Effect, () => Mix(Thump(80), Wood(330).Times(0.7f), Marimba(Music.Hz("C4"), 0.6f).Times(0.6f).At(0.06f))),
        new Recipe("stone-rolls", Background, () => Mix(Noise(1.6f, 31).Band(240, 1.5f).Times(0.8f),
            Repeat(8, i => Thump(70 + 15 * (i * 3 % 4)).Times(0.4f).At(0.2f * i))).LoopInRoom(0.1f)),
        new Recipe("hum", Background,
            () => Tone(1.6f, t => 220 + 3 * Sin(Tau * 5 * t)).Times(t => 0.6f + 0.4f * Sin(Tau * 30 * t)).LoopInRoom(0.1f)),
        new Recipe("fill", Effect, () => Mix(Thump(60), Noise(0.6f, 6).Band(Synth.Line((0, 500), (0.6f, 1600)), 1.5f).Times(Decay(0.2f)),
            Repeat(5, i => Tone(0.08f, t => 300 + 90 * i + 3500 * t).Times(Decay(0.03f)).Times(0.6f).At(0.15f + 0.07f * i)))),
        new Recipe("splash", Effect, () => Mix(Whoosh(0.5f, 500, 2200).Times(0.8f),
            Noise(0.9f, 17).Band(Synth.Line((0, 2600), (0.9f, 700)), 1.2f).Times(Decay(0.25f)),
            Repeat(6, i => Tone(0.09f, t => 380 + 110 * (i * 5 % 7) + 3200 * t).Times(Swell(0.09f)).Times(0.4f).At(0.25f + 0.09f * i)))),
        new Recipe("plop", Effect, () => Mix(Tone(0.18f, t => 190 + 5200 * t * t + 500 * t).Times(Decay(0.06f)),
            Repeat(3, i => Tone(0.06f, t => 620 + 140 * i + 2600 * t).Times(Swell(0.06f)).Times(0.4f).At(0.14f + 0.07f * i)))),
        new Recipe("clink", Effect,
            () => Mix(Bell(Music.Hz("E6"), 0.5f).Times(0.6f), Bell(Music.Hz("B6"), 0.4f).Times(0.35f).At(0.05f), Wood(900).Times(0.4f))),
        new Recipe("leaf", Effect,
            () => Repeat(3, i => Noise(0.08f, i + 11).High(1900).Times(Swell(0.08f)).Times(1 - 0.25f * i).At(0.05f * i))),
        new Recipe("spring", Effect,
            () => Mix(Tone(0.55f, t => 210 + 90 * Sin(Tau * 14 * t) * Exp(-5 * t) + 160 * t).Times(Decay(0.2f)), Thump(130))),
        new Recipe("fits", Effect, () => Mix(Bell(Music.Hz("C5"), 1.1f).Times(0.6f), Bell(Music.Hz("E5"), 1.1f).Times(0.6f).At(0.08f),
            Bell(Music.Hz("G5"), 1.2f).Times(0.6f).At(0.16f))),
        new Recipe("key", Effect,
            () => Repeat(4, i => Bell(Music.Hz(new[] { "E6", "B5", "G6", "E6" }[i]), 0.6f).Times(0.6f).At(0.06f * i))),
        new Recipe("lock", Effect, () => Mix(Wood(700), Wood(460).At(0.09f), Marimba(Music.Hz("C5"), 0.6f).Times(0.6f).At(0.14f))),
        new Recipe("stick", Effect,
            () => Mix(Noise(0.09f, 4).Band(1400, 3).Times(Decay(0.02f)), Tone(0.16f, t => 500 - 1700 * t).Times(Decay(0.05f)))),
        new Recipe("unstick", Effect, () => Tone(0.2f, t => 180 + 3600 * t * t + 900 * t).Times(Decay(0.07f))),
        new Recipe("squelch", Effect, () => Mix(
            Noise(0.35f, 8).Band(Synth.Line((0, 350), (0.2f, 1100), (0.35f, 500)), 3).Times(Swell(0.35f)),
            Tone(0.3f, t => 130 + 500 * t).Times(Swell(0.3f)).Times(0.6f))),
        new Recipe("light", Effect, () => Mix(Whoosh(0.5f, 300, 1600), Marimba(Music.Hz("G4"), 0.6f).Times(0.6f).At(0.12f))),
        new Recipe("psst", Effect, () => Mix(Noise(0.7f, 5).High(2600).Times(t => Min(1, t * 60) * Exp(-t * 6)),
            Tone(0.3f, t => 420 - 700 * t).Times(Swell(0.3f)).Times(0.4f))),
        new Recipe("steam-on", Effect, () => Mix(Noise(1.1f, 8).High(1800).Times(t => Min(1, t * 8) * Exp(-t * 2.4f)),
            Whistle(Synth.Line((0, 700), (0.5f, 1350), (0.9f, 1300)), 0.9f).Times(0.35f))),
        new Recipe("steam-off", Effect, () => Mix(Noise(0.5f, 3).High(1800).Times(Decay(0.12f)),
            Whistle(Synth.Line((0, 1200), (0.6f, 420)), 0.6f).Times(0.4f), Wood(620).At(0.5f))),
        new Recipe("puff", Effect,
            () => Mix(Noise(0.35f, 9).High(900).Times(Decay(0.09f)), Tone(0.2f, t => 300 - 500 * t).Times(Decay(0.05f)).Times(0.5f))),
        new Recipe("wheel-on", Effect, () => Mix(Whoosh(0.9f, 200, 700), Repeat(5, i => Wood(240 + 30 * i).Times(0.7f).At(0.16f * i)))),
        new Recipe("wheel-turns", Effect, () => Repeat(4, i => Mix(Wood(i % 2 == 0 ? 230 : 270).Times(0.5f),
            Noise(0.2f, i + 5).Band(700, 1.5f).Times(Swell(0.2f)).Times(0.4f).At(0.05f)).At(0.3f * i))),
        new Recipe("wheel-off", Effect,
            () => Mix(Whoosh(0.5f, 600, 200).Times(0.6f), Repeat(3, i => Wood(300 - 50 * i).Times(0.7f).At(0.14f * i + 0.03f * i * i)))),
        new Recipe("poke", Effect,
            () => Mix(Wood(480).Times(0.6f), Tone(0.17f, t => 380 + 1900 * t).Times(Swell(0.17f)).Times(0.5f).At(0.04f))),
        new Recipe("rattle", Effect, () => Repeat(8, i => Mix(Wood(i % 2 == 0 ? 260 : 330), Thump(90).Times(0.4f)).At(0.1f * i))),
        new Recipe("burning", Background, () => Mix(Noise(3, 21).Band(420, 1.5f).Times(t => 0.35f + 0.1f * Sin(Tau * t)), Repeat(22, i =>
            Noise(0.03f, i + 3).Band(800 + 2400 * Chance(i), 2).Times(Decay(0.008f)).Times(1.6f).At(0.05f + 2.85f * Chance(i + 70))))),
        new Recipe("crackle", Effect, () =>
            Repeat(16, i => Noise(0.03f, i + 1).Band(900 + 2600 * Chance(i), 2).Times(Decay(0.008f)).Times(2).At(1.4f * Chance(i + 40)))));
}
