namespace Pao.Engine;

/// <summary>The last stereo samples of an effect, readable between two of them.</summary>
sealed class DelayLine(int frames)
{
    readonly Vector2[] ring = new Vector2[frames]; // a power of two
    int at;

    public void Add(Vector2 sample)
    {
        at = (at + 1) & (ring.Length - 1);
        ring[at] = sample;
    }

    public Vector2 Read(float framesAgo)
    {
        int whole = (int)framesAgo;
        Vector2 newer = ring[(at - whole) & (ring.Length - 1)], older = ring[(at - whole - 1) & (ring.Length - 1)];
        return newer + (older - newer) * (framesAgo - whole);
    }
}
