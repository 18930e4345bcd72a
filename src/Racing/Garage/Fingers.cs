namespace Pao.Racing;

static class Fingers
{
    /// <summary>The place under the finger.</summary>
    public static Vector3 InWorld(this Gesture gesture)
    {
        Camera view = Camera.Main!;
        return view.ScreenToWorld(gesture.Position, -view.GameObject.Position.Z) with { Z = 0 };
    }
}
