using System.Runtime.CompilerServices;

namespace Pao.Engine;

/// <summary>One run through a clip, resampled to the mixer's rate.</summary>
struct Playhead(Clip clip, float volume = 1)
{
    readonly Clip clip = clip;
    readonly float volume = volume;
    float left = float.NaN, right; // the loudness reached; not a number: not heard yet

    /// <summary>In samples of the clip.</summary>
    public double Position;

    /// <summary>Samples of silence still to come.</summary>
    public int Delay;

    public bool IsOn = true, IsHeld, IsLooping;

    public readonly bool Sounds => IsOn && !IsHeld;

    /// <summary>Going on in the middle of a clip clicks, unless it swells up.</summary>
    public void FadeIn() => left = right = Position > 0 ? 0 : float.NaN;

    /// <summary>Goes to the place where the other one is. False while one of the two has nothing to play there yet.</summary>
    public bool Join(in Playhead other)
    {
        ClipData data = clip.Now, otherData = other.clip.Now;
        Position = other.Position * data.Rate / otherData.Rate;
        Delay = other.Delay;
        return other.Sounds && Reaches(data, Position) && Reaches(otherData, other.Position);

        static bool Reaches(in ClipData data, double position) => data.IsComplete || position < data.Frames - Mixer.Block;
    }

    /// <summary>Adds stereo samples; the loudness glides from the last block's to the one asked for.</summary>
    public void Mix(Span<float> to, float pitch, float leftTarget, float rightTarget)
    {
        int wait = Math.Min(Delay, to.Length / 2);
        Delay -= wait;
        to = to[(wait * 2)..];
        if (to.IsEmpty) return;

        (short[] data, int length, bool isComplete, int channels, int rate, int start) = clip.At((int)Position);
        IsLooping &= start == 0; // the beginning is no longer there
        int end = isComplete ? length : length - 3; // the curve between two samples needs their neighbours
        int count = to.Length / 2;
        double step = (double)pitch * rate / Mixer.Rate;
        float scale = step == 0 ? 0 : volume / 32767; // a sample that is held still is not a sound
        leftTarget *= scale;
        rightTarget *= scale;
        if (float.IsNaN(left)) (left, right) = (leftTarget, rightTarget);
        float leftStep = (leftTarget - left) / count, rightStep = (rightTarget - right) / count;

        double position = Position; // locals, because this loop is where the mixer spends its time
        float leftNow = left, rightNow = right;
        for (int i = 0; i < count; i++)
        {
            if (position >= end && (!isComplete || !BeginAgain(ref position, length))) break;
            int frame = (int)position;
            float fraction = (float)(position - frame);
            float first = Sample(data, start, frame, fraction, length, channels, 0);
            float second = channels == 1 ? first : Sample(data, start, frame, fraction, length, channels, 1);
            leftNow += leftStep;
            rightNow += rightStep;
            to[2 * i] += first * leftNow;
            to[2 * i + 1] += second * rightNow;
            position += step;
        }
        (left, right) = (leftTarget, rightTarget);

        // A clip that ends exactly with the block has ended now, not a block later: many small steps add up a little short.
        double whole = Math.Round(position);
        if (Math.Abs(position - whole) < 1e-6) position = whole;
        if (isComplete && position >= length) BeginAgain(ref position, length);
        Position = position;
    }

    bool BeginAgain(ref double position, int length)
    {
        IsOn = IsLooping && length > 0;
        position = IsOn ? position % length : 0;
        return IsOn;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    readonly float Sample(short[] data, int start, int frame, float fraction, int length, int channels, int channel)
    {
        int at = (frame - start) * channels + channel;
        if (fraction == 0) return data[at];
        if (frame > 0 && frame < length - 2)
            return Curve(data[at - channels], data[at], data[at + channels], data[at + 2 * channels], fraction);
        return Curve(data[(Wrap(frame - 1, length) - start) * channels + channel], data[at],
            data[(Wrap(frame + 1, length) - start) * channels + channel], data[(Wrap(frame + 2, length) - start) * channels + channel],
            fraction);
    }

    readonly int Wrap(int frame, int length) => IsLooping ? (frame + length) % length : Math.Clamp(frame, 0, length - 1);

    /// <summary>A smooth line through four samples, between the middle two.</summary>
    static float Curve(float a, float b, float c, float d, float t) =>
        b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
}
