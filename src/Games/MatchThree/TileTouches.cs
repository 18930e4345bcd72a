namespace Pao.Games.MatchThree;

/// <summary>Brings taps and drags to the tiles, as long as its object is on.</summary>
public sealed class TileTouches : Component, IHearsTouches
{
    readonly List<Match3Tile> held = [];

    protected override void OnDisable()
    {
        foreach (Match3Tile tile in held) tile.LetGo();
        held.Clear();
    }

    static Match3Tile? Touched(Gesture gesture) => gesture.Picked == null ? null : gesture.Picked!.Get<Match3Tile>();

    void IHearsTouches.OnTap(Gesture gesture) => Touched(gesture)?.OnTouchStart();

    void IHearsTouches.OnDragStart(Gesture gesture)
    {
        if (Touched(gesture) is { } tile) held.Add(tile);
    }

    /// <summary>A finger that only slid is about to tap, and one that was down while the tiles were off has lost its tile.</summary>
    void IHearsTouches.OnDrag(Gesture gesture)
    {
        if (!gesture.HasLeft || Touched(gesture) is not { } tile || !held.Contains(tile)) return;
        if (!tile.isSelected) tile.OnSwipeStart(gesture);
        tile.OnSwipe(gesture);
    }

    void IHearsTouches.OnDragEnd(Gesture gesture)
    {
        if (Touched(gesture) is not { } tile || !held.Remove(tile) || !gesture.HasLeft) return;
        tile.LetGo();
        tile.OnSwipeEnd(gesture);
    }
}
