namespace Pao.Games.AdventCalendar;

/// <summary>
/// Dresses the bear: a thing that is dropped on the right part of him is put on, any other falls down. Either way the next of its kind
/// comes onto the shelf.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class ControllerClothesDragging : Component
{
    const float FallTime = 1.5f;

    /// <summary>The width or height of things on a shelf.</summary>
    const float OnShelf = 1.65f;

    /// <summary>In front of everything but the calendar's flying presents.</summary>
    const int InHand = 5;

    public readonly Rack clothes = new("ClothesOn"), hats = new("HatOn"), shoes = new("ShoesOn"), accessories = new("HatOn");

    public required GameObject ravav, hanger;
    public List<GameObject> shelfs = [];
    public required SimpleAudio audioClothesOn;
    public required Clip audioDropping;

    readonly Dictionary<GameObject, Rack> dictDraggableItems = [];

    /// <summary>What is in a hand, and what lies over the part of him where it belongs.</summary>
    readonly HashSet<GameObject> held = [], fitting = [];

    Animator RavavAnimator => field ??= ravav.Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public static ControllerClothesDragging? instance { get; private set; }

    public List<GameObject> itemClothes => clothes.items;
    public List<GameObject> itemHats => hats.items;
    public List<GameObject> itemShoes => shoes.items;
    public List<GameObject> itemAccessories => accessories.items;

    public bool IsDressed => Racks.Any(rack => rack.worn.Exists(thing => thing.IsActive));

    Rack[] Racks => [clothes, hats, shoes, accessories];

    public GameObject FindGift(string name) => Racks.SelectMany(rack => rack.gifts).First(gift => gift.Name == name);

    /// <summary>What the child is carrying stays in its hand.</summary>
    public void SetActiveInList(List<GameObject> list, bool state)
    {
        foreach (GameObject item in list)
            if (!held.Contains(item))
                item.IsActive = state;
    }

    public bool CollisionChecker(GameObject item, GameObject target) =>
        dictDraggableItems.TryGetValue(item, out Rack? rack) && rack.target.GameObject.Name == target.Name;

    public void IsItemOn(GameObject item, bool isOn)
    {
        if (isOn) fitting.Add(item);
        else fitting.Remove(item);
    }

    public void ShowClothesOn(GameObject item)
    {
        Rack rack = dictDraggableItems[item];
        Audio.Play(audioClothesOn);
        rack.target.PlayItemAudio();
        RavavAnimator.Trigger(rack.Trigger);
        rack.Wear(item.Name);
    }

    /// <summary>Unless a present has taken the place on the shelf meanwhile.</summary>
    public void ShowNewItem(GameObject item)
    {
        PutBack(item);
        Rack rack = dictDraggableItems[item];
        rack.number = (rack.number + 1) % rack.items.Count;
        if (!rack.items.Exists(other => other.IsActive)) rack.items[rack.number].IsActive = true;
    }

    /// <summary>Shown again, all begins anew: the bear wears nothing, and each shelf has its first thing.</summary>
    public void HideOrShowElements(bool show)
    {
        StopAllRoutines();
        held.Clear();
        fitting.Clear();
        foreach (GameObject element in shelfs.Append(hanger)) element.IsActive = show;
        foreach (GameObject item in dictDraggableItems.Keys)
        {
            PutBack(item);
            item.IsActive = false;
        }
        if (!show) return;
        foreach (Rack rack in Racks)
        {
            rack.items[rack.number = 0].IsActive = true;
            rack.Wear("");
        }
    }

    /// <summary>He shows what he wears.</summary>
    public IEnumerator<Wait> PlayRavavReady()
    {
        yield return Wait.Seconds(1);
        RavavAnimator.Trigger($"ravavReady{Chance.Next(1, 3)}");
    }

    protected override void Awake() => instance = this;

    protected override void Start()
    {
        foreach (Rack rack in Racks)
            foreach (GameObject item in rack.items.Concat(rack.gifts)) dictDraggableItems[item] = rack;
        HideOrShowElements(true);
    }

    public void Carry(Gesture gesture)
    {
        GameObject item = gesture.Picked!;
        if (!IsCarried(item)) return;
        if (held.Add(item))
        {
            item.Need<SpriteRenderer>().SortingOrder = InHand;
            item.ScaleTo(1, 0.3f, Ease.OutBack); // as large as he will wear it
        }
        item.Need<Rigidbody2D>().Kind = BodyKind.Kinematic;
        item.Position = gesture.WorldPoint(Camera.Main!.DistanceTo(item.Position));
    }

    /// <summary>It falls, unless somebody has it in hand.</summary>
    public void Tap(GameObject item)
    {
        if (!held.Contains(item)) LetGo(item);
    }

    public void LetGo(GameObject item)
    {
        held.Remove(item);
        if (!IsCarried(item)) return;
        if (fitting.Remove(item))
        {
            item.IsActive = false;
            ShowClothesOn(item);
            ShowNewItem(item);
        }
        else StartRoutine(Fall(item));
    }

    /// <summary>What falls can't be carried.</summary>
    static bool IsCarried(GameObject item) => item.IsActive && item.Need<Collider2D>().Enabled;

    IEnumerator<Wait> Fall(GameObject item)
    {
        Rigidbody2D body = item.Need<Rigidbody2D>();
        (body.Kind, body.Mass, body.GravityScale) = (BodyKind.Dynamic, 15, 2);
        item.Need<Collider2D>().Enabled = false;
        Audio.PlayOneShot(audioDropping);
        yield return Wait.Seconds(FallTime);
        item.IsActive = false;
        ShowNewItem(item);
    }

    static void PutBack(GameObject item)
    {
        Rigidbody2D body = item.Need<Rigidbody2D>();
        (body.Kind, body.Velocity, body.AngularVelocity) = (BodyKind.Kinematic, Vector2.Zero, 0);
        item.Need<Collider2D>().Enabled = true;
        SpriteRenderer picture = item.Need<SpriteRenderer>();
        picture.SortingOrder = 0;
        item.ScaleTo(picture.Sprite!.ScaleToFit(OnShelf), 0);
        (item.LocalPosition, item.LocalAngle) = (Vector3.Zero, 0);
    }
}
