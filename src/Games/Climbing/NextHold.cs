namespace Pao.Games.Climbing;

/// <summary>Knows a good next move: the hand that is behind, to a hold beyond the other one. The trunk also runs sideways.</summary>
public sealed class NextHold : Component
{
    /// <summary>How far from the hand that holds on, and how far apart two hands hang well.</summary>
    const float Reach = 4.2f, Apart = 0.9f;

    public required StretchyCharacterController climber;

    readonly List<Collider2D> near = [];

    static StretchyTreeGenerator Tree => StretchyTreeGenerator.instance;

    public Hint? Find()
    {
        if (!climber.GameObject.IsActiveInHierarchy || !climber.leftHandGo.Need<DragEvents>().Enabled) return null;
        StretchyLimb lower = climber.HandBehind, upper = lower.otherHand;

        var from = new Vector2(upper.Position.X, upper.Position.Y);
        Physics2D.OverlapCircleAll(near, from, Reach);
        GameObject? best = null;
        foreach (Collider2D thing in near)
            if ((thing.GameObject.Tag == "Finish" || thing.Name.Contains("Grab"))
                && Vector3.Distance(thing.Position with { Z = 0 }, upper.Position) > Apart
                && (best == null || Tree.Along(thing.Position) > Tree.Along(best.Position)))
                best = thing.GameObject;
        return best == null ? null : new Hint(lower.GameObject, best) { Rest = 0.1f };
    }
}
