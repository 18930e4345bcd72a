namespace Pao.Tests;

public sealed class FillingClockTests : IDisposable
{
    readonly Stage stage;
    FillingClock clock = null!;

    public FillingClockTests() => stage = Stage.Open(scene =>
    {
        scene.AddCamera();
        clock = FillingClock.Build(scene, c => (c.gameTime, c.audioAtTimeLeft, c.startClockAtStart) = (8, 2, true));
    });

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_turns_once_and_is_out_a_second_after_it_showed_nothing()
    {
        stage.Frame();
        (float Time, float Hand, bool SecondHalf, bool Sounds)[] seen = [.. Enumerable.Range(0, 10).Select(_ =>
        {
            var now = (clock.CurrentGameTime, MathF.Round(clock.hand.LocalRotation.AngleZ() + 360) % 360, clock.fillingSndHalf.IsActive,
                clock.Need<AudioSource>().IsPlaying);
            stage.Wait(1);
            return now;
        })];
        Assert.Equal([8, 7, 6, 5, 4, 3, 2, 1, 0, -1], seen.Select(s => s.Time));
        Assert.Equal([0, 315, 270, 225, 180, 135, 90, 45, 0, 0], seen.Select(s => s.Hand));
        Assert.Equal([false, false, false, false, false, true, true, true, true, true], seen.Select(s => s.SecondHalf));
        Assert.Equal([false, false, false, false, false, false, true, true, true, true], seen.Select(s => s.Sounds));
    }

    [Fact]
    public void Started_again_in_the_middle_it_counts_as_fast_as_before()
    {
        stage.Wait(3.5f);
        clock.StartClock();
        stage.Wait(3.5f);
        Assert.Equal(5, clock.CurrentGameTime);
    }
}
