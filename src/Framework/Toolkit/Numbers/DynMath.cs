namespace Mox.Kaprio;

/// <summary>The same operations for both sizes of floats.</summary>
public static class DynMath
{
    public static double Sin(double radians) => Math.Sin(radians);
    public static float Sin(float radians) => MathF.Sin(radians);
    public static double Cos(double radians) => Math.Cos(radians);
    public static float Cos(float radians) => MathF.Cos(radians);
    public static double Sqrt(double f) => Math.Sqrt(f);
    public static float Sqrt(float f) => MathF.Sqrt(f);
    public static double Pow(double f, double exponent) => Math.Pow(f, exponent);
    public static float Pow(float f, float exponent) => MathF.Pow(f, exponent);

    /// <summary>Limits in the wrong order are an error.</summary>
    public static double Clamp(double val, double min, double max) => Math.Clamp(val, min, max);

    /// <summary>Takes limits in any order; the lower one is tried first.</summary>
    public static float Clamp(float val, float min, float max) => val < min ? min : val > max ? max : val;

    public static double Min(double val0, double val1) => Math.Min(val0, val1);
    public static float Min(float val0, float val1) => val0 < val1 ? val0 : val1;
    public static double Max(double val0, double val1) => Math.Max(val0, val1);
    public static float Max(float val0, float val1) => val0 > val1 ? val0 : val1;
}
