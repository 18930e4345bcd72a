/*
 * Checks that SideBySide.For does each part once, and the other parts also when one fails. Work
 * given to PatientThreads must run at low priority until Hurry is called. Both tests of that read
 * the priority from Linux, so they return at once elsewhere.
 */
namespace Pao.Tests;

public class SideBySideTests
{
    [Theory]
    [InlineData(0), InlineData(1), InlineData(1000)]
    public void Each_part_is_done_once(int count)
    {
        var done = new int[count];
        SideBySide.For(count, i => Interlocked.Increment(ref done[i]));
        Assert.All(done, times => Assert.Equal(1, times));
    }

    /// <summary>Else the sound has gaps while the first start paints.</summary>
    [Fact]
    public void Patient_work_and_all_who_help_with_it_stand_behind_everybody_else()
    {
        if (!OperatingSystem.IsLinux()) return;
        var patience = new int[100];
        Task work = PatientThreads.Run(() =>
        {
            SideBySide.For(patience.Length, i => patience[i] = ReadPatience());
            return true;
        });
        Assert.True(SpinWait.SpinUntil(() => work.IsCompleted, 10_000));
        Assert.All(patience, value => Assert.InRange(value, 10, 19));
    }

    [Fact]
    public void Patient_work_that_somebody_waits_for_goes_over_to_quick_threads()
    {
        if (!OperatingSystem.IsLinux()) return;
        var patience = new int[100];
        using ManualResetEventSlim begun = new(), hurried = new();
        Task work = PatientThreads.Run(() =>
        {
            SideBySide.For(patience.Length, i =>
            {
                begun.Set();
                hurried.Wait();
                patience[i] = ReadPatience();
            });
            return true;
        });
        begun.Wait();
        // Hurry has to come before the parts are let go: otherwise the patient threads could
        // finish theirs and take more, and the count of patient parts would pass the number of
        // processors.
        PatientThreads.Hurry();
        hurried.Set();
        Assert.True(SpinWait.SpinUntil(() => work.IsCompleted, 10_000));
        Assert.InRange(patience.Count(value => value >= 10), 1, Environment.ProcessorCount); // what they had begun
        // AreTooSlow is shared by the process, so the test stays until it is false again.
        SpinWait.SpinUntil(() => !PatientThreads.AreTooSlow);
    }

    [Fact]
    public void A_part_that_fails_is_told_when_the_others_are_done()
    {
        int done = 0;
        // Assert.Throws wants exactly this type, so an AggregateException around it would not do.
        Assert.Throws<InvalidDataException>(() => SideBySide.For(100, i =>
        {
            if (i == 3) throw new InvalidDataException();
            Interlocked.Increment(ref done);
        }));
        Assert.Equal(99, done);
    }

    /// <summary>
    /// The thread's name stands in brackets and may hold spaces, so counting starts behind it. Item
    /// 16 from there is the nice value, at most 19, and a higher one gives way to others.
    /// </summary>
    static int ReadPatience() => int.Parse(File.ReadAllText("/proc/thread-self/stat").Split(") ")[^1].Split(' ')[16]);
}
