namespace Pao.Engine;

/// <summary>
/// Small hands often touch a thing with two fingers at once. That counts only once, or a lamp would go on and off again.
/// </summary>
sealed class OneHand
{
    /// <summary>Seconds between two fingers of one hand that come down together. Two hands that drum by turns are slower.</summary>
    const float Together = 0.12f;

    /// <summary>Screen points between the places where they came down.</summary>
    const float Width = 250;

    int thing, finger;
    Vector2 place;
    double when;

    /// <summary>Whether another finger that came down together with this one has done this already.</summary>
    public bool Repeats(GameObject touched, in Gesture gesture)
    {
        double came = Time.UnscaledNow - gesture.Duration;
        bool isNear = Vector2.Distance(gesture.StartPosition, place) < Width;
        if (touched.InstanceId == thing && gesture.Finger != finger && Math.Abs(came - when) < Together && isNear) return true;
        (thing, finger, place, when) = (touched.InstanceId, gesture.Finger, gesture.StartPosition, came);
        return false;
    }
}
