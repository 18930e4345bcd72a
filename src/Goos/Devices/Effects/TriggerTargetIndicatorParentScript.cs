namespace Pao.Goos;

/// <summary>Sends a spark to everything that a button opens, each time it goes on.</summary>
public sealed class TriggerTargetIndicatorParentScript : Component
{
    public TriggerScript2 button = null!;
    public TriggerTargetIndicatorScript proto = null!;

    TriggerTargetIndicatorScript[] indicators = [];

    public void SeekOn()
    {
        foreach (TriggerTargetIndicatorScript indicator in indicators) indicator.SeekOn();
    }

    protected override void Start() => indicators = [.. button.targets.Where(target => target != null).Select(Aim)];

    TriggerTargetIndicatorScript Aim(GameObject target)
    {
        var indicator = proto.GameObject.Copy(GameObject).Need<TriggerTargetIndicatorScript>();
        indicator.target = target;
        return indicator;
    }
}

static class IndicatorBuilding
{
    extension(LevelBuilder level)
    {
        public TriggerTargetIndicatorParentScript Indicators(GameObject button)
        {
            GameObject sparks = level.Scene.Add("indicators", button);
            GameObject spark = level.Scene.Add("indicator", sparks);
            Rigidbody2D body = spark.Add<Rigidbody2D>(b => b.Drag = 4);
            ParticleSystem trail = spark.Add<ParticleSystem>(p =>
            {
                p.Sprite = level.Scene.Sprite(GooSoul.Effects, "star");
                (p.Rate, p.Lifetime, p.Speed, p.Size) = (45, (0.7f, 1.1f), (0.2f, 1.2f), (0.6f, 1.2f));
                (p.Direction, p.Angle, p.AlphaOverLife, p.PlaysByItself) = ((0, 360), (-40, 40), [1, 1, 0], false);
            });
            var proto = spark.Add<TriggerTargetIndicatorScript>(i => (i.body, i.particles) = (body, trail));
            return sparks.Add<TriggerTargetIndicatorParentScript>(i => i.proto = proto);
        }
    }
}
