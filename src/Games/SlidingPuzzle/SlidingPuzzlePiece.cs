namespace Pao.Games.SlidingPuzzle;

/// <summary>A tile. One of them, the last of the picture, can't be seen: the others slide into its place.</summary>
public sealed class SlidingPuzzlePiece : Component
{
    public SlidingPuzzleController controller = null!;

    /// <summary>The row and the column where it is now.</summary>
    public int xIndex, yIndex;

    /// <summary>Where the empty place was before its last move of the scramble.</summary>
    public int emptyLastX, emptyLastY;

    /// <summary>Moves the empty place to any neighbouring one, but never straight back.</summary>
    public void ChangeEmptyToRandom()
    {
        int row, column;
        do
        {
            (row, column) = Chance.Next(4) switch
            {
                0 => (xIndex - 1, yIndex),
                1 => (xIndex, yIndex - 1),
                2 => (xIndex + 1, yIndex),
                _ => (xIndex, yIndex + 1),
            };
        }
        while (!controller.Has(row, column) || (row, column) == (emptyLastX, emptyLastY));

        (emptyLastX, emptyLastY) = (xIndex, yIndex);
        GameObject other = controller.grid[row, column];
        (other.LocalPosition, LocalPosition) = (LocalPosition, other.LocalPosition);
        controller.Swap(other);
    }

    public void ChangePlaces()
    {
        if (!controller.allowedToMove) return;
        controller.CountMove();
        SlidingPuzzlePiece empty = controller.Empty;
        if (Math.Abs(xIndex - empty.xIndex) + Math.Abs(yIndex - empty.yIndex) != 1) return;

        Vector3 target = empty.LocalPosition;
        empty.LocalPosition = LocalPosition;
        controller.Swap(GameObject);
        StartRoutine(MovePieceWithAnimation(target));
        controller.CheckPicture();
    }

    public IEnumerator<Wait> MovePieceWithAnimation(Vector3 target)
    {
        controller.allowedToMove = false;
        controller.PlaySound(controller.movePieceSound);
        yield return Wait.For(this.MoveTo(target, controller.slidingTime, Ease.OutCubic, Space.Local));
        controller.allowedToMove = true;
    }
}
