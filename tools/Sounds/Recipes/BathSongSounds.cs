namespace Pao.Tools.Sounds;

/// <summary>The bath song, which all worlds of the soft ones sing on instruments of their own, and what lies around their levels.</summary>
static class BathSongSounds
{
    const string Song = "G4 E4 G4 C5:2 G4 | A4 F4 A4 C5:2 - | B4 G4 B4 D5:2 B4 | C5:2 E5 C5:2 - | E5 C5 E5 G5:2 E5 | F5 D5 F5 A5:2 - "
        + "| G5 E5 C5 D5:2 B4 | C5:4 -:2",
        Steps = "C3 G3 E3 C3 G3 E3 | F3 C4 A3 F3 C4 A3 | G3 D4 B3 G3 D4 B3 | C3 G3 E3 C3 G3 E3 | C3 G3 E3 C3 G3 E3 "
            + "| D3 A3 F3 D3 A3 F3 | G3 D4 B3 G3 D4 B3 | C3 G3 E3 C3 G3 E3";

    /// <summary>Leaves crunch on the beat, and now and then an apple falls between.</summary>
    const string LeavesAndApples = """
        shaker .3 C4 - C4 C4 - C4 | C4 - C4 C4 - C4 | C4 - C4 C4 - C4 | C4 - C4 C4 - C4 | C4 - C4 C4 - C4 | C4 - C4 C4 - C4
            | C4 - C4 C4 - C4 | C4 - C4 C4 - C4
        drum .35 -:6 | -:4 C4 - | -:6 | - C4 -:2 C4 - | -:6 | -:4 C4 - | -:6 | -:3 C4 C4 -
        """;

    /// <summary>Two bells rock on the waves.</summary>
    const string Buoys = "bell .22 C5:3 G4:3 | -:6 | D5:3 G4:3 | -:6 | C5:3 G4:3 | -:6 | D5:3 G4:3 | C5:6";

    public static readonly RecipeBook Forest = new("src/Goos/Forest/songs", Version("bath-song", 150, "whistle", 0.5f, "marimba")),
        Beach = new("src/Goos/Beach/songs", Version("bath-song", 160, "pluck", 0.5f, "pluck"), Grumlo(160)),
        DarkForest = new("src/Goos/DarkForest/songs", Version("bath-song", 100, "marimba", 0.5f, "accordion")),
        Sunset = new("src/Goos/Autumn/songs", Version("bath-song", 140, "violin", 0.4f, "pluck", LeavesAndApples)),
        Tower = new("src/Goos/Tower/songs", Version("bath-song", 126, "accordion", 0.35f, "tuba", Buoys)),
        Map = new("src/Goos/Journey/songs", Version("road-song", 160, "bell", 0.4f, "marimba") with
        {
            Kind = SoundKind.Music with { Loudness = -18.5f }, // on the map little else is heard
        });

    /// <summary>A barrel organ, and the single voices of its pipes.</summary>
    public static readonly RecipeBook Castle =
            new("src/Goos/Castle/songs", Version("bath-song", 138, "accordion", 0.3f, "marimba"), Grumlo(138)),
        CastleVoices = new("src/Goos/Castle/sounds",
            Voice("voice-1", "whistle", Song), Voice("voice-2", "bell", Song), Voice("voice-3", "tuba", Steps),
            Voice("voice-4", "pluck", Steps));

    /// <summary>A mouth organ and a hand drum at the campfire. The popcorn answers.</summary>
    public static readonly RecipeBook Camp =
        new("src/Goos/DarkAutumn/songs", new Recipe("bath-song", SoundKind.Music, () => Tune(122, 48, $"""
        accordion .34 G4 E4 G4 C5:2 G4 | A4 F4 A4 C5:2 - | B4 G4 B4 D5:2 B4 | C5:2 E5 C5:2 - | -:24
        accordion .15 -:42 | C4+E4+G4+C5:4 -:2
        popcorn .48 -:23 G5 | E5 C5 E5 G5:2 E5 | F5 D5 F5 A5:2 - | G5 E5 C5 D5:2 B4 | -:2 C5:.5 E5:.5 G5:.5 C6:.5 -:2
        bass .5 C3:3 G2:3 | F2:3 C3:3 | G2:3 D3:3 | C3:3 G2:3 | C3:3 G2:3 | D3:3 F2:3 | G2:3 G2:3 | C3:3 C3:3
        drum .3 {string.Join(" | ", Enumerable.Repeat("C2:3 C2:2 C2", 8))}
        embers .3 {string.Join(" ", Enumerable.Repeat("C2:4", 12))}
        """).LoopInRoom(0.12f)));

    /// <summary>Two strings and finger cymbals at noon. The cicadas hold their breath at the end of each line.</summary>
    public static readonly RecipeBook Temple =
        new("src/Goos/Temple/songs", new Recipe("bath-song", SoundKind.Music, () => Tune(116, 48, $"""
        pluck .5 {Song}
        pluck .26 E4 C4 E4 G4:2 E4 | F4 C4 F4 A4:2 - | G4 D4 G4 B4:2 G4 | G4:2 C5 G4:2 - | C5 G4 C5 E5:2 C5 | D5 A4 D5 F5:2 -
            | D5 C5 G4 B4:2 G4 | G4:4 -:2
        bass .5 C3:3 G3 E3 G3 | F3:3 C4 A3 C4 | G3:3 D4 B3 D4 | C3:3 G3 E3 G3 | C3:3 G3 E3 G3 | D3:3 A3 F3 A3 | G3:3 D4 B3 D4 | C3:3 G3 C3:2
        bell .1 -:5 G6 | -:3 C6 -:2 | -:5 G6 | -:3 C6 E6 C6 | -:5 G6 | -:3 D6 -:2 | -:5 G6 | -:2 E6 G6 C6 -
        pot .2 C5:2 - C5 C5 - | C5:2 - C5 -:2 | C5:2 - C5 C5 - | C5:2 - C5 -:2 | C5:2 - C5 C5 - | C5:2 - C5 -:2 | C5:2 - C5 C5 -
            | C5:2 C5:2 -:2
        cicadas .1 F8:10 -:2 | F8:10 -:2 | F8:10 -:2 | F8:8 -:4
        """).LoopInRoom(0.15f)));

    /// <summary>
    /// On the peak two worlds play together: the forest's flute with the beach's strings, then the sunset's fiddle with the grove's keys.
    /// </summary>
    public static readonly RecipeBook Peak = new("src/Goos/Peak/songs", new Recipe("bath-song", SoundKind.Music, () => Tune(126, 48, $"""
        whistle .42 G4 E4 G4 C5:2 G4 | A4 F4 A4 C5:2 - | B4 G4 B4 D5:2 B4 | C5:2 E5 C5:2 - | -:24
        pluck .4 C3 G3 E3 C3 G3 E3 | F3 C4 A3 F3 C4 A3 | G3 D4 B3 G3 D4 B3 | C3 G3 E3 C3 G3 E3 | -:24
        violin .36 -:24 | E5 C5 E5 G5:2 E5 | F5 D5 F5 A5:2 - | G5 E5 C5 D5:2 B4 | C5:4 -:2
        marimba .42 -:24 | C3 G3 E3 C3 G3 E3 | D3 A3 F3 D3 A3 F3 | G3 D4 B3 G3 D4 B3 | C3 G3 E3 C3 G3 E3
        bell .12 -:5 G5 | -:5 A5 | -:5 B5 | -:4 C6:2 | -:5 E6 | -:5 F6 | -:5 D6 | -:3 G5 E5 C6
        sleigh .14 {string.Join(" | ", Enumerable.Repeat("C4:3 C4:3", 8))}
        """).LoopInRoom(0.25f)), Grumlo(126));

    /// <summary>Everybody's instrument at once, for the one who has never sung in a bath before.</summary>
    public static readonly RecipeBook WholeSong =
        new("src/Goos/Peak/sounds", new Recipe("whole-song", SoundKind.Music, () => Tune(140, 48, $"""
        whistle .3 {Song}
        violin .24 {Song}
        accordion .14 E4 C4 E4 G4:2 E4 | F4 C4 F4 A4:2 - | G4 D4 G4 B4:2 G4 | G4:2 C5 G4:2 - | C5 G4 C5 E5:2 C5 | D5 A4 D5 F5:2 -
            | D5 C5 G4 B4:2 G4 | G4:4 -:2
        pluck .3 {Steps}
        marimba .3 {Steps}
        tuba .22 C3:3 G3:3 | F3:3 C3:3 | G3:3 D3:3 | C3:3 G3:3 | C3:3 G3:3 | D3:3 A3:3 | G3:3 D3:3 | C3:3 C3:3
        bell .12 -:5 G5 | -:5 A5 | -:5 B5 | -:4 C6:2 | -:5 E6 | -:5 F6 | -:5 D6 | -:3 G5 E5 C6
        popcorn .2 -:23 G5 | -:23 C6
        drum .24 {string.Join(" | ", Enumerable.Repeat("C2:3 C2:2 C2", 8))}
        sleigh .12 {string.Join(" | ", Enumerable.Repeat("C4:3 C4:3", 8))}
        """).LoopInRoom(0.2f)));

    public static readonly RecipeBook Frame = new("src/Goos/Frame/sounds",
        new("crystal", Effect,
            () => Repeat(5, i => Bell(Hz(((string[])["E5", "G5", "B5", "E6", "G6"])[i]), 1.1f).Times(0.5f).At(0.08f * i)).Room(0.35f)),
        new("evening-comes", Effect,
            () => Repeat(6, i => Bell(Hz(((string[])["C6", "B5", "A5", "G5", "F5", "E5"])[i]), 0.5f).Times(0.2f + 0.05f * i).At(0.13f * i))
                .Room(0.25f)),
        new("night-falls", Effect,
            () => Repeat(3, i => Bell(Hz(((string[])["G5", "E5", "C5"])[i]), 1).Times(0.5f).At(0.16f * i)).Room(0.4f)),
        new("good-morning", Effect, () => Repeat(3, i => Marimba(Hz(((string[])["C5", "E5", "G5"])[i]), 0.6f).At(0.1f * i)).Room(0.2f)));

    /// <summary>Heavy steps and a rumbling tummy below the song. Now and then the smallest goo giggles on his head.</summary>
    static Recipe Grumlo(float beats) => new("grumlo", SoundKind.Music, () => Tune(beats, 48, $"""
        tuba .5 C3:2 - G2:2 - | F2:2 - C3:2 - | G2:2 - D3:2 - | C3:2 - E3 G2:2 | C3:2 - G2:2 - | D3:2 - A2:2 - | G2:2 - B2:2 - | C3:2 - C3:3
        drum .4 {string.Join(" | ", Enumerable.Repeat("C2:3 C2:3", 8))}
        jaw-harp .3 -:6 | -:3 C3:3 | -:6 | -:3 C3:3 | -:6 | -:3 D3:3 | -:6 | -:3 C3:3
        bell .1 -:24 | -:5 G6 | -:5 A6 | -:5 B6 | -:3 C6 E6 G6
        """).LoopInRoom(0.12f));

    static Recipe Voice(string name, string instrument, string notes) =>
        new(name, SoundKind.Music, () => Tune(138, 48, $"{instrument} .5 {notes}").LoopInRoom(0.15f));

    static Recipe Version(string name, float beats, string singer, float loudness, string steps, string more = "") =>
        new(name, SoundKind.Music, () => Tune(beats, 48, $"""
        {singer} {loudness.ToString(System.Globalization.CultureInfo.InvariantCulture)} {Song}
        {steps} .35 {Steps}
        {more}
        """).LoopInRoom(0.15f));
}
