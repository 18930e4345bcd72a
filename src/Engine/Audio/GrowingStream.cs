namespace Pao.Engine;

/// <summary>
/// Bytes that arrive while they are read: one thread adds them, another (a decoder) reads and waits for more.
/// Disposing ends the waiting; <see cref="Bytes"/> can be read for ever.
/// </summary>
public sealed class GrowingStream : Stream
{
    readonly object gate = new();
    byte[] buffer = new byte[65536];
    int count, position;
    bool isFinished;

    public int Count
    {
        get { lock (gate) return count; }
    }

    public byte[] Bytes
    {
        get { lock (gate) return buffer[..count]; }
    }

    public void Add(ReadOnlySpan<byte> bytes)
    {
        lock (gate)
        {
            int end = count + bytes.Length;
            if (end > buffer.Length) Array.Resize(ref buffer, Math.Max(buffer.Length * 2, end));
            bytes.CopyTo(buffer.AsSpan(count));
            count = end;
            Monitor.PulseAll(gate);
        }
    }

    /// <summary>Nothing more will come. Without this call (or Dispose) a decoder waits for ever.</summary>
    public void Finish()
    {
        lock (gate)
        {
            isFinished = true;
            Monitor.PulseAll(gate);
        }
    }

    public override int Read(Span<byte> to)
    {
        lock (gate)
        {
            while (position >= count && !isFinished) Monitor.Wait(gate);
            int read = Math.Min(to.Length, count - position);
            buffer.AsSpan(position, read).CopyTo(to);
            position += read;
            return read;
        }
    }

    public override int Read(byte[] to, int offset, int length) => Read(to.AsSpan(offset, length));

    protected override void Dispose(bool disposing) => Finish();

    public override bool CanRead => true;
    public override bool CanSeek => false;
    public override bool CanWrite => false;
    public override long Length => throw new NotSupportedException();
    public override long Position { get => position; set => throw new NotSupportedException(); }
    public override void Flush() { }
    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();
    public override void Write(byte[] from, int offset, int length) => throw new NotSupportedException();
}
