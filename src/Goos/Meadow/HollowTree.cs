namespace Pao.Goos.Meadow;

/// <summary>A hole in a trunk. Who gets into it falls out of the tree's crown a moment later.</summary>
public sealed class HollowTree : Component
{
    const float TimeInside = 1.8f;

    public Vector2 crown;

    readonly HashSet<GameObject> inside = [];

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo" && inside.Add(other.GameObject)) StartRoutine(Swallow(other.GameObject));
    }

    IEnumerator<Wait> Swallow(GameObject goo)
    {
        var reactions = goo.Need<GooReactionScript>();
        reactions.Fall();
        yield return Wait.Seconds(TimeInside);
        reactions.ClimbOut(new Vector3(crown, 0));
        inside.Remove(goo);
    }
}
