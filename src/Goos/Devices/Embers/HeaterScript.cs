namespace Pao.Goos;

/// <summary>Gets redder while a flame touches it, and cools down without. At its hottest it goes off, once.</summary>
public sealed class HeaterScript : Component
{
    /// <summary>Of the heat, which ends at 255.</summary>
    public float heatupSpeed = 120, cooldownSpeed = 10, explosionThreshold = 230;

    /// <summary>The red-hot look, which shows as much as it is hot.</summary>
    public SpriteRenderer sprite = null!;

    public GameObject targetObject = null!;
    public Clip? rattle;

    float alpha;
    double lastRattle;
    bool isHeated;

    public bool HasExploded { get; private set; }

    protected override void OnTriggerStay2D(Collider2D other) => isHeated |= other.GameObject.Get<FlameScript2>() is { isLit: true };

    protected override void FixedUpdate()
    {
        if (HasExploded) return;
        alpha = Math.Clamp(alpha + (isHeated ? heatupSpeed : -cooldownSpeed) * Time.FixedStep, 0, 255);
        sprite.Color = Color.White * (alpha / 255);
        if (isHeated) Rattle();
        isHeated = false;
        if (alpha < explosionThreshold) return;
        HasExploded = true;
        targetObject.Send(Messages.Explode);
    }

    /// <summary>The hotter, the faster.</summary>
    void Rattle()
    {
        if (Time.Now < lastRattle + 0.9f - 0.7f * alpha / 255) return;
        lastRattle = Time.Now;
        Sound.Play(rattle);
        GameObject.PunchScale(0.05f + 0.15f * alpha / 255, 0.2f);
    }
}

/// <summary>Its lid flies off, its wall falls, and it rains popcorn.</summary>
public sealed class PopcornPot : Component
{
    public GameObject shut = null!, open = null!;
    public ParticleSystem fountain = null!, rain = null!;
    public WallBreakerScript2 wall = null!;
    public Clip? pops;

    public void Explode()
    {
        (shut.IsActive, open.IsActive) = (false, true);
        Sound.Play(pops);
        fountain.Emit(50);
        rain.Play();
        GameObject.PunchScale(0.5f, 0.8f);
        wall.Explode();
    }
}

public static class PopcornBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Sticky warms it with her flame until it pops.</summary>
        /// <param name="mark">A circle as wide as it feels the flame.</param>
        /// <param name="breaks">Made with WeakWall.</param>
        public HeaterScript PopcornPot(string mark, WallBreakerScript2 breaks)
        {
            string popped = mark + " popped";
            level.Riddle.When(mark, "StickyGoo", (now, _) => now.IsDone(FireBuilding.Candle) ? now.Do(popped) : now);
            level.Riddle.Open(breaks.GameObject.Parent!.Name, now => now.IsDone(popped));

            GameObject pot = level.Thing("pot", mark);
            level.Area(pot);
            GameObject body = level.Scene.Add("body", pot);
            body.Layer = GooLayers.Wall;
            body.Add<CircleCollider2D>(c => c.Radius = 1.5f);
            GameObject hot = pot.FindAnywhere("pot-hot")!;
            level.Light(pot, 5);
            pot.Add<PopcornPot>(p =>
            {
                (p.shut, p.open) = (pot.FindAnywhere("pot-shut")!, pot.FindAnywhere("pot-open")!);
                (p.fountain, p.rain, p.wall, p.pops) = (level.Crumbs(pot, "crumb"), level.PopcornRain(), breaks, level.Sound("popcorn"));
            });
            var heater = pot.Add<HeaterScript>(h =>
                (h.sprite, h.targetObject, h.rattle) = (hot.Need<SpriteRenderer>(), pot, level.Sound("rattle")));
            level.Riddle.Sign(popped, () => heater.HasExploded);
            return heater;
        }

        /// <summary>All over the place. It lies there for a while.</summary>
        public ParticleSystem PopcornRain()
        {
            ParticleSystem rain = level.Crumbs(level.Scene.Add("sky"), "flower");
            rain.Area = new Vector2(LevelPlan.Width, LevelPlan.Height) * 0.92f;
            rain.SortingOrder = Darkness.PaintOrder + 1;
            (rain.Rate, rain.Duration, rain.Loops, rain.Speed) = (70, 1.8f, false, 0);
            (rain.Lifetime, rain.Size, rain.Spin, rain.StartDelay) = ((7, 11), (0.8f, 1.5f), 0, 0.25f);
            (rain.SizeOverLife, rain.AlphaOverLife) =
                ([4, 1.2f, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1], [0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0]);
            return rain;
        }
    }
}
