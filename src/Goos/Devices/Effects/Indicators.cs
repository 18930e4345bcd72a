namespace Pao.Goos;

static class IndicatorsBuilding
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
                p.Rate = 45;
                p.Lifetime = (0.7f, 1.1f);
                p.Speed = (0.2f, 1.2f);
                p.Size = (0.6f, 1.2f);
                p.Direction = (0, 360);
                p.Angle = (-40, 40);
                p.AlphaOverLife = [1, 1, 0];
                p.PlaysByItself = false;
            });
            var proto = spark.Add<TriggerTargetIndicatorScript>(i => (i.body, i.particles) = (body, trail));
            return sparks.Add<TriggerTargetIndicatorParentScript>(i => i.proto = proto);
        }
    }
}
