namespace Pao.Tools.Sounds;

/// <summary>A house in which one can fall up.</summary>
static class UpsideDownSounds
{
    public static readonly RecipeBook Book = new("src/Games/UpsideDown/sounds",
    [
        new("up", Effect, () =>
            Mix(Whoosh(0.28f, 400, 1700).Times(0.5f), Whistle(Line((0, 520), (0.26f, 1250)), 0.28f).Times(Swell(0.28f)))),
        new("down", Effect, () =>
            Mix(Whoosh(0.28f, 1700, 400).Times(0.5f), Whistle(Line((0, 1250), (0.26f, 520)), 0.28f).Times(Swell(0.28f)))),
        new("thud", Effect, () => Mix(Thump(95), Wood(320).Times(0.4f))),
        // Whoever is run into makes the noise of what it stands on: china, wood, a spring.
        new("hit-1", Effect, () =>
            Mix(Thump(130), Repeat(4, i => Struck(1700 + 310 * i, 0.3f, (1, 0.5f, 0.05f), (2.7f, 0.3f, 0.03f)).At(0.05f + 0.07f * i)))),
        new("hit-2", Effect, () => Mix(Thump(110), Repeat(5, i => Wood(700 - 80 * i).At(0.06f * i)))),
        new("hit-3", Effect, () => Mix(Thump(120), Tone(0.6f, t => 210 + 70 * MathF.Sin(55 * t) * MathF.Exp(-4 * t)).Times(Decay(0.2f)))),
        .. Enumerable.Range(1, 2).Select(i => new Recipe($"paper-{i}", Effect, () => Repeat(5, n =>
            Noise(0.06f, 7 * i + n).Band(3200 + 400 * n, 0.8f).Times(Decay(0.02f)).At(0.035f * n)))),
        new("bump", Effect, () =>
            Repeat(6, i => Mix(Thump(90 + 14 * i), Wood(300 + 70 * i).Times(0.4f)).Times(1 - 0.12f * i).At(0.07f * i))),

        // Somebody practises the same stairs all day.
        new("polka", SoundKind.Music, () => Tune(126, 64, """
            bass      .8  C3 G2 C3 G2 | F2 C3 G2 D3 | C3 G2 C3 G2 | D3 G2 C3:2 | C3 G2 C3 G2 | F2 C3 G2 D3 | C3 G2 A2 E2 | G2 G2 C3:2
                | A2 E2 A2 E2 | D3 A2 D3 A2 | G2 D3 G2 D3 | C3 G2 C3 G2 | A2 E2 A2 E2 | D3 A2 D3 A2 | G2 D3 G2 B2 | C3 G2 C3:2
            accordion .13 -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 | -:.5 F4+A4:.5 -:.5 F4+A4:.5 -:.5 F4+B4:.5 -:.5 F4+B4:.5
                | -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 | -:.5 F4+B4:.5 -:.5 F4+B4:.5 E4+G4:2
                | -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+G4:.5 | -:.5 F4+A4:.5 -:.5 F4+A4:.5 -:.5 F4+B4:.5 -:.5 F4+B4:.5
                | -:.5 E4+G4:.5 -:.5 E4+G4:.5 -:.5 E4+A4:.5 -:.5 E4+A4:.5 | -:.5 F4+B4:.5 -:.5 F4+B4:.5 E4+G4:2 | -:32
            pluck     .5  C5:.5 D5:.5 E5:.5 F5:.5 G5 E5 | A5:.5 G5:.5 F5:.5 E5:.5 D5 B4 | C5:.5 D5:.5 E5:.5 F5:.5 G5 C6
                | B5:.5 A5:.5 G5:.5 D5:.5 C5:2 | C6:.5 B5:.5 A5:.5 G5:.5 E5 G5 | F5:.5 G5:.5 A5:.5 B5:.5 D6 G5
                | C6:.5 B5:.5 A5:.5 G5:.5 C5 E5 | D5:.5 E5:.5 F5:.5 B4:.5 C5:2 | -:32
            marimba   .5  -:32 | A4:.5 B4:.5 C5:.5 D5:.5 E5 C5 | F5:.5 E5:.5 D5:.5 C5:.5 D5 A4 | G4:.5 A4:.5 B4:.5 C5:.5 D5 B4
                | E5:.5 D5:.5 C5:.5 B4:.5 C5 G4 | A5:.5 G5:.5 F5:.5 E5:.5 E5 C5 | F5:.5 E5:.5 D5:.5 C5:.5 A4 D5
                | G5:.5 F5:.5 E5:.5 D5:.5 B4 G4 | C5:.5 E5:.5 G5:.5 E5:.5 C5:2
            sleigh    .08 -:32 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3
                | C3 C3 C3 C3
            """)),
        // The same stairs, seen from the ceiling: what went up goes down.
        new("party", SoundKind.Music, () => Tune(112, 36, """
            bass      .8  C3:3 | G2:3 | A2:3 | E3:3 | F2:3 | C3:3 | D3:3 | G2:3 | C3:3 | F2:3 | G2:3 | C3:3
            accordion .13 - E4+G4 E4+G4 | - D4+G4 D4+G4 | - C4+E4 C4+E4 | - B3+E4 B3+E4 | - A3+C4 A3+C4 | - E4+G4 E4+G4 | - F4+A4 F4+A4
                | - D4+B4 D4+B4 | - E4+G4 E4+G4 | - F4+A4 F4+A4 | - F4+B4 F4+B4 | - E4+G4 E4+G4
            violin    .22 G5 F5 E5 | D5:2 B4 | C5 B4 A4 | G4:3 | A4 G4 F4 | E4:2 G4 | F4 A4 D5 | B4:3 | G5 F5 E5 | D5 C5 A4 | B4:2 D5 | C5:3
            bell      .2  C6:3 | -:3 | A5:3 | -:3 | F5:3 | -:3 | D6:3 | -:3 | C6:3 | -:3 | B5:3 | C6:3
            """)),
    ]);
}
