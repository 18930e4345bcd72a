namespace Pao.Games.SlidingPuzzle;

/// <summary>A tile. One of them, the last of the picture, can't be seen: the others slide into its place.</summary>
public sealed class SlidingPuzzlePiece : Component
{
    public SlidingPuzzleController controller = null!;

    public Place place;

    /// <summary>Where the empty place was before its last move of the scramble.</summary>
    public Place emptyLast;

    /// <summary>Moves the empty place to any neighbouring one, but never straight back.</summary>
    public void ChangeEmptyToRandom()
    {
        Place next = Chance.Pick([.. controller.grid.Beside(place).Where(other => other != emptyLast)]);
        emptyLast = place;
        SlidingPuzzlePiece tile = controller.grid[next];
        (tile.LocalPosition, LocalPosition) = (LocalPosition, tile.LocalPosition);
        controller.Swap(tile);
    }

    public void ChangePlaces()
    {
        if (!controller.allowedToMove) return;
        controller.CountMove();
        SlidingPuzzlePiece empty = controller.Empty;
        if (!place.IsBeside(empty.place))
        {
            Wriggle();
            return;
        }

        Vector3 target = empty.LocalPosition;
        empty.LocalPosition = LocalPosition;
        controller.Swap(this);
        StartRoutine(MovePieceWithAnimation(target));
        controller.CheckPicture();
    }

    /// <summary>Turns only: a neighbour may be on its way to where it stands.</summary>
    void Wriggle()
    {
        controller.PlaySound(controller.wedgedSound);
        this.ShakeRotation(4, 0.35f);
    }

    public IEnumerator<Wait> MovePieceWithAnimation(Vector3 target)
    {
        controller.allowedToMove = false;
        controller.PlaySound(controller.movePieceSound);
        yield return Wait.For(this.MoveTo(target, controller.slidingTime, Ease.OutCubic, Space.Local));
        controller.allowedToMove = true;
    }
}
