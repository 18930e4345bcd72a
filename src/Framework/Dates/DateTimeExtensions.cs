using static Mox.Kaprio.LocalizationUtils;

namespace Mox.Kaprio;

public static class DateTimeExtensions
{
    public static long ToUnixTime(this DateTime localDate) => (long)(localDate.ToUniversalTime() - DateTime.UnixEpoch).TotalSeconds;

    public static DateTime ToLocalTime(this long unixTime) => DateTime.UnixEpoch.AddSeconds(unixTime).ToLocalTime();

    public static string ToShortUtf8String(this TimeSpan duration, ELanguage language)
    {
        if (duration.Days > 0) return "∞";
        if (duration.Hours > 0) return $"{duration.Hours}:{duration.Minutes}:{duration.Seconds}";
        if (duration.Minutes > 0) return $"{duration.Minutes}:{duration.Seconds}";
        return language switch
        {
            ELanguage.FINNISH => $"{duration.Seconds} sekuntia",
            ELanguage.SWEDISH => $"{duration.Seconds} sekunder",
            _ => $"{duration.Seconds} seconds",
        };
    }
}

public static class UIDGenerator
{
    /// <summary>A new random identifier of 32 hexadecimal digits.</summary>
    public static string CreateUID() => Guid.NewGuid().ToString("N");
}
