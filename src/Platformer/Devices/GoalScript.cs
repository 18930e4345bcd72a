namespace Pao.Platformer;

/// <summary>The bath. Whoever lies in it is glad.</summary>
public sealed class GoalScript : Component
{
    readonly List<GameObject> bathers = [];

    public int GetGooCount() => bathers.Count;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo" || bathers.Contains(other.GameObject)) return;
        bathers.Add(other.GameObject);
        other.GameObject.Send(Messages.PlayAnimation, "happy_jump");
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!bathers.Remove(other.GameObject)) return;
        other.GameObject.Send(Messages.StopAnimation);
        other.GameObject.Send(Messages.StopGoalJump);
    }
}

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
            return bath.Add<GoalScript>();
        }
    }
}
