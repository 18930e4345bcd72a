namespace Pao.Racing;

/// <summary>Once a child has seen enough, some races have a weather, or another light. It is drawn when the race begins.</summary>
public sealed class WeatherSystemController : Component
{
    const float NightVolume = 0.45f;

    /// <summary>Of the daylights, which are night.</summary>
    static readonly int[] nights = [0, 2];

    public bool allowVariableWeather = true, allowVariableDaylight = true;

    /// <summary>Once it is, it stays so to the end of the race.</summary>
    public bool isNight;

    int currentLightIndex = -1;

    /// <summary>Switched off; one of them may be switched on.</summary>
    public required GameObject[] myWeathers;

    /// <summary>In percent.</summary>
    public float weatherChance = 30, lightChance = 35;

    public required Color[] myDaylightColors;

    /// <summary>The experience from which on there is weather.</summary>
    public int unlockRequirement = 200;

    public required Clip nighttimeMusic;

    protected override void Start()
    {
        if (GeneralSettings.playerExperience < (int)(GeneralSettings.unlockValueMultiplier * unlockRequirement)) return;
        if (allowVariableWeather && Chance.Float(0, 100) < weatherChance) SetWeather(Chance.Next(myWeathers.Length));
        if (!allowVariableDaylight || Chance.Float(0, 100) >= lightChance) return;
        currentLightIndex = Chance.Next(myDaylightColors.Length);
        SetDaylight(currentLightIndex);
    }

    /// <summary>White unless another was drawn.</summary>
    public Color GetCurrentDayLight() => currentLightIndex < 0 ? Color.White : myDaylightColors[currentLightIndex];

    public bool IsNighttime() => isNight;

    public void SetWeather(int weatherIndex)
    {
        Log.Info($"WEATHER: #{weatherIndex} active.");
        for (int i = 0; i < myWeathers.Length; i++) myWeathers[i].IsActive = i == weatherIndex;
    }

    public void SetDaylight(int lightIndex)
    {
        Need<TunnelLightingController>().originalSceneLight = myDaylightColors[lightIndex];
        if (!nights.Contains(lightIndex)) return;
        isNight = true;
        GameObject.GetInParents<SceneBehaviour>()?.SetMusic(nighttimeMusic, NightVolume);
    }
}
