using System.Numerics;

namespace Pao.Engine;

static class Fourier
{
    /// <summary>In place; the length must be a power of two.</summary>
    public static void Transform(Span<float> real, Span<float> imaginary)
    {
        int size = real.Length;
        if (!BitOperations.IsPow2(size)) throw new ArgumentException($"{size} is not a power of two");
        Reorder(real, imaginary);
        for (int half = 1; half < size; half *= 2)
        {
            for (int k = 0; k < half; k++)
            {
                var (sine, cosine) = MathF.SinCos(-MathF.PI * k / half);
                for (int low = k; low < size; low += half * 2)
                {
                    int high = low + half;
                    float turnedReal = real[high] * cosine - imaginary[high] * sine;
                    float turnedImaginary = real[high] * sine + imaginary[high] * cosine;
                    real[high] = real[low] - turnedReal;
                    imaginary[high] = imaginary[low] - turnedImaginary;
                    real[low] += turnedReal;
                    imaginary[low] += turnedImaginary;
                }
            }
        }
    }

    /// <summary>Swaps every element with the one whose index has the same bits backwards.</summary>
    static void Reorder(Span<float> real, Span<float> imaginary)
    {
        for (int i = 1, mirrored = 0; i < real.Length; i++)
        {
            int bit = real.Length >> 1;
            for (; (mirrored & bit) != 0; bit >>= 1) mirrored ^= bit;
            mirrored ^= bit;
            if (i >= mirrored) continue;
            (real[i], real[mirrored]) = (real[mirrored], real[i]);
            (imaginary[i], imaginary[mirrored]) = (imaginary[mirrored], imaginary[i]);
        }
    }
}
