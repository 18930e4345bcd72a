namespace Pao.Games.TalkBack;

/// <summary>
/// Tells voices from a fan, a hum or a hiss: a voice falls silent between its words, and they never do. So the room is as loud as the
/// quietest moment of the last few seconds, and a voice is a good deal louder.
/// </summary>
public sealed class RoomTone
{
    const float Moment = 0.1f, Memory = 3, VoiceAboveRoom = 3;

    readonly float[] peaks = new float[(int)(Memory / Moment)];
    readonly int rate;
    float peak;
    int heard, oldest;

    public RoomTone(int rate)
    {
        this.rate = rate;
        Forget();
    }

    /// <summary>Up to here a sound is the room's own. Nothing is louder until a first moment was heard.</summary>
    public float Ceiling => VoiceAboveRoom * peaks.Min();

    public void Forget() => Array.Fill(peaks, float.PositiveInfinity);

    public void Hear(ReadOnlySpan<float> samples)
    {
        foreach (float sample in samples)
        {
            peak = MathF.Max(peak, MathF.Abs(sample));
            if (++heard < Moment * rate) continue;
            peaks[oldest] = peak;
            oldest = (oldest + 1) % peaks.Length;
            (peak, heard) = (0, 0);
        }
    }
}
