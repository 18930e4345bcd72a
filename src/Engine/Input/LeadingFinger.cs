namespace Pao.Engine;

/// <summary>
/// Which finger steers where only one can: the newest press. Once that has left, or lies still, it is whoever moves next. So a hand that
/// lies on the screen is in nobody's way.
/// </summary>
sealed class LeadingFinger
{
    /// <summary>In screen points: a finger that lies still trembles by less.</summary>
    const float Tremble = 10;

    /// <summary>Seconds without a move after which a finger lies still.</summary>
    const float Patience = 1;

    /// <summary>A hand that only shifts by so much takes nothing from a finger that steers without moving.</summary>
    const float Shift = 40;

    /// <summary>Where each is, since when, and where it came down or last lay still.</summary>
    readonly Dictionary<int, (Vector2 Place, double Since, Vector2 From)> fingers = [];

    public int? Number { get; private set; }

    public bool IsStill(int finger) => Time.UnscaledNow - fingers[finger].Since > Patience;

    public void Update(ReadOnlySpan<Touch> touches)
    {
        if (Input.Leading is null) Number = null;
        foreach (Touch touch in touches)
        {
            bool isNew = touch.Phase == TouchPhase.Began;
            if (!isNew && Vector2.Distance(fingers[touch.Finger].Place, touch.Position) <= Tremble) continue;
            Vector2 from = isNew ? touch.Position : IsStill(touch.Finger) ? fingers[touch.Finger].Place : fingers[touch.Finger].From;
            fingers[touch.Finger] = (touch.Position, Time.UnscaledNow, from);
            if (isNew || Number is not { } leader || IsStill(leader) && Vector2.Distance(from, touch.Position) > Shift)
                Number = touch.Finger;
        }
    }
}
