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
    }
}
