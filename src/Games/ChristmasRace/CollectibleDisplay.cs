namespace Pao.Games.ChristmasRace;

/// <summary>The larva along the upper edge: each present holds a shoe for one of its feet, and each crash costs one.</summary>
public sealed class CollectibleDisplay : Component
{
    /// <summary>From the camera to what lies over the game.</summary>
    const float Distance = 10;

    public required GameKit kit;
    public required Larva larva;

    /// <summary>One for each foot, with the shoe that belongs there.</summary>
    public required List<SpriteRenderer> _allItems;

    readonly List<SpriteRenderer> _notCollected = [], _collected = [];

    /// <summary>The last present is open. Its shoe may still be on its way.</summary>
    public event Action? allCollected;

    public bool IsComplete => _notCollected.Count == 0;

    public int Collected => _collected.Count;

    public void CollectNew(Vector2 screenPosition)
    {
        if (IsComplete) return;
        StartRoutine(LaunchItemMovement(Take(_notCollected), screenPosition));
        if (IsComplete) allCollected?.Invoke();
    }

    /// <summary>One that is in the air can't be lost.</summary>
    public void LoseCollected(Vector2 screenPosition)
    {
        if (_collected.Count == 0) return;
        SpriteRenderer slot = Take(_collected);
        _notCollected.Add(slot);
        slot.Color = Game.uncollectedColor;
        larva.Feel(warm: false);
        StartRoutine(LaunchLostItem(Show(slot, screenPosition), screenPosition));
    }

    public void Party() => larva.Dance();

    static Game Game => Game.Instance!;

    static SpriteRenderer Take(List<SpriteRenderer> from)
    {
        SpriteRenderer taken = Chance.Pick(from);
        from.Remove(taken);
        return taken;
    }

    IEnumerator<Wait> LaunchItemMovement(SpriteRenderer slot, Vector2 from)
    {
        GameObject shoe = Show(slot, from);
        bool isLeft = Game.Player.Position.X > 0 == Game.toOppositeSide;
        var pause = new Vector2(isLeft ? Game.itemXPosition : 1 - Game.itemXPosition, Game.itemYPosition);
        shoe.LocalScale = Vector3.Zero;
        shoe.ScaleTo(Game.itemSize, Game.moveTime, Ease.OutBack);
        shoe.MoveTo(OnScreen(pause * Screen.Size), Game.moveTime, Game.toCenterCurve);
        yield return Wait.Seconds(Game.moveTime + Game.waitTime);
        shoe.ScaleTo(slot.LocalScale, Game.moveTime, Game.toInventoryCurve);
        shoe.MoveTo(slot.Position, Game.moveTime, Game.toInventoryCurve);
        yield return Wait.Seconds(Game.moveTime);
        shoe.Destroy();
        slot.Color = Color.White;
        _collected.Add(slot);
        larva.Feel(warm: true, slot.GameObject);
    }

    IEnumerator<Wait> LaunchLostItem(GameObject shoe, Vector2 from)
    {
        float target = Chance.Next(Screen.Width);
        shoe.LocalScale = new Vector3(Game.itemSize);
        shoe.RotateBy(540, Game.flyTime, Ease.Linear);
        for (float t = 0; t < Game.flyTime; t += Time.Delta)
        {
            float share = t / Game.flyTime;
            shoe.Position =
                OnScreen(new Vector2(MathHelper.Lerp(from.X, target, share), from.Y + Game.loseItemCurve.Evaluate(share) * Screen.Height));
            yield return Wait.Frame;
        }
        shoe.Destroy();
    }

    GameObject Show(SpriteRenderer slot, Vector2 at)
    {
        var shoe = new GameObject("flying shoe", GameObject) { Position = OnScreen(at) };
        shoe.Add(new SpriteRenderer { Sprite = slot.Sprite, SortingOrder = 1 });
        return shoe;
    }

    Vector3 OnScreen(Vector2 place) => kit.view.ScreenToWorld(place, Distance);

    protected override void Awake() => _notCollected.AddRange(_allItems);

    protected override void Start()
    {
        foreach (SpriteRenderer slot in _allItems)
        {
            slot.Color = Game.uncollectedColor;
            slot.LocalScale = new Vector3(Game.inventoryItemScale);
        }
    }
}
