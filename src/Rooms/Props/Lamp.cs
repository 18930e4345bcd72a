namespace Pao.Rooms.Props;

/// <summary>Switches between day and night: the whole room changes its colours, and some pieces only show at one of the two.</summary>
public sealed class Lamp : Component
{
    const float Seconds = 0.8f;

    static readonly Color dark = new(120, 110, 150), unseen = new(255, 255, 255, 0);

    public Artwork room = null!;

    /// <summary>What shines while the lamp is on.</summary>
    public SpriteRenderer? glow, bulb;

    /// <summary>What only the night shows, such as stars.</summary>
    public GameObject[] nightlife = [];

    public SceneEvent<bool> OnSwitch { get; } = new();

    [field: Copied] public bool IsOn { get; private set; } = true;

    protected override void Awake()
    {
        foreach (GameObject light in nightlife)
        {
            light.Get<SpriteRenderer>()!.Color = unseen;
            light.IsActive = true;
        }
    }

    protected override void Start() => room.Prepare("night");

    public void Toggle()
    {
        IsOn = !IsOn;
        room.Repaint(IsOn ? "day" : "night");
        glow?.FadeTo(IsOn ? 1 : 0, 0.15f);
        bulb?.ColorTo(IsOn ? Color.White : dark, 0.15f);
        foreach (GameObject light in nightlife) light.FadeTo(IsOn ? 0 : 1, Seconds);
        OnSwitch.Invoke(IsOn);
    }
}
