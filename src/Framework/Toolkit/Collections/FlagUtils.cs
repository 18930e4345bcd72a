using System.Globalization;

namespace Mox.Kaprio;

public static class EnumUtils
{
    /// <summary>All values, from the smallest to the largest; one with two names comes once.</summary>
    public static T[] GetValues<T>() where T : struct, Enum => [.. Enum.GetValues<T>().Distinct()];
}

public static class EnumExtensions
{
    public static T[] GetValues<T>(this T enumeration) where T : struct, Enum => EnumUtils.GetValues<T>();
}

public static class FlagUtils
{
    public static T CombineFlags<T>(params T[] flags) where T : struct, Enum =>
        (T)Enum.ToObject(typeof(T), flags.Select(ToInt).Aggregate((a, b) => a | b));

    /// <summary>True when any of the tested flags is on.</summary>
    public static bool IsFlagOn<T>(T flags, params T[] flagsToTest) where T : struct, Enum =>
        (ToInt(flags) & ToInt(CombineFlags(flagsToTest))) != 0;

    static int ToInt<T>(T value) where T : struct, Enum => Convert.ToInt32(value, CultureInfo.InvariantCulture);
}
