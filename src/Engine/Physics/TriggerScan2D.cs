namespace Pao.Engine;

/// <summary>
/// Finds what is inside of triggers after every physics step. The solver's own reports leave out all pairs without a dynamic body, and
/// come late when a collider is switched on.
/// </summary>
sealed class TriggerScan2D(Space2D space)
{
    readonly List<Collider2D> triggers = [];
    List<ColliderPair> inside = [], before = [];
    HashSet<ColliderPair> isInside = [], wasInside = [];

    public bool IsIdle => triggers.Count + inside.Count == 0;

    public void Add(Collider2D trigger) => triggers.Add(trigger);

    public void Remove(Collider2D collider) => triggers.Remove(collider);

    public void Run()
    {
        (inside, before, isInside, wasInside) = (before, inside, wasInside, isInside);
        inside.Clear();
        isInside.Clear();
        foreach (Collider2D trigger in triggers)
        {
            var filter = new QueryFilter2D(space.Layers[trigger.GameObject.Layer]) { Asking = trigger, Gap = QueryFilter2D.RestingGap };
            foreach (Collider2D other in space.Queries.FindTouching(trigger, filter))
            {
                var pair = ColliderPair.Of(trigger, other);
                if (isInside.Add(pair)) inside.Add(pair);
            }
        }

        foreach (ColliderPair pair in before)
            if (wasInside.Contains(pair) && !isInside.Contains(pair) && !pair.PartedSilently)
                pair.Tell(Component.ContactCalls.TriggerExit2D);
        foreach (ColliderPair pair in inside)
            if (wasInside.Contains(pair)) pair.Tell(Component.ContactCalls.TriggerStay2D);
            // A callback may just have switched it off; then it has never been inside.
            else if (pair.IsOn) pair.Tell(Component.ContactCalls.TriggerEnter2D);
            else isInside.Remove(pair);
    }
}
