namespace Pao.Goos;

static class IndicatorsBuilding
{
    extension(LevelBuilder level)
    {
        public TriggerTargetIndicatorParentScript Indicators(GameObject button, TriggerScript2 trigger)
        {
            GameObject sparks = level.Scene.Add("indicators", button);
            GameObject spark = level.Scene.Add("indicator", sparks);
            Rigidbody2D body = spark.Add(new Rigidbody2D { Drag = 4 });
            ParticleSystem trail = spark.Add(new ParticleSystem
            {
                Sprite = level.Scene.Sprite(GooSoul.Effects, "star"),
                Rate = 45,
                Lifetime = (0.7f, 1.1f),
                Speed = (0.2f, 1.2f),
                Size = (0.6f, 1.2f),
                Direction = (0, 360),
                Angle = (-40, 40),
                AlphaOverLife = [1, 1, 0],
                PlaysByItself = false,
            });
            var proto = spark.Add(new TriggerTargetIndicatorScript { body = body, particles = trail });
            return sparks.Add(new TriggerTargetIndicatorParentScript { button = trigger, proto = proto });
        }
    }
}
