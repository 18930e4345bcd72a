using static System.MathF;

namespace Pao.Tools.Sounds;

static class GooTowerSounds
{
    public static readonly RecipeBook Book = new("src/Platformer/Tower/sounds",
        new Recipe("flower", Effect, () => Mix(Bell(Music.Hz("G4"), 1.1f).Times(0.6f), Bell(Music.Hz("D5"), 0.9f).Times(0.25f).At(0.05f))),
        new Recipe("bush", Effect, () => Mix(
            Noise(0.5f, 8).Band(Line((0, 500), (0.25f, 1200), (0.5f, 450)), 2).Times(Swell(0.5f)), Wood(300).Times(0.3f).At(0.2f))),
        new Recipe("snail", Effect, () => Throat(0.9f, Line((0, 190), (0.4f, 290), (0.9f, 170)), Line((0, 330), (0.4f, 720), (0.9f, 350)),
            Line((0, 900), (0.4f, 1250), (0.9f, 850)), 2500, 0.1f).Shape((0, 0), (0.2f, 0.9f), (0.6f, 0.7f), (0.9f, 0))),
        new Recipe("turn", Effect, () => Mix(
            Repeat(9, i => Wood(170 + 14 * (i % 3)).Times(0.5f).At(0.15f * i)),
            Noise(1.5f, 6).Band(Line((0, 240), (0.7f, 420), (1.5f, 220)), 2).Times(Swell(1.5f)).Times(0.5f),
            Bell(Music.Hz("G4"), 0.8f).Times(0.4f).At(1.45f))),
        new Recipe("lamp", Effect, () => Mix(
            Wood(520).Times(0.5f), Repeat(3, i => Bell(Music.Hz(new[] { "G4", "B4", "D5" }[i]), 0.9f).Times(0.4f).At(0.05f + 0.09f * i)))));
}
