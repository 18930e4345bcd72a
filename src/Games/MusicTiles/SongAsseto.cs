namespace Pao.Games.MusicTiles;

/// <summary>A song in pieces. The three lists go together: what a tile plays, how long it lasts, and where it comes down.</summary>
public sealed class SongAsseto : Asset
{
    /// <summary>In the recording, each piece has so many seconds to ring out before the next one.</summary>
    public const float Tail = 0.5f;

    public int beatsPerMinute, beatsPerBar;
    public List<Clip> audioClips = [];
    public List<int> beatsPerClip = [], lanesPerClip = [];

    /// <summary>All pieces, one after the other.</summary>
    public Clip? recording;

    /// <summary>Cuts the recording, which takes a moment the first time. Any thread may ask.</summary>
    public SongAsseto GetReady()
    {
        if (recording is null || audioClips.Count > 0) return this;
        var pieces = new List<Clip>();
        float place = 0;
        foreach (int beats in beatsPerClip)
        {
            int start = ToSamples(place), end = ToSamples(place += beats * 60f / beatsPerMinute + Tail);
            var samples = new float[end - start];
            recording.Read(start, samples);
            pieces.Add(Clip.FromSamples(samples, 1, recording.Rate, $"{Name} {pieces.Count + 1}"));
        }
        audioClips = pieces;
        return this;

        int ToSamples(float seconds) => (int)MathF.Round(seconds * recording.Rate);
    }
}
