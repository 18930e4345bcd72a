namespace Pao.Games.MusicTiles;

/// <summary>
/// From a night so slow that the smallest can keep up with every second candle, to a sleigh ride. The recordings are cut after the same
/// beats when they are made.
/// </summary>
static class SongBook
{
    public static SongAsseto[] Open(SceneBuilder scene) =>
    [
        Song(scene, "snowy-night", 84, 3, Repeat("3", 23), "2 1 2 3"),
        Song(scene, "lucia-cow", 120, 3, Repeat("3", 32), "1 2 3 2"),
        Song(scene, "star-boys", 112, 4, Repeat("2 2 4", 7) + " 2 2 2 2 4", "1 2 3 1 3 2"),
        Song(scene, "sleigh-horse", 132, 4, "4 4 2 2 4 2 2 2 2 2 2 2 2 4 4 2 2 4 2 2 2 2 2 2 4", "1 3 2 3 1 2"),
    ];

    /// <param name="lanes">They begin again when they are used up.</param>
    static SongAsseto Song(SceneBuilder scene, string name, int beatsPerMinute, int beatsPerBar, string beats, string lanes)
    {
        int[] lengths = Numbers(beats), places = Numbers(lanes);
        return new SongAsseto
        {
            Name = name,
            recording = scene.Sound(name),
            beatsPerMinute = beatsPerMinute,
            beatsPerBar = beatsPerBar,
            beatsPerClip = [.. lengths],
            lanesPerClip = [.. lengths.Select((_, i) => places[i % places.Length])],
        };
    }

    static string Repeat(string part, int times) => string.Join(' ', Enumerable.Repeat(part, times));

    static int[] Numbers(string text) => [.. text.Split(' ').Select(int.Parse)];
}
