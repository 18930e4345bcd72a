namespace Pao.Racing;

/// <summary>Something that also answers when the vehicle drives by.</summary>
public sealed class CollidableItemBehaviour : Component, IReusable
{
    public float recoverDelay = 1;

    bool hasJustCollided;

    public void Reset() => hasJustCollided = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (hasJustCollided || !other.IsPlayer()) return;
        hasJustCollided = true;
        CallLater(nameof(Reset), recoverDelay);
        Need<TouchableObjectBehaviour>().Tap();
    }
}

static class CollidableItems
{
    /// <summary>Lets something act also when the child drives by.</summary>
    public static void AnswersVehicles(this TouchableObjectBehaviour thing)
    {
        thing.AddFeeler(new Vector2(0.6f, 2), 1);
        thing.GameObject.Add<CollidableItemBehaviour>();
    }

    /// <summary>An area in which it notices vehicles.</summary>
    public static void AddFeeler(this Component thing, Vector2 size, float y, float x = 0) =>
        thing.GameObject.Add<BoxCollider2D>(box => (box.Size, box.Offset, box.IsTrigger) = (size, new Vector2(x, y), true));
}
