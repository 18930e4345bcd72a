namespace Pao.Shell.Games;

/// <summary>Something to put into its box. Anywhere else it goes back to where it lay.</summary>
/// <remarks>A box has a collider that takes things in, and an animator that knows "IncorrectItem".</remarks>
public abstract class Sortable : Physics2dDrag
{
    /// <summary>What lies in a box is behind the box's front.</summary>
    const int InBox = 0;

    const float TimeToFall = 2, TimeToReturn = 0.35f;

    public Vector3 startingPosition;

    public int origSortOrder;

    /// <summary>It is over the box where it belongs.</summary>
    public bool hoveringOnBox;

    /// <summary>The one that it was last carried over.</summary>
    public GameObject? box;

    Tween? wayBack;
    bool isAway;

    public abstract GameObject Home { get; }

    /// <summary>How far it falls into its box. What begins above the front is seen.</summary>
    protected virtual float Fall => 0;

    protected abstract bool IsBox(GameObject thing);

    /// <summary>It has just fallen into its box, and can't be taken out again.</summary>
    protected abstract void OnSorted();

    /// <summary>It was let go where it doesn't belong.</summary>
    protected abstract void OnMissed();

    public override void On_DragStart(Gesture gesture)
    {
        base.On_DragStart(gesture);
        // Caught on its way back, it still belongs where it was going.
        if (!isAway) startingPosition = Position;
        isAway = true;
        wayBack?.Stop();
        (box, hoveringOnBox) = (null, false);
        Need<SpriteRenderer>().SortingOrder = origSortOrder + 1;
    }

    public override void On_DragEnd(Gesture gesture)
    {
        base.On_DragEnd(gesture);
        Need<SpriteRenderer>().SortingOrder = origSortOrder;
        HandleDropping();
    }

    public void HandleDropping()
    {
        if (hoveringOnBox)
        {
            FallInto(Home);
            return;
        }
        if (box != null) box.Need<Animator>().Trigger("IncorrectItem");
        GoBack();
        OnMissed();
    }

    protected virtual void GoBack() => FlyBack(TimeToReturn);

    protected void FlyBack(float seconds)
    {
        isAway = true;
        wayBack = this.MoveTo(startingPosition, seconds, Ease.OutBack).Then(this, nameof(Settle));
    }

    protected void Settle() => isAway = false;

    protected override void Awake() => origSortOrder = Need<SpriteRenderer>().SortingOrder;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        // What lies over two of them is meant for its own.
        if (!dragging || hoveringOnBox || !IsBox(other.GameObject)) return;
        box = other.GameObject;
        hoveringOnBox = box == Home;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject != box) return;
        hoveringOnBox = false;
        if (dragging) box = null;
    }

    void FallInto(GameObject home)
    {
        Collider.Enabled = false;
        Need<SpriteRenderer>().SortingOrder = InBox;
        Position = home.Position + new Vector3(0, Fall, 0);
        this.MoveTo(home.Position, TimeToFall);
        this.RotateBy(540, TimeToFall);
        this.ScaleTo(0, TimeToFall);
        CallLater(nameof(DestroyMe), TimeToFall);
        OnSorted();
    }
}

/// <summary>A box, and what belongs in it.</summary>
public readonly record struct SortingObjectPair(GameObject container, GameObject prefab);
