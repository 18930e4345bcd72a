/*
 * Describes the tower's sound effects as one RecipeBook, from single knocks to longer machine
 * noises. Moving things are mostly a row of Wood knocks from Repeat over a band of noise whose
 * centre wanders along a Line, while creatures and horns are Throat voices with a hand-drawn
 * Shape. Many recipes add a bell, usually late, to mark that something is done. Times within a
 * recipe are seconds from its own start, and the lambdas are independent of each other.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooTowerSounds
{
    /// <summary>
    /// Horn uses i for length as well as start: the first call lasts 0.5 s, the second 1 s from
    /// 0.6, and the last two Shape times grow with it, so keep those expressions in step. In turn
    /// the ninth knock falls at 1.2 and the bell at 1.45, just before the noise ends at 1.5; more
    /// knocks would run into the bell. The remainder in i % 3 makes the knocks cycle through 170,
    /// 184 and 198 instead of climbing. Gull's cries last 0.3 s but start 0.26 apart, so they
    /// overlap by 0.04. Lamp's Repeat count must fit its three note names.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Goos/Tower/sounds",
        new Recipe("flower", Effect, () => Mix(Bell(Music.Hz("G4"), 1.1f).Times(0.6f), Bell(Music.Hz("D5"), 0.9f).Times(0.25f).At(0.05f))),
        new Recipe("horn", Effect, () => Repeat(2, i => Throat(0.5f + 0.5f * i, Line((0, 147), (0.9f, 147)), Line((0, 350), (0.9f, 330)),
            Line((0, 800), (0.9f, 760)), 2200,
            0.12f).Shape((0, 0), (0.06f, 0.9f), (0.4f + 0.5f * i, 0.8f), (0.5f + 0.5f * i, 0)).At(0.6f * i))),
        new Recipe("buoy", Effect, () => Mix(Wood(260), Bell(Music.Hz("B4"), 0.7f).Times(0.4f).At(0.05f))),
        new Recipe("buoys-part", Effect,
            () => Repeat(4, i => Mix(Wood(220 + 30 * i), Bell(Music.Hz("G4"), 0.5f).Times(0.25f)).At(0.09f * i))),
        new Recipe("swap", Effect, () => Mix(
            Repeat(6, i => Wood(200 + 25 * (i % 2)).Times(0.5f).At(0.14f * i)),
            Noise(0.9f, 6).Band(Line((0, 350), (0.5f, 900), (0.9f, 400)), 2).Times(Swell(0.9f)).Times(0.6f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.5f, 8).Band(Line((0, 500), (0.25f, 1200), (0.5f, 450)), 2).Times(Swell(0.5f)), Wood(300).Times(0.3f).At(0.2f))),
        new Recipe("snail", Effect, () => Throat(0.9f, Line((0, 190), (0.4f, 290), (0.9f, 170)), Line((0, 330), (0.4f, 720), (0.9f, 350)),
            Line((0, 900), (0.4f, 1250), (0.9f, 850)), 2500, 0.1f).Shape((0, 0), (0.2f, 0.9f), (0.6f, 0.7f), (0.9f, 0))),
        new Recipe("turn", Effect, () => Mix(
            Repeat(9, i => Wood(170 + 14 * (i % 3)).Times(0.5f).At(0.15f * i)),
            Noise(1.5f, 6).Band(Line((0, 240), (0.7f, 420), (1.5f, 220)), 2).Times(Swell(1.5f)).Times(0.5f),
            Bell(Music.Hz("G4"), 0.8f).Times(0.4f).At(1.45f))),
        new Recipe("lamp", Effect, () => Mix(
            Wood(520).Times(0.5f), Repeat(3, i => Bell(Music.Hz(new[] { "G4", "B4", "D5" }[i]), 0.9f).Times(0.4f).At(0.05f + 0.09f * i)))),
        new Recipe("hatch", Effect, () => Mix(
            Noise(0.35f, 6).Band(Line((0, 300), (0.2f, 1100), (0.35f, 400)), 2).Times(Swell(0.35f)), Wood(210).At(0.28f),
            Bell(Music.Hz("D5"), 0.7f).Times(0.4f).At(0.3f))),
        new Recipe("boom", Effect, () => Throat(0.8f, Line((0, 120), (0.5f, 175), (0.8f, 130)), Line((0, 300), (0.8f, 420)),
            Line((0, 1000), (0.8f, 1300)), 2300, 0.25f).Shape((0, 0), (0.2f, 0.6f), (0.8f, 0))),
        new Recipe("anemone", Effect, () => Throat(0.8f, Line((0, 420), (0.3f, 560), (0.8f, 350)), Line((0, 400), (0.4f, 800), (0.8f, 380)),
            Line((0, 1100), (0.4f, 1500), (0.8f, 1000)), 2700, 0.15f).Shape((0, 0), (0.15f, 0.9f), (0.5f, 0.7f), (0.8f, 0))),
        new Recipe("ship", Effect, () => Mix(
            Throat(0.9f, Line((0, 147), (0.9f, 140)), Line((0, 350), (0.9f, 300)), Line((0, 800), (0.9f, 700)), 2200, 0.1f)
                .Shape((0, 0), (0.1f, 0.9f), (0.7f, 0.8f), (0.9f, 0)), Bell(Music.Hz("G4"), 0.8f).Times(0.3f).At(0.9f))),
        new Recipe("gull", Effect, () => Repeat(3, i => Throat(0.3f, Line((0, 700), (0.08f, 1150), (0.3f, 640)), Line((0, 900), (0.3f,
            700)),
            Line((0, 1900), (0.3f, 1500)), 3000, 0.2f).Shape((0, 0), (0.05f, 0.8f), (0.3f, 0)).At(0.26f * i))),
        new Recipe("bell", Effect, () => Mix(Bell(Music.Hz("G4"), 1.8f), Bell(Music.Hz("D5"), 1.2f).Times(0.5f).At(0.6f),
            Bell(Music.Hz("G4"), 1.2f).Times(0.7f).At(1.2f))),
        new Recipe("fog", Effect, () => Noise(0.7f, 6).Band(Line((0, 350), (0.3f, 700), (0.7f, 300)), 1.5f).Times(Swell(0.7f))),
        new Recipe("lever", Effect, () => Mix(Wood(240), Wood(420).At(0.09f), Bell(Music.Hz("G4"), 0.6f).Times(0.4f).At(0.12f))),
        new Recipe("belt", Effect, () => Mix(
            Noise(0.8f, 6).Band(Line((0, 260), (0.4f, 700), (0.8f, 350)), 1.2f).Times(Swell(0.8f)),
            Repeat(4, i => Wood(220 + 40 * i).Times(0.5f).At(0.15f * i)))),
        new Recipe("wheel-on", Effect, () => Mix(
            Noise(1, 6).Band(Line((0, 300), (0.6f, 900), (1, 600)), 1.2f).Times(Swell(1)),
            Repeat(5, i => Wood(190 + 30 * i).Times(0.5f).At(0.17f * i)))),
        new Recipe("wheel-off", Effect, () => Mix(
            Noise(0.6f, 6).Band(Line((0, 700), (0.6f, 250)), 1.2f).Times(Swell(0.6f)), Wood(170).At(0.35f))));
}
