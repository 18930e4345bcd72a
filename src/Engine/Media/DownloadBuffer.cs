namespace Pao.Engine;

/// <summary>Bytes that one thread appends while others read them.</summary>
sealed class DownloadBuffer
{
    readonly object gate = new();
    byte[] bytes = new byte[64 * 1024];
    int length;
    bool isComplete;

    public long Length => Volatile.Read(ref length);

    /// <summary>Room for what is announced.</summary>
    public void Reserve(int expected)
    {
        lock (gate) Array.Resize(ref bytes, Math.Max(expected, length));
    }

    public void Append(ReadOnlySpan<byte> part)
    {
        lock (gate)
        {
            if (length + part.Length > bytes.Length) Array.Resize(ref bytes, Math.Max(bytes.Length * 2, length + part.Length));
            part.CopyTo(bytes.AsSpan(length));
            length += part.Length;
            Monitor.PulseAll(gate);
        }
    }

    public void Complete()
    {
        lock (gate)
        {
            isComplete = true;
            Monitor.PulseAll(gate);
        }
    }

    /// <summary>Waits until there is something at the position; 0 means that nothing more will come.</summary>
    public int Read(long position, Span<byte> target)
    {
        lock (gate)
        {
            while (length <= position && !isComplete) Monitor.Wait(gate);
            int count = (int)Math.Clamp(length - position, 0, target.Length);
            bytes.AsSpan((int)position, count).CopyTo(target);
            return count;
        }
    }

    /// <summary>For the end: what has come isn't copied when it is as long as announced.</summary>
    public byte[] ToArray()
    {
        lock (gate) return isComplete && length == bytes.Length ? bytes : bytes.AsSpan(0, length).ToArray();
    }
}
