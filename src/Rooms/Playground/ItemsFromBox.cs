using static Pao.Rooms.Playground.PlaygroundInteractionCounter;

namespace Pao.Rooms.Playground;

/// <summary>The toy box. A tap makes it spit out a toy; what is thrown back in, it swallows.</summary>
[Requires(typeof(AudioSource))]
public sealed class ItemsFromBox : Component
{
    public enum BoxAnimTrigger { Shoot, Swallow, Shake, Empty }

    /// <summary>A push by each unit of the toy's mass.</summary>
    const float minShootForce = 8, maxShootForce = 16, startAngle = 65;

    const float shakeWaitMinTime = 7, shakeWaitMaxTime = 12;

    /// <summary>One toy is made of each.</summary>
    public required List<GameObject> items;

    public required GameObject itemBoxHolder;

    /// <summary>Where a parcel ends that was pushed through the glass pipe.</summary>
    public required GameObject pipeEnd;

    public required Clip shootItemAudio, swallowItemAudio, shakeBoxAudio, emptyBoxAudio;

    readonly List<GameObject> pooledObjects = [];
    readonly HashSet<GameObject> activeItems = [];
    PlaygroundInteractionCounter? counter;
    float timer, shakeWaitTime = 8;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Toys return to it.</summary>
    public static ItemsFromBox? SharedInstance { get; private set; }

    public int itemsInBox { get; private set; }

    public IReadOnlyCollection<GameObject> GetActiveItems() => activeItems;

    public void ThrowItemFromBox()
    {
        if (FindWaiting() is { } toy)
        {
            Show(BoxAnimTrigger.Shoot, shootItemAudio);
            float push = Chance.Float(minShootForce, maxShootForce), angle = MathHelper.ToRadians(startAngle);
            LetOut(toy, Position, push * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
        }
        else Show(BoxAnimTrigger.Empty, emptyBoxAudio);
        ResetShakeTimer();
        counter?.AddInteractionCount(InteractionSource.BOX);
    }

    /// <summary>The parcel held a toy, if there is one left.</summary>
    public void ThrowItemFromPipe()
    {
        if (FindWaiting() is { } toy) LetOut(toy, pipeEnd.Position, new Vector2(0, -2));
    }

    public void ReturnItemToBox(GameObject item, bool doAnimation)
    {
        if (!activeItems.Remove(item)) return;
        if (doAnimation) Show(BoxAnimTrigger.Swallow, swallowItemAudio);
        item.IsActive = false;
        (item.Position, item.LocalRotation) = (Position, Quaternion.Identity);
        itemsInBox++;
        ResetShakeTimer();
    }

    public void ResetShakeTimer() => (timer, shakeWaitTime) = (0, Chance.Float(shakeWaitMinTime, shakeWaitMaxTime));

    protected override void Awake() => SharedInstance = this;

    protected override void OnEnable() => ResetShakeTimer();

    protected override void Start()
    {
        foreach (GameObject item in items)
        {
            GameObject toy = item.Copy(GameObject, Position);
            toy.IsActive = false;
            pooledObjects.Add(toy);
        }
        itemsInBox = items.Count;
        counter = Find();
    }

    protected override void Update()
    {
        timer += Time.Delta;
        if (timer <= shakeWaitTime) return;
        if (itemsInBox > 0) Show(BoxAnimTrigger.Shake, shakeBoxAudio);
        ResetShakeTimer();
    }

    protected override void OnDestroy()
    {
        if (SharedInstance == this) SharedInstance = null;
    }

    GameObject? FindWaiting() => pooledObjects.Find(toy => !activeItems.Contains(toy));

    void LetOut(GameObject toy, Vector3 from, Vector2 push)
    {
        activeItems.Add(toy);
        itemsInBox--;
        toy.Position = from;
        toy.IsActive = true;
        Rigidbody2D body = toy.Need<Rigidbody2D>();
        body.AddImpulse(push * body.Mass);
    }

    void Show(BoxAnimTrigger trigger, Clip? sound)
    {
        itemBoxHolder.Need<Animator>().Trigger(trigger.ToString());
        Audio.PlayOneShot(sound);
    }
}
