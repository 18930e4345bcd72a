namespace Pao.Rooms.Attic;

/// <summary>The pile: who lies in front of whom, and where its walls are.</summary>
public sealed class PillowController : Component
{
    public List<Pillow> pillowList = [];

    /// <summary>Goes all around the room, so that no pillow gets lost.</summary>
    public required Collider2D floor;

    int hiSortOrder;

    /// <summary>The dragged one comes to the front; the others keep their order behind it.</summary>
    public void ReorderPillows(Pillow draggedPillow)
    {
        int order = hiSortOrder;
        draggedPillow.cover.SortingOrder = order;
        foreach (Pillow pillow in pillowList.Where(p => p != draggedPillow).OrderByDescending(p => p.cover.SortingOrder).ToArray())
            pillow.cover.SortingOrder = --order;
    }

    /// <summary>The nearest place in the room for something of this size.</summary>
    public Vector3 KeepInside(Vector3 place, Vector2 half)
    {
        RectF room = floor.Bounds;
        return place with
        {
            X = Math.Clamp(place.X, room.X + half.X, room.Right - half.X),
            Y = Math.Clamp(place.Y, room.Y + half.Y, room.Far - half.Y),
        };
    }

    protected override void Awake() => Physics2D.Layers[Pillow.Layer] = 1u << Pillow.Layer;

    protected override void Start()
    {
        hiSortOrder = pillowList.Max(pillow => pillow.cover.SortingOrder);
        BringCollisionAnimsToFront();
    }

    void BringCollisionAnimsToFront()
    {
        int order = hiSortOrder;
        foreach (Pillow pillow in pillowList)
            foreach (Renderer feather in pillow.collisionAnimation.GetAllInChildren<Renderer>(includeInactive: true))
                feather.SortingOrder += order++;
    }
}
