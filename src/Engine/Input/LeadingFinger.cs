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

    readonly Dictionary<int, Track> fingers = [];

    public int? Number { get; private set; }

    public bool IsStill(int finger) => Time.UnscaledNow - fingers[finger].Since > Patience;

    /// <summary>A hand that has lain still, and has only shifted since it came.</summary>
    public bool OnlyRests(int finger) => HasRested(finger) && !fingers[finger].HasGone;

    /// <summary>It came after the other one, and hasn't lain still yet.</summary>
    public bool IsNewer(int finger, int other) => !HasRested(finger) && fingers[finger].Began > fingers[other].Began;

    /// <summary>One that has just moved takes the lead from one that lies still.</summary>
    public bool TakesOver(int finger, int leader) =>
        fingers[finger].Since == Time.UnscaledNow && IsStill(leader)
        && Vector2.Distance(fingers[finger].From, fingers[finger].Place) > Shift;

    public void Update(ReadOnlySpan<Touch> touches)
    {
        if (Input.Leading is null) Number = null;
        foreach (Touch touch in touches)
        {
            bool isNew = touch.Phase == TouchPhase.Began;
            if (!isNew && Vector2.Distance(fingers[touch.Finger].Place, touch.Position) <= Tremble) continue;
            fingers[touch.Finger] = isNew ? Track.At(touch.Position) : fingers[touch.Finger].To(touch.Position, IsStill(touch.Finger));
            if (isNew || Number is not { } leader || TakesOver(touch.Finger, leader)) Number = touch.Finger;
        }
    }

    public bool HasRested(int finger) => fingers[finger].HasRested || IsStill(finger);

    /// <summary>
    /// Where a finger is, since when, when it came, where it came down or last lay still, and whether it ever went further from there than
    /// a tap may slide.
    /// </summary>
    readonly record struct Track(Vector2 Place, double Since, double Began, Vector2 From, bool HasRested, bool HasGone)
    {
        public static Track At(Vector2 place) => new(place, Time.UnscaledNow, Time.UnscaledNow, place, false, false);

        public Track To(Vector2 place, bool wasStill)
        {
            Vector2 from = wasStill ? Place : From;
            return this with
            {
                Place = place,
                Since = Time.UnscaledNow,
                From = from,
                HasRested = HasRested || wasStill,
                HasGone = HasGone || Vector2.Distance(from, place) > Gestures.Wobble,
            };
        }
    }
}
