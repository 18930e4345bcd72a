namespace Pao.Engine;

/// <summary>
/// Small hands often touch a thing with two fingers at once. That counts only once, or a lamp would go on and off again.
/// </summary>
sealed class OneHand
{
    /// <summary>Seconds and screen points between what the fingers of one hand do.</summary>
    const float Together = 0.3f, Width = 250;

    int thing, finger;
    Vector2 place;
    double when;

    /// <summary>Whether another finger of the same hand has just done this, or did it while this one was already there.</summary>
    public bool Repeats(GameObject touched, in Gesture gesture)
    {
        bool isSoon = Time.UnscaledNow - when < Math.Max(Together, gesture.Duration);
        bool isNear = Vector2.Distance(gesture.Position, place) < Width;
        if (touched.InstanceId == thing && gesture.Finger != finger && isSoon && isNear) return true;
        (thing, finger, place, when) = (touched.InstanceId, gesture.Finger, gesture.Position, Time.UnscaledNow);
        return false;
    }
}
