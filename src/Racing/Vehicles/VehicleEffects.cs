namespace Pao.Racing;

/// <summary>Templates of what flies up where vehicles drive: dust, stars, spanners. Each sounds, and goes by itself.</summary>
sealed class VehicleEffects(SceneBuilder scene)
{
    const string Bits = "Vehicles/bits.svg", Air = "Track/air.svg";

    const float LifeTime = 2;

    public GameObject Dust => field ??= MakeDust("puff", Bits);

    public GameObject Skid => field ??= MakeSkid("puff", Bits);

    /// <summary>Where something has broken off.</summary>
    public GameObject Crumbs => field ??= Make("crumb", 7, 0, null, 0, p =>
    {
        p.Speed = (2, 4);
        p.Direction = (30, 150);
        p.Gravity = 7;
        p.Size = (0.15f, 0.3f);
    });

    /// <summary>Out of the hourglass, when its sand begins to run.</summary>
    public GameObject Start => field ??= Make("star", 16, 0, "start", 0.8f, p =>
    {
        p.Speed = (2, 5);
        p.Direction = (150, 300);
        p.Gravity = 3;
        p.Space = Space.Local;
    });

    public GameObject Stars => field ??= Make("star", 12, 0, "trick", 0.7f, p =>
    {
        p.Speed = (3, 5.5f);
        p.Direction = (0, 360);
        p.Gravity = 4;
        p.Space = Space.Local;
    });

    public GameObject Bubbles => field ??= Make("bubble", 8, 0, "mended", 0.6f, p =>
        (p.Speed, p.Direction, p.Gravity) = ((1, 3), (30, 150), -1));

    /// <summary>Where something snaps in, comes or opens.</summary>
    public GameObject Sparks => field ??= Make("star", 9, 0, null, 0, p =>
    {
        p.Speed = (1.5f, 3.5f);
        p.Direction = (0, 360);
        p.Drag = 2;
        p.Size = (0.15f, 0.35f);
        p.Space = Space.Local;
    });

    /// <summary>Where a finger pokes the air.</summary>
    public GameObject Touch => field ??= Make("bubble", 3, 0, "pop", 0.4f, p =>
    {
        p.Speed = (0.5f, 1.4f);
        p.Direction = (0, 360);
        p.Gravity = -1;
        p.Space = Space.Local;
    });

    /// <summary>Four seconds of hammering.</summary>
    public GameObject Repair => field ??= Make("spanner", 0, 7, "repair", 0.6f, p =>
    {
        p.Speed = (2.5f, 4.5f);
        p.Direction = (40, 140);
        p.Gravity = 5;
        p.Duration = 3.6f;
        p.Size = (0.8f, 1.2f);
        p.Lifetime = (0.8f, 1.3f);
    });

    /// <summary>What flies up from the ground of a country.</summary>
    public GameObject DustOf(Land land) => MakeDust(land.Dust, Air);

    public GameObject SkidOf(Land land) => MakeSkid(land.Dust, Air);

    GameObject MakeDust(string bit, string drawing) => Make(bit, 4, 0, "landing", 0.6f, p =>
    {
        p.Speed = (1, 2.6f);
        p.Direction = (20, 160);
        p.Gravity = 0.8f;
        p.Size = (0.25f, 0.5f);
    }, drawing);

    GameObject MakeSkid(string bit, string drawing) => Make(bit, 2, 0, "skid", 0.2f, p =>
        (p.Speed, p.Direction, p.Size) = ((0.6f, 1.6f), (110, 170), (0.2f, 0.4f)), drawing);

    GameObject Make(string bit, int burst, float rate, string? sound, float volume, Action<ParticleSystem> setUp, string drawing = Bits)
    {
        GameObject effect = scene.Add(bit + " effect");
        effect.IsActive = false;
        effect.Add(new ParticleSystem
        {
            Sprite = scene.Sprite(drawing, bit),
            SortingOrder = PaintOrders.Candy + 1,
            Burst = burst,
            Rate = rate,
            Loops = false,
            Duration = 0.1f,
            Lifetime = (0.5f, 1),
            Size = (0.3f, 0.55f),
            Spin = (-160, 160),
            SizeOverLife = [0.5f, 1, 0.8f],
            AlphaOverLife = [1, 1, 0],
        }, setUp);
        if (sound is not null)
            effect.Add(new AudioSource { Clip = scene.VehicleSound(sound), Volume = volume, PlayOnAwake = true });
        effect.Add(new SuicidalBehaviour { lifeTime = rate > 0 ? LifeTime * 2.5f : LifeTime });
        return effect;
    }
}
