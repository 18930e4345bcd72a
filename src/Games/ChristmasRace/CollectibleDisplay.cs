namespace Pao.Games.ChristmasRace;

/// <summary>The larva along the upper edge: each present holds a shoe for one of its feet, and each crash costs one.</summary>
public sealed class CollectibleDisplay : Component
{
    /// <summary>Where a shoe rests for a moment, so that everybody sees what it is: parts of the screen.</summary>
    static readonly Vector2 pause = new(0.25f, 0.42f);

    /// <summary>How much larger than on a foot.</summary>
    const float Large = 2.6f;

    /// <summary>From the camera to what lies over the game.</summary>
    const float Distance = 10;

    static readonly Curve loseItemCurve = Curve.Through((0, 0), (0.35f, 0.5f), (1, -0.7f));

    public float moveTime = 0.5f, waitTime = 1, flyTime = 1.5f;
    public GameKit kit = null!;
    public Larva larva = null!;

    /// <summary>One for each foot, with the shoe that belongs there.</summary>
    public List<SpriteRenderer> slots = [];

    readonly List<SpriteRenderer> _notCollected = [], _collected = [];

    /// <summary>The last present is open. Its shoe may still be on its way.</summary>
    public event Action? allCollected;

    public bool IsComplete => _notCollected.Count == 0;

    public int Collected => _collected.Count;

    public void CollectNew(Vector2 screenPosition)
    {
        if (IsComplete) return;
        StartRoutine(PutOn(Take(_notCollected), screenPosition));
        if (IsComplete) allCollected?.Invoke();
    }

    /// <summary>One that is in the air can't be lost.</summary>
    public void LoseCollected(Vector2 screenPosition)
    {
        if (_collected.Count == 0) return;
        SpriteRenderer slot = Take(_collected);
        _notCollected.Add(slot);
        slot.Enabled = false;
        larva.Feel(warm: false);
        StartRoutine(Lose(Show(slot, screenPosition), screenPosition));
    }

    public void Party() => larva.Dance();

    static SpriteRenderer Take(List<SpriteRenderer> from)
    {
        SpriteRenderer taken = Chance.Pick(from);
        from.Remove(taken);
        return taken;
    }

    IEnumerator<Wait> PutOn(SpriteRenderer slot, Vector2 from)
    {
        GameObject shoe = Show(slot, from);
        float side = Game.Instance!.Player.Position.X > 0 ? pause.X : 1 - pause.X;
        shoe.LocalScale = Vector3.Zero;
        shoe.ScaleTo(Large, moveTime, Ease.OutBack);
        shoe.MoveTo(OnScreen(new Vector2(side, pause.Y) * Screen.Size), moveTime, Ease.OutCubic);
        yield return Wait.Seconds(moveTime + waitTime);
        shoe.ScaleTo(slot.LocalScale, moveTime, Ease.InQuad);
        shoe.MoveTo(slot.Position, moveTime, Ease.InQuad);
        yield return Wait.Seconds(moveTime);
        shoe.Destroy();
        slot.Enabled = true;
        _collected.Add(slot);
        larva.Feel(warm: true, slot.GameObject);
    }

    IEnumerator<Wait> Lose(GameObject shoe, Vector2 from)
    {
        float target = Chance.Next(Screen.Width);
        shoe.LocalScale = new Vector3(Large);
        shoe.RotateBy(540, flyTime, Ease.Linear);
        for (float t = 0; t < flyTime; t += Time.Delta)
        {
            float share = t / flyTime;
            shoe.Position =
                OnScreen(new Vector2(MathHelper.Lerp(from.X, target, share), from.Y + loseItemCurve.Evaluate(share) * Screen.Height));
            yield return Wait.Frame;
        }
        shoe.Destroy();
    }

    GameObject Show(SpriteRenderer slot, Vector2 at)
    {
        var shoe = new GameObject("flying shoe", GameObject) { Position = OnScreen(at) };
        shoe.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (slot.Sprite, 1));
        return shoe;
    }

    Vector3 OnScreen(Vector2 place) => kit.view.ScreenToWorld(place, Distance);

    protected override void Awake()
    {
        foreach (SpriteRenderer slot in slots) slot.Enabled = false;
        _notCollected.AddRange(slots);
    }
}
