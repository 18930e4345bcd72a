namespace Pao.Rooms.Props;

/// <summary>A light that comes on by itself at night. A tap switches it by hand, until the time of day changes again.</summary>
public sealed class Lamp : DayNightToggler
{
    const float Seconds = 0.15f;

    static readonly Color dark = new(196, 184, 190);

    /// <summary>What shines while it is on.</summary>
    public SpriteRenderer? glow, shade, bulb;

    public bool IsOn { get; private set; }

    public void Toggle() => Switch(!IsOn);

    /// <summary>Its light may lie over small things: who misses them by a little doesn't mean the lamp.</summary>
    protected override void Awake() => glow?.GameObject.Add(new TouchArea { Area = default(RectF) });

    public override void ToggleDayNightState(string time) => Switch(time == DayNightEventManager.Night);

    void Switch(bool on)
    {
        IsOn = on;
        glow?.FadeTo(on ? 1 : 0, Seconds);
        shade?.FadeTo(on ? 1 : 0, Seconds);
        bulb?.ColorTo(on ? Color.White : dark, Seconds);
    }
}
