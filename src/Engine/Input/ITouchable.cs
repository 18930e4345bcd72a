namespace Pao.Engine;

/// <summary>Something a finger can hit: a collider, a piece of a canvas, a touch area. What is drawn in front is hit first.</summary>
/// <remarks>A component that implements it is found by <see cref="Picking"/> while it is active and enabled.</remarks>
public interface ITouchable
{
    GameObject GameObject { get; }

    bool IsHit(Camera camera, Vector2 screen);

    SortKey SortKey(Camera camera);

    /// <summary>That of the part under the point, for things whose parts lie before and behind others.</summary>
    SortKey SortKeyAt(Camera camera, Vector2 screen) => SortKey(camera);

    /// <summary>Whether one sees it under the point, where its area may be wider than what is drawn.</summary>
    bool IsSeenAt(Camera camera, Vector2 screen) => true;

    /// <summary>The box around it on the screen. A small one can be hit beside it too.</summary>
    RectF? ScreenArea(Camera camera);
}
