namespace Pao.Engine;

/// <summary>Something a finger can hit: a collider, a piece of a canvas, a touch area. What is drawn in front is hit first.</summary>
/// <remarks>A component that implements it is found by <see cref="Picking"/> while it is active and enabled.</remarks>
public interface ITouchable
{
    GameObject GameObject { get; }

    bool IsHit(Camera camera, Vector2 screen);

    SortKey SortKey(Camera camera);

    /// <summary>That of the part under the point, for things whose parts lie before and behind others.</summary>
    /// <param name="isSeen">False where nothing of it is painted, and only the box around it holds the point.</param>
    SortKey SortKeyAt(Camera camera, Vector2 screen, out bool isSeen)
    {
        isSeen = true;
        return SortKey(camera);
    }

    /// <summary>The box around it on the screen. A small one can be hit beside it too.</summary>
    RectF? ScreenArea(Camera camera);
}
