namespace Pao.Games.Birthday;

/// <summary>A thing on a rack: dragged to somebody it is put on, tapped it makes room for the next.</summary>
public sealed class Clothing : Draggable
{
    const int Raised = 10;

    public required ClothingPiece clothingType;

    ClothingRack _clothingRack = null!;

    public Vector3 originalScale { get; private set; }

    public void Tap()
    {
        if (!IsHeld) _clothingRack.NextClothing(0);
    }

    protected override void Awake()
    {
        base.Awake();
        _clothingRack = GameObject.GetInParents<ClothingRack>()!;
        originalScale = LocalScale;
    }

    protected override void OnDragStart(Gesture gesture)
    {
        this.StopTweens();
        LocalScale = originalScale;
        GameObject.PutAt(Raised);
    }

    protected override void OnDrag(Gesture gesture)
    {
        base.OnDrag(gesture);
        _clothingRack.party.Guest.EyesLookAt(new Vector2(Position.X, Position.Y));
    }

    protected override void OnDragEnd(Gesture gesture)
    {
        _clothingRack.party.Guest.LookAround();
        Vector3 place = Position;
        base.OnDragEnd(gesture);
        GameObject.PutAt(0);
        if (gesture.HasLeft) _clothingRack.Drop(this, place);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GameObject.PutAt(0);
    }
}
