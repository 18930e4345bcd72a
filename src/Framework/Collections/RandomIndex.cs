namespace Mox.Kaprio;

public static class RandomIndex
{
    /// <summary>Any place of a list but the last one taken, each as likely; the only one there is, if need be.</summary>
    /// <param name="last">-1 when none was taken.</param>
    public static int Other(int count, int last)
    {
        if (count < 2) return 0;
        return last < 0 ? Chance.Next(count) : (last + Chance.Next(1, count)) % count;
    }
}
