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

    [Fact]
    public void A_part_that_fails_is_told_when_the_others_are_done()
    {
        int done = 0;
        Assert.Throws<InvalidDataException>(() => SideBySide.For(100, i =>
        {
            if (i == 3) throw new InvalidDataException();
            Interlocked.Increment(ref done);
        }));
        Assert.Equal(99, done);
    }
}
