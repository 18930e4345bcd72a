namespace Pao.Games.MatchThree;

/// <summary>Brings taps and drags to the tiles, as long as its object is on.</summary>
public sealed class TileTouches : Component
{
    protected override void OnEnable()
    {
        Gestures.Tap += Tap;
        Gestures.DragStart += StartSwipe;
        Gestures.Drag += Swipe;
        Gestures.DragEnd += EndSwipe;
    }

    protected override void OnDisable()
    {
        Gestures.Tap -= Tap;
        Gestures.DragStart -= StartSwipe;
        Gestures.Drag -= Swipe;
        Gestures.DragEnd -= EndSwipe;
    }

    static Match3Tile? Touched(Gesture gesture) => gesture.Picked == null ? null : gesture.Picked!.Get<Match3Tile>();

    void Tap(Gesture gesture) => Touched(gesture)?.OnTouchStart();

    void StartSwipe(Gesture gesture) => Touched(gesture)?.OnSwipeStart(gesture);

    void Swipe(Gesture gesture) => Touched(gesture)?.OnSwipe(gesture);

    void EndSwipe(Gesture gesture) => Touched(gesture)?.OnSwipeEnd(gesture);
}
