using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>The first two fingers together pinch and twist; so does the mouse wheel.</summary>
sealed class FingerPair
{
    /// <summary>What a step of the wheel does, in screen points and in degrees.</summary>
    const float WheelPinch = 40, WheelTwist = 10;

    Finger? first, second;
    GameObject? picked;
    Vector2 start, middle, apart;

    public void Update(List<Finger> fingers)
    {
        (Finger? a, Finger? b) = fingers.Count >= 2 ? (fingers[0], fingers[1]) : (null, null);
        bool isNew = a != first || b != second;
        (first, second) = (a, b);
        if (a is null || b is null) return;

        (Vector2 oldMiddle, Vector2 oldApart) = (middle, apart);
        (middle, apart) = ((a.Position + b.Position) / 2, b.Position - a.Position);
        if (isNew)
        {
            start = middle;
            picked = Picking.At(middle);
            return;
        }
        if (apart == oldApart) return;
        var gesture = new Gesture
        {
            Finger = a.Number,
            Position = middle,
            StartPosition = start,
            Delta = middle - oldMiddle,
            TouchCount = fingers.Count,
            Picked = picked,
            Pinch = apart.Length() - oldApart.Length(),
            Twist = MathHelper.ToDegrees(MathF.Atan2(
                oldApart.X * apart.Y - oldApart.Y * apart.X, Vector2.Dot(oldApart, apart))),
        };
        Raise(gesture);
    }

    public void Turn(float steps, Vector2 at)
    {
        bool twists = Input.IsHeld(Keys.LeftShift) || Input.IsHeld(Keys.RightShift);
        Raise(new Gesture
        {
            Position = at,
            StartPosition = at,
            TouchCount = 2,
            Picked = Picking.At(at),
            Pinch = twists ? 0 : steps * WheelPinch,
            Twist = twists ? steps * WheelTwist : 0,
        });
    }

    static void Raise(in Gesture gesture)
    {
        GestureListeners listeners = World.Current.Input.Listeners;
        if (gesture.Pinch != 0) listeners.Raise(GestureKind.Pinch, gesture);
        if (gesture.Twist != 0) listeners.Raise(GestureKind.Twist, gesture);
    }
}
