namespace Pao.Goos;

/// <summary>A bush that is too green to burn until it has been dried. Fire only makes it giggle.</summary>
[Requires(typeof(FlameScript2))]
public sealed class ForestBossBushScript : Component
{
    public GameObject normalBush = null!, flammableBush = null!, ignitionPoint = null!;
    public Clip? giggle, crackle;

    /// <summary>Dries it while it is switched on: a button's target.</summary>
    public GameObject dryer = null!;

    bool isDry;

    public void BecomeFlammable() => Change(true);

    public void BecomeInflammable() => Change(false);

    protected override void Awake() => Show();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isDry || other.GameObject.Tag != "Goo" && other.GameObject.Name != "Igniter") return;
        Sound.Play(giggle);
        normalBush.ShakeRotation(7, 0.7f);
    }

    void Change(bool isDry)
    {
        if (this.isDry == isDry || Get<FlameScript2>() is { isLit: true } or { IsBurnt: true }) return;
        this.isDry = isDry;
        Sound.Play(isDry ? crackle : giggle);
        Show();
        (isDry ? flammableBush : normalBush).ShakeRotation(5, 0.5f);
    }

    void Show() => (normalBush.IsActive, flammableBush.IsActive, ignitionPoint.IsActive) = (!isDry, isDry, isDry);
}

public static class GreenBushBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Burns only while its dryer is switched on.</summary>
        /// <param name="mark">A line that it bars.</param>
        public ForestBossBushScript GreenBush(string mark)
        {
            const float nearby = 2.6f;
            FlameScript2 flame = level.CampBush(mark);
            GameObject bush = flame.GameObject.Parent!, middle = flame.GameObject, dry = bush.Children[0];
            GameObject green = level.Look("greenbush", middle);
            green.LocalScale *= level.Plan.Length(mark) * LevelPlan.Unit / 250;
            middle.Layer = GooLayers.Touchable;
            middle.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (nearby, true));
            GameObject dryer = level.Scene.Add(mark + " dryer");
            dryer.Position = middle.Position;
            var script = middle.Add<ForestBossBushScript>(b =>
            {
                (b.normalBush, b.flammableBush, b.ignitionPoint) = (green, dry, middle.Find(IgniterScript2.Point)!);
                (b.giggle, b.crackle, b.dryer) = (level.Sound("bush"), level.Sound("crack"), dryer);
            });
            // A plain "on" would also set it alight.
            dryer.Add<ConverterScript>(c => (c.target, c.activationTo, c.deactivationTo) =
                (middle, nameof(ForestBossBushScript.BecomeFlammable), nameof(ForestBossBushScript.BecomeInflammable)));
            return script;
        }
    }
}
