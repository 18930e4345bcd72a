namespace Pao.Engine;

/// <summary>Long work beside play, so that no frame has to wait for it. In simulated time, as in tests, it is done at once.</summary>
public static class Background
{
    /// <summary>
    /// Calls <paramref name="then"/> in a later frame, even if the scene has changed by then; quitting waits for it.
    /// <code>Background.Run(() => Images.ToPng(photo), file => Log.Info($"{file.Length} bytes"));</code>
    /// </summary>
    /// <param name="work">Runs on another thread: it touches no objects of a scene.</param>
    public static void Run<T>(Func<T> work, Action<T> then) => World.Current.Background.Run(work, then);
}

sealed class BackgroundWork(bool isBesidePlay)
{
    readonly List<(Task Task, Action Then)> running = [];

    public void Run<T>(Func<T> work, Action<T> then)
    {
        var task = new Task<T>(work);
        if (isBesidePlay) task.Start();
        else task.RunSynchronously();
        running.Add((task, () => then(task.GetAwaiter().GetResult())));
        if (!isBesidePlay) Continue();
    }

    /// <summary>Once a frame: goes on with what has been done.</summary>
    public void Continue()
    {
        for (int i = 0; i < running.Count; i++)
        {
            if (!running[i].Task.IsCompleted) continue;
            Action then = running[i].Then;
            running.RemoveAt(i--);
            Lifecycle.Guard(static then => then(), then, "What follows work in the background");
        }
    }

    public void Finish()
    {
        while (running.Count > 0)
        {
            Task.WaitAny([.. running.Select(one => one.Task)]);
            Continue();
        }
    }
}
