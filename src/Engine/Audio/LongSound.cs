namespace Pao.Engine;

/// <summary>
/// A sound that is too long to lie in memory: it is decoded some seconds ahead of where it is heard, and forgotten behind.
/// It has one listener at a time; whoever goes back waits for a moment, and whoever jumps ahead for a little longer.
/// </summary>
sealed class LongSound(Func<Stream> open, string file)
{
    const int SecondsAhead = 5, SecondsHeld = 10;

    /// <summary>Frames before the listener's place, which the curve between two samples needs.</summary>
    const int KeptBehind = 4;

    sealed record Stretch(ClipData Data);

    SampleReader? reader;
    float[] chunk = [];

    /// <summary>Swapped with the samples in use, which may still be heard for an instant.</summary>
    short[] spare = [];

    volatile Stretch held = new(new ClipData([], 0, false, 1, Mixer.Rate));
    int isDecoding;

    /// <summary>What is in memory now.</summary>
    public ClipData Now => held.Data;

    /// <summary>What can be heard at a place: nothing until it has been decoded. Any thread may ask, and none has to wait.</summary>
    public ClipData At(int frame)
    {
        ClipData now = Now;
        bool isThere = frame > now.First || now.First == 0;
        if ((!isThere || !now.IsComplete && now.Frames < frame + SecondsAhead * now.Rate) && Interlocked.Exchange(ref isDecoding, 1) == 0)
            Task.Run(() => DecodeFrom(frame));
        return isThere ? now : now with { Frames = 0, IsComplete = false };
    }

    void DecodeFrom(int frame)
    {
        try
        {
            if (reader is null || frame <= Now.First) Begin();
            while (!Now.IsComplete && Now.Frames < frame + SecondsAhead * Now.Rate) DecodeSome(frame);
        }
        catch (Exception problem)
        {
            Log.Error(problem, $"Sound {file} is damaged");
            held = new(Now with { IsComplete = true });
        }
        Volatile.Write(ref isDecoding, 0);
    }

    void Begin()
    {
        reader = ClipDecoder.Open(open(), file);
        chunk = new float[reader.ChunkLength];
        int length = SecondsHeld * reader.Rate * reader.Channels;
        spare = new short[length];
        held = new(new ClipData(new short[length], 0, false, reader.Channels, reader.Rate));
    }

    void DecodeSome(int listener)
    {
        int count = reader!.Read(chunk);
        ClipData now = Now;
        int end = (now.Frames - now.First) * now.Channels;
        if (end + count > now.Samples.Length)
        {
            int first = Math.Max(now.First, Math.Min(listener, now.Frames) - KeptBehind);
            Span<short> kept = now.Samples.AsSpan((first - now.First) * now.Channels, (now.Frames - first) * now.Channels);
            kept.CopyTo(spare);
            (now, spare, end) = (now with { Samples = spare, First = first }, now.Samples, kept.Length);
        }
        Clip.ToShorts(chunk.AsSpan(0, count), now.Samples.AsSpan(end));
        held = new(now with { Frames = now.Frames + count / now.Channels, IsComplete = count == 0 });
    }
}
