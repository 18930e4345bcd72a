namespace Pao.Engine;

/// <summary>
/// Finds what is inside of triggers after every physics step. The solver's own reports leave out all pairs without a dynamic body, and
/// come late when a collider is switched on.
/// </summary>
sealed class TriggerScan2D(Space2D space)
{
    readonly List<Collider2D> triggers = [];
    readonly Overlaps<Collider2D> overlaps = new(
        static pair => pair.Tell(Component.ContactCalls.TriggerEnter2D),
        static pair => pair.Tell(Component.ContactCalls.TriggerStay2D),
        static pair => pair.Tell(Component.ContactCalls.TriggerExit2D));

    public bool IsIdle => triggers.Count == 0 && overlaps.IsEmpty;

    public void Add(Collider2D trigger) => triggers.Add(trigger);

    public void Remove(Collider2D collider) => triggers.Remove(collider);

    public void Find()
    {
        overlaps.Begin();
        foreach (Collider2D trigger in triggers)
        {
            var filter = new QueryFilter2D(space.Layers[trigger.GameObject.Layer]) { Asking = trigger, Gap = QueryFilter2D.RestingGap };
            foreach (Collider2D other in space.Queries.FindTouching(trigger, filter)) overlaps.Add(trigger, other);
        }
    }

    public void Report() => overlaps.Report();
}
