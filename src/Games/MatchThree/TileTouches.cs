namespace Pao.Games.MatchThree;

/// <summary>Brings taps and drags to its tile. It is off while tiles fall, and whoever held the tile has lost it then.</summary>
public sealed class TileTouches : Component, IDrag, IEndDrag, IHearsTouches
{
    Match3Tile Tile => field ??= Need<Match3Tile>();

    void IHearsTouches.OnTap(Gesture gesture)
    {
        if (gesture.Picked == GameObject && !gesture.Repeats) Tile.OnTouchStart();
    }

    /// <summary>A finger that only slid is about to tap.</summary>
    void IDrag.OnDrag(Gesture gesture)
    {
        if (!gesture.HasLeft) return;
        if (!Tile.isSelected) Tile.OnSwipeStart(gesture);
        Tile.OnSwipe(gesture);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (!gesture.HasLeft) return;
        Tile.LetGo();
        if (IsActiveAndEnabled) Tile.OnSwipeEnd(gesture);
    }
}
