/*
 * Checks that Background.Run works on another thread and hands its result back on the one that
 * plays the world.
 */
namespace Pao.Tests;

public sealed class BackgroundTests
{
    [Fact]
    public void Work_goes_on_beside_play_and_comes_back_to_its_thread()
    {
        var world = new World(new SceneList(), loadInBackground: true);
        using var finished = new ManualResetEventSlim();
        int played = Environment.CurrentManagedThreadId;
        var threads = new List<int>();
        Background.Run(() =>
        {
            finished.Wait();
            return Environment.CurrentManagedThreadId;
        }, worker => threads.AddRange([worker, Environment.CurrentManagedThreadId]));
        world.Frame(Stage.FrameTime);
        Assert.Empty(threads);
        // The work is held up until here, so the frame above had to pass without it. By the time
        // Quit returns, the callback must have run.
        finished.Set();
        world.Quit();
        Assert.Equal(2, threads.Count);
        Assert.NotEqual(played, threads[0]);
        Assert.Equal(played, threads[1]);
    }
}
