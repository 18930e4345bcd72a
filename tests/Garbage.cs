namespace Pao.Tests;

static class Garbage
{
    /// <summary>
    /// How many bytes the work leaves each time. The least of some tries: the runtime itself leaves something now and then, and counts in
    /// steps of 8 kB.
    /// </summary>
    public static long Of(Action work) => Enumerable.Range(0, 5).Min(_ =>
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
