namespace Pao.Engine;

/// <summary>A component that decides whether a finger hits the graphics of its object and below, or passes through them.</summary>
public interface ITouchFilter
{
    bool IsHit(Vector2 screen, Camera camera);
}
