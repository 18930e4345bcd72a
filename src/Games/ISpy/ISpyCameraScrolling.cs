namespace Pao.Games.ISpy;

/// <summary>A finger pulls the picture, which is wider than the screen, along with it.</summary>
public sealed class ISpyCameraScrolling : Component, IHearsTouches
{
    /// <summary>How far the camera gets from the middle.</summary>
    public const float Reach = 8;

    /// <summary>At the edge the finger slips on, and can turn back at once.</summary>
    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (!gesture.Leads) return;
        float way = GetWorldPosition(gesture.Position) - GetWorldPosition(gesture.Position - gesture.Delta);
        Position = Position with { X = Math.Clamp(Position.X - way, -Reach, Reach) };
    }

    float GetWorldPosition(Vector2 screen) => Need<Camera>().ScreenToWorld(screen, -Position.Z).X;
}

/// <summary>Who pulls the picture along has not found what lay under the finger. Up or down, somebody pulls at that.</summary>
public sealed class PulledAlong : Component, IGoesSideways, ITakesEachFinger;
