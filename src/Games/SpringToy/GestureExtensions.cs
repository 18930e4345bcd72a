namespace Pao.Games.SpringToy;

static class GestureExtensions
{
    /// <summary>The point of the world under the finger, where everything swings.</summary>
    public static Vector2 PointInPlay(this Gesture gesture)
    {
        Vector3 point = gesture.WorldPoint(-Camera.Main!.Position.Z);
        return new Vector2(point.X, point.Y);
    }
}
