namespace Pao.Racing;

/// <summary>Measures the race, and turns its time into candies.</summary>
public sealed class RaceClockController : Component
{
    /// <summary>Marks a race that was even slower than the snail.</summary>
    public const int SuperSlow = -1;

    const float Tick = 0.1f;

    public bool isRaceOngoing;
    public HourglassController? myHourglass;
    public required GameObject raceStartEffectPrefab;
    public float raceTime;

    /// <summary>Shows the time in minutes, seconds and sixtieths.</summary>
    public Label? myClockLabel;

    /// <summary>Children have the sand; this is for who tunes a track.</summary>
    public bool printRaceTimeToUI;

    public int maxTimeCandies = 10;

    /// <summary>What is usual on this track. 30 seconds less give all candies, 30 more give none.</summary>
    public float averageTime;

    double raceStartTime;

    public void StartRaceClock()
    {
        if (isRaceOngoing) return;
        isRaceOngoing = true;
        raceStartTime = Time.Now;
        StartRoutine(Run());
        if (myHourglass != null)
        {
            myHourglass.StartCounting();
            if (!GeneralSettings.disableExtras) raceStartEffectPrefab.ShowEffect(myHourglass.Position, myHourglass.GameObject);
        }
        Log.Info("CLOCK: Start!");
    }

    public void StopRaceClock()
    {
        if (!isRaceOngoing) return;
        Log.Info($"CLOCK: Finished at time {raceTime}!");
        isRaceOngoing = false;
        if (myHourglass != null) myHourglass.StopCounting();
        GeneralSettings.completedRaceTime = raceTime;
        GeneralSettings.timeCandies = CalculateTimeCandies();
        if (GeneralSettings.timeCandies != SuperSlow) GeneralSettings.playerExperience += GeneralSettings.timeCandies;
    }

    public int CalculateTimeCandies()
    {
        float share = (averageTime - raceTime) / 60 + 0.5f;
        if (share < -1)
        {
            Log.Info("TIME: Super slow special!");
            return SuperSlow;
        }
        share = Math.Clamp(share, 0, 1);
        Log.Info($"TIME: Total percent={share}");
        return (int)MathF.Floor(share * maxTimeCandies);
    }

    public static string PrintTime(float seconds) =>
        $"{(int)(seconds / 60):00}:{(int)(seconds % 60):00}:{(int)(seconds % 1 * 60):00}";

    IEnumerator<Wait> Run()
    {
        while (isRaceOngoing)
        {
            raceTime = (float)(Time.Now - raceStartTime);
            if (printRaceTimeToUI) myClockLabel?.Text = PrintTime(raceTime);
            yield return Wait.Seconds(Tick);
        }
    }
}
