namespace Pao.Games.TalkBack;

/// <summary>Whether a child shouts or whispers, it is answered as loudly as the app speaks.</summary>
public static class Loudness
{
    /// <summary>As in the loudest second of the app's own voices.</summary>
    const float Wanted = 0.1f, HighestPeak = 0.7f;

    /// <summary>What holds no voice stays as it is: a room's mere noise would become a storm.</summary>
    public static void Even(Span<float> said, int rate)
    {
        var room = new RoomTone(rate);
        room.Hear(said);
        float peak = 0;
        foreach (float sample in said) peak = MathF.Max(peak, MathF.Abs(sample));
        if (peak < Singing.Silence || peak <= room.Ceiling) return;
        float gain = MathF.Min(Wanted / LoudestSecond(said, rate), HighestPeak / peak);
        foreach (ref float sample in said) sample *= gain;
    }

    static float LoudestSecond(ReadOnlySpan<float> said, int rate)
    {
        double energy = 0, most = 0;
        for (int i = 0; i < said.Length; i++)
        {
            energy += said[i] * said[i];
            if (i >= rate) energy -= said[i - rate] * said[i - rate];
            most = Math.Max(most, energy);
        }
        return MathF.Sqrt((float)most / rate);
    }
}
