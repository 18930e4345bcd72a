/*
 * Holds one channel's keys in order of time and works out the value between the two around a
 * moment.
 */
namespace Pao.Engine;

/// <summary>How one thing of one piece changes over an animation.</summary>
abstract class Track(string piece, Channel channel)
{
    public string Piece => piece;

    public Channel Channel => channel;
}

sealed class Track<T>(string piece, Channel<T> channel, Key<T>[] keys) : Track(piece, channel)
{
    public float End => keys[^1].Time;

    public Track<T> Then(Key<T>[] later) => new(Piece, channel, [.. keys, .. later]);

    public T At(float time)
    {
        // Of keys with equal times the last wins, so the span divided by below is never zero.
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        Key<T> before = keys[next - 1];
        if (next == keys.Length || channel.IsStepped) return before.Value;
        Key<T> after = keys[next];
        float share = (time - before.Time) / (after.Time - before.Time);
        // The key ahead brings the ease: between keys at 1 and 3, time 1.5 gives share 0.25.
        return channel.Blend(before.Value, after.Value, (after.Ease ?? Ease.InOutSine).At(share));
    }
}
