namespace Pao.Rooms;

/// <summary>The sun or the moon, and the colour of the sky behind everything.</summary>
public sealed class ToggleSkyDayNight : DayNightToggler
{
    public Sprite? moon, sun;
    public Color skyColorDay, skyColorNight;

    Image? image;

    public void SetUpEnvironment(string tod)
    {
        bool isNight = tod == DayNightEventManager.Night;
        Camera.Main?.Background = isNight ? skyColorNight : skyColorDay;
        image?.Sprite = isNight ? moon : sun;
    }

    public override void ToggleDayNightState(string time) => SetUpEnvironment(time);

    protected override void Awake() => image = Get<Image>();
}
