namespace Pao.Engine;

/// <summary>Something a finger can hit: a collider, a piece of a canvas, a touch area. What is drawn in front is hit first.</summary>
public interface ITouchable
{
    GameObject GameObject { get; }

    bool IsHit(Camera camera, Vector2 screen);

    SortKey SortKey(Camera camera);
}
