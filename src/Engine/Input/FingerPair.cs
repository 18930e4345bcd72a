using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>Two fingers together pinch and twist; so does the mouse wheel.</summary>
sealed class FingerPair
{
    /// <summary>What a step of the wheel does, in screen points and in degrees.</summary>
    const float WheelPinch = 40, WheelTwist = 10;

    Finger? first, second;
    GameObject? picked;
    Vector2 start, middle, apart;

    public void Update(List<Finger> fingers)
    {
        bool isNew = second is null || !fingers.Contains(first!) || !fingers.Contains(second);
        if (isNew) Join(fingers);
        if (first is null || second is null) return;

        (Vector2 oldMiddle, Vector2 oldApart) = (middle, apart);
        (middle, apart) = ((first.Position + second.Position) / 2, second.Position - first.Position);
        if (isNew)
        {
            start = middle;
            picked = Picking.At(middle);
            return;
        }
        if (apart == oldApart) return;
        var gesture = new Gesture
        {
            Finger = first.Number,
            Position = middle,
            StartPosition = start,
            Delta = middle - oldMiddle,
            IsPaired = true,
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
            IsPaired = true,
            Picked = Picking.At(at),
            Pinch = twists ? 0 : steps * WheelPinch,
            Twist = twists ? steps * WheelTwist : 0,
        });
    }

    /// <summary>From now on until one of them leaves. A hand that rests on the screen stays alone.</summary>
    void Join(List<Finger> fingers)
    {
        first?.IsPaired = false;
        second?.IsPaired = false;
        first = second = null;
        foreach (Finger finger in fingers)
            if (finger.Rests) continue;
            else if (first is null) first = finger;
            else second ??= finger;
        if (second is not null) first!.IsPaired = second.IsPaired = true;
    }

    static void Raise(in Gesture gesture)
    {
        GestureListeners listeners = World.Current.Input.Listeners;
        if (gesture.Pinch != 0) listeners.Raise(GestureKind.Pinch, gesture);
        if (gesture.Twist != 0) listeners.Raise(GestureKind.Twist, gesture);
    }
}
