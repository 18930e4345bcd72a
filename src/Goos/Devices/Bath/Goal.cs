namespace Pao.Goos;

public static class GoalBuilding
{
    const float DrawnReach = 168 / LevelPlan.Unit;

    extension(LevelBuilder level)
    {
        internal GoalScript Goal()
        {
            level.Riddle.AddSpot(LevelBuilder.Bath);
            GameObject bath = level.Thing("bath", LevelBuilder.Bath);
            level.Area(bath);
            if (!level.Stage.Has(LevelBuilder.Bath)) bath.Children[0].LocalScale *= level.Plan.Reach(LevelBuilder.Bath) / DrawnReach;
            bath.Add(new AudioSource { Clip = level.Sound("splash"), PlayOnAwake = false });
            return bath.Add(new GoalScript { target = bath, objectsToActivate = [level.Foam(bath)] });
        }

        /// <summary>Bubbles that rise as soon as it is switched on.</summary>
        GameObject Foam(GameObject bath)
        {
            GameObject foam = level.Scene.Add("foam", bath);
            var bubbles = level.Scene.Add("bubbles", foam).Add(new ParticleSystem
            {
                Sprite = level.Scene.Sprite(GooSoul.Effects, "bubble"),
                Speed = (1, 5),
                Drag = 1.5f,
                Lifetime = (1.2f, 2.4f),
                Size = (0.3f, 1),
                Direction = (0, 360),
                AlphaOverLife = [1, 1, 0],
                PlaysByItself = false,
            });
            foam.Add(new ParticleEmissionScript { pSys = bubbles, emissionCount = 30 });
            foam.Add(new ConverterScript { target = foam, activationTo = nameof(ParticleEmissionScript.Emit) });
            return foam;
        }
    }
}
