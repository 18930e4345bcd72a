namespace Pao.Engine;

/// <summary>
/// Steam, bubbles, confetti: many copies of a sprite that come, fly and go. <c>pot.Add(new ParticleSystem { Sprite = puff, Rate = 5,
/// Lifetime = (1, 2), Speed = 0.5f, SizeOverLife = [0.3f, 1], AlphaOverLife = [0, 1, 0] });</c>
/// </summary>
public sealed partial class ParticleSystem : Renderer, IColored, IPictured
{
    public Sprite? Sprite { get; set; }

    /// <summary>How many come in a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>How many come at once at the start, and of each further round if it loops.</summary>
    public int Burst { get; set; }

    /// <summary>So many come at once, and no more: a burst that neither lasts nor repeats.</summary>
    public int SingleBurst
    {
        set => (Burst, Rate, Duration, Loops) = (value, 0, 0.1f, false);
    }

    /// <summary>How long it emits, in seconds.</summary>
    public float Duration { get; set; } = 5;

    public bool Loops { get; set; } = true;

    /// <summary>Seconds from playing to the first particle.</summary>
    public float StartDelay { get; set; }

    /// <summary>In seconds.</summary>
    public Spread Lifetime { get; set; } = 5;

    /// <summary>In world units a second.</summary>
    public Spread Speed { get; set; } = 1;

    /// <summary>The longer side of the sprite, in world units.</summary>
    public Spread Size { get; set; } = 1;

    /// <summary>How it is turned at first, in degrees.</summary>
    public Spread Angle { get; set; }

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; set; }

    /// <summary>Where they fly, in degrees: 0 is to the right, (0, 360) everywhere.</summary>
    public Spread Direction { get; set; } = (80, 100);

    /// <summary>How much faster they fall each second. Below 0 they rise.</summary>
    public float Gravity { get; set; }

    /// <summary>How much the air slows them down: at 1 to about a third in a second.</summary>
    public float Drag { get; set; }

    /// <summary>How fast they swing from side to side, like snow and bubbles.</summary>
    public float Sway { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Each particle takes one of these instead.</summary>
    public Color[]? Colors { get; set; }

    /// <summary>Factors of the size, evenly spread over a life.</summary>
    public float[]? SizeOverLife { get; set; }

    /// <summary>Factors of the opacity, evenly spread over a life.</summary>
    public float[]? AlphaOverLife { get; set; }

    /// <summary>Multiplied into the colour, evenly spread over a life.</summary>
    public Color[]? ColorOverLife { get; set; }

    /// <summary>They come from anywhere in a rectangle of this size around the object.</summary>
    public Vector2 Area { get; set; }

    /// <summary>They come from all over this picture, as if it lay at the object's place.</summary>
    public Sprite? Shape { get; set; }

    /// <summary>In the world's space they stay behind when the object moves.</summary>
    public Space Space { get; set; } = Space.World;

    public float SimulationSpeed { get; set; } = 1;

    /// <summary>The object layers whose solid colliders stop them, one bit each.</summary>
    public uint CollidesWith { get; set; }

    /// <summary>How much speed is left after a hit; at 0 the particle goes.</summary>
    public float Bounce { get; set; }

    public SceneEvent<ParticleHit> OnHit { get; } = new();

    public bool PlaysByItself { get; set; } = true;

    /// <summary>When it starts to play, it looks as if it had played for long: for snow that is falling when the curtain opens.</summary>
    public bool StartsFull { get; set; }

    /// <summary>More than this never live at once.</summary>
    public int MaxCount { get; set; } = 1000;
}
