namespace Pao.Games.Counting;

/// <summary>Something to put into its box. Anywhere else it goes back to where it lay.</summary>
public abstract class SortingItem : Physics2dDrag
{
    /// <summary>What lies in a box is behind the box's front.</summary>
    const int InBox = 0;

    const float TimeToFall = 2, TimeToReturn = 0.35f;

    public Vector3 startingPosition;

    /// <summary>It is over the box where it belongs.</summary>
    public bool hoveringOnBox;

    /// <summary>The one that it was last carried over.</summary>
    public GameObject? box;

    Tween? wayBack;

    public abstract GameObject Home { get; }

    protected abstract SortingStage Stage { get; }

    protected abstract bool IsBox(GameObject thing);

    public override void On_DragStart(Gesture gesture)
    {
        if (myFingerIndex != -1 || gesture.Picked != GameObject) return;
        base.On_DragStart(gesture);
        // Caught on its way back, it still belongs where it was going.
        if (wayBack is null or { IsDone: true }) startingPosition = Position;
        wayBack?.Stop();
        (box, hoveringOnBox) = (null, false);
        Get<SpriteRenderer>()!.SortingOrder++;
    }

    public override void On_DragEnd(Gesture gesture)
    {
        if (gesture.Finger != myFingerIndex) return;
        base.On_DragEnd(gesture);
        Get<SpriteRenderer>()!.SortingOrder--;
        HandleDropping();
    }

    public void HandleDropping()
    {
        if (hoveringOnBox)
        {
            FallInto(Home);
            return;
        }
        if (box != null) box.Get<Animator>()!.Trigger("IncorrectItem");
        wayBack = this.MoveTo(startingPosition, TimeToReturn, Ease.OutBack);
        Stage.audioSource.Play(Stage.dropItem, 1);
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (!dragging || !IsBox(other.GameObject)) return;
        box = other.GameObject;
        hoveringOnBox = box == Home;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!IsBox(other.GameObject)) return;
        hoveringOnBox = false;
        if (dragging) box = null;
    }

    void FallInto(GameObject home)
    {
        myCol.Enabled = false;
        Get<SpriteRenderer>()!.SortingOrder = InBox;
        Position = home.Position;
        this.RotateBy(540, TimeToFall);
        this.ScaleTo(0, TimeToFall);
        Stage.allObjects.Remove(GameObject);
        CallLater(nameof(DestroyMe), TimeToFall);
        Stage.audioSource.Play(Stage.dropItem, 0);
        home.Get<Crate>()!.Receive();
        Stage.CheckForEnding();
    }
}
