namespace Pao.Racing;

/// <summary>Light that falls into a tunnel has the colour of the day, and is weak at night.</summary>
public sealed class TunnelGodraysBehaviour : ScreenPart
{
    const float AtNight = 0.5f;

    public float godrayStrength = 1;

    /// <summary>For the next time that they are coloured.</summary>
    public void ReduceGodrays() => godrayStrength = AtNight;

    public void UpdateGodrayColor()
    {
        Color day = Race?.Need<WeatherSystemController>().GetCurrentDayLight() ?? Color.White;
        foreach (SpriteRenderer ray in GameObject.GetAllInChildren<SpriteRenderer>())
            ray.Color = day with { A = (byte)(ray.Color.A * godrayStrength) };
        if (GameObject.GetInChildren<ParticleSystem>() is { } dust) dust.Color = day with { A = dust.Color.A };
    }

    protected override void Start()
    {
        if (Race?.Need<WeatherSystemController>().IsNighttime() == true) ReduceGodrays();
        UpdateGodrayColor();
    }
}
