namespace Pao.Engine;

/// <summary>Paints what will be seen later, one thing after the other, while nothing is built or read that is wanted sooner.</summary>
static class Studio
{
    static readonly TimeSpan moment = TimeSpan.FromMilliseconds(10);
    static readonly Lock gate = new();

    public static Task Last { get; private set; } = Task.CompletedTask;

    /// <param name="paint">Returns whether anything had to be painted.</param>
    public static Task<bool> Paint(Func<bool> paint)
    {
        lock (gate)
        {
            Task<bool> next = PaintAfter(Last, paint);
            Last = next;
            return next;
        }
    }

    static async Task<bool> PaintAfter(Task before, Func<bool> paint)
    {
        await before.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ForceYielding);
        while (SceneLoad.IsBuilding || !Uploads.AreIdle) await Task.Delay(moment).ConfigureAwait(false);
        return await PatientThreads.Run(paint).ConfigureAwait(false);
    }
}
