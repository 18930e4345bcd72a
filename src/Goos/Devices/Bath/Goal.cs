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
            bath.Add<AudioSource>(a => (a.Clip, a.PlayOnAwake) = (level.Sound("splash"), false));
            return bath.Add<GoalScript>(g => (g.target, g.objectsToActivate) = (bath, [level.Foam(bath)]));
        }

        /// <summary>Bubbles that rise as soon as it is switched on.</summary>
        GameObject Foam(GameObject bath)
        {
            GameObject foam = level.Scene.Add("foam", bath);
            var bubbles = level.Scene.Add("bubbles", foam).Add<ParticleSystem>(p =>
            {
                p.Sprite = level.Scene.Sprite(GooSoul.Effects, "bubble");
                p.Speed = (1, 5);
                p.Drag = 1.5f;
                p.Lifetime = (1.2f, 2.4f);
                p.Size = (0.3f, 1);
                p.Direction = (0, 360);
                p.AlphaOverLife = [1, 1, 0];
                p.PlaysByItself = false;
            });
            foam.Add<ParticleEmissionScript>(p => (p.pSys, p.emissionCount) = (bubbles, 30));
            foam.Add<ConverterScript>(c => (c.target, c.activationTo) = (foam, nameof(ParticleEmissionScript.Emit)));
            return foam;
        }
    }
}
