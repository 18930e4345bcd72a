using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>Two fingers together pinch and twist; so does the mouse wheel.</summary>
sealed class FingerPair
{
    /// <summary>What a step of the wheel does, in screen points and in degrees.</summary>
    const float WheelPinch = 40, WheelTwist = 10;

    Finger? first, second, newest;
    GameObject? picked;
    Vector2 start, middle, apart;

    public void Update(List<Finger> fingers)
    {
        Finger? last = fingers.LastOrDefault();
        bool isNew = second is null ? last != newest : !GoesOn(fingers) || last != newest && TakesPart(last!);
        newest = last;
        if (isNew) Join(fingers);
        if (first is null || second is null) return;

        (Vector2 oldMiddle, Vector2 oldApart) = (middle, apart);
        (middle, apart) = ((first.Position + second.Position) / 2, second.Position - first.Position);
        if (isNew)
        {
            start = middle;
            picked = first.Thing ?? second.Thing ?? Picking.At(middle);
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

    /// <summary>The newest one comes onto what the others hold, of whom one lies still. A hand that only rests makes way for any.</summary>
    bool TakesPart(Finger last) => last.Thing == picked ? first!.IsStill || second!.IsStill : first!.Rests && second!.Rests;

    /// <summary>Until one of them leaves, or turns out to be a hand that rests beside what the other one holds.</summary>
    bool GoesOn(List<Finger> fingers) =>
        fingers.Contains(first!) && fingers.Contains(second!) && !(first!.Rests && second!.Holds) && !(second!.Rests && first.Holds);

    void Join(List<Finger> fingers)
    {
        first?.IsPaired = false;
        second?.IsPaired = false;
        first = second = null;
        fingers = [.. fingers.OrderBy(finger => finger.IsStill)];
        foreach (Finger one in fingers)
            if (fingers.Find(other => other != one && Fit(one, other)) is { } partner)
            {
                (first, second) = (one, partner);
                one.IsPaired = partner.IsPaired = true;
                return;
            }
    }

    /// <summary>
    /// Two fingers on one thing, or around it before either has gone anywhere. Each on its own thing are two children, and what one carries
    /// along is turned only by a finger that comes onto it.
    /// </summary>
    static bool Fit(Finger one, Finger other) => !one.Rests && !other.Rests
        && (one.Thing == other.Thing || (one.Thing is null || other.Thing is null) && !one.HasLeft && !other.HasLeft);

    static void Raise(in Gesture gesture)
    {
        GestureListeners listeners = World.Current.Input.Listeners;
        if (gesture.Pinch != 0) listeners.Raise(GestureKind.Pinch, gesture);
        if (gesture.Twist != 0) listeners.Raise(GestureKind.Twist, gesture);
    }
}
