/*
 * Adds up frame time while running, from creation until Stop; Reset starts again from zero.
 */
namespace Pao.Games.Letters;

/// <summary>Counts the seconds that a letter takes.</summary>
public sealed class Timer : Component
{
    float timeCounter;

    public bool isRunning { get; private set; } = true;

    /// <summary>
    /// Drops the fraction: 59.9 gives 59.
    /// </summary>
    public int timeInSeconds => (int)timeCounter;

    public void Stop() => isRunning = false;

    public void Reset() => (timeCounter, isRunning) = (0, true);

    protected override void Update()
    {
        if (isRunning) timeCounter += Time.Delta;
    }
}
