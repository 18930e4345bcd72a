namespace Pao.Racing;

/// <summary>Something that also answers when the vehicle drives by, or goes to pieces.</summary>
public sealed class CollidableItemBehaviour : ScreenPart, IReusable
{
    public bool isDestroyable;

    /// <summary>A template of what is left of it.</summary>
    public GameObject? myDestroyEffect;

    /// <summary>Whoever drives by taps it.</summary>
    public bool isTappable = true;

    public float recoverDelay = 1;

    bool isDestroyed, hasJustCollided;

    public void Reset() => isDestroyed = hasJustCollided = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isDestroyed && other.IsPlayer()) Collide();
    }

    void Collide()
    {
        if (isDestroyable) DestroyThisItem();
        else if (isTappable && !hasJustCollided)
        {
            hasJustCollided = true;
            CallLater(nameof(RecoverFromCollision), recoverDelay);
            Need<TouchableObjectBehaviour>().Tap();
        }
    }

    void DestroyThisItem()
    {
        isDestroyed = true;
        ShowEffect(myDestroyEffect, Position);
        GameObject.IsActive = false;
    }

    void RecoverFromCollision() => hasJustCollided = false;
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
        thing.GameObject.Add(new BoxCollider2D { Size = size, Offset = new Vector2(x, y), IsTrigger = true });
}
