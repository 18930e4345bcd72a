namespace Pao.Games.MatchThree;

/// <summary>How pictures come to the tiles: they fall, and they are shuffled.</summary>
public sealed partial class Match3Manager
{
    /// <summary>Before fallen pictures are looked through for new lines.</summary>
    const float CascadePause = 0.35f;

    const float ShuffleDelay = 0.02f;

    /// <summary>So many random boards without a move, and one is laid out by hand.</summary>
    const int MostShuffles = 20;

    public void CheckBoardForPossibleMoves(float delay, bool instant)
    {
        if (FindMove() is not null) return;
        Log.Info("No possible moves, shuffling", this);
        if (instant) ShuffleBoardInstant();
        else StartRoutine(ShuffleBoard(delay));
    }

    public void ShuffleBoardInstant()
    {
        for (int i = 0; i < MostShuffles; i++)
        {
            Deal();
            if (FindMove() is not null) return;
        }
        LayOutMove();
    }

    /// <summary>Lets the new pictures appear one after the other.</summary>
    public IEnumerator<Wait> ShuffleBoard(float delay)
    {
        IsShifting = true;
        Audio.Pitch = 1;
        Audio.PlayOneShot(shuffleSound);
        ShuffleBoardInstant();
        int count = 0;
        foreach (Match3Tile place in tiles) place.PopUp(delay * count++);
        yield return Wait.Seconds(delay * count);
        IsShifting = false;
    }

    /// <summary>Fills what was cleared, clears the lines that this makes, and so on until the board is at rest.</summary>
    public IEnumerator<Wait> FindNullTiles()
    {
        do
        {
            for (int x = 0; x < xSize; x++)
                for (int y = 0; y < ySize; y++)
                    while (tiles[x, y].IsEmpty)
                        yield return Wait.For(ShiftTilesDown(x, y, shiftDelay));
            yield return Wait.Seconds(CascadePause);
        }
        while (ClearLines());
        IsShifting = false;
        CheckBoardForPossibleMoves(ShuffleDelay, instant: false);
    }

    /// <summary>Lets all above an empty cell fall, as often as there are empty ones.</summary>
    public IEnumerator<Wait> ShiftTilesDown(int x, int first, float delay)
    {
        timeToTipCurrent = timeToTip;
        int empty = 0;
        for (int y = first; y < ySize; y++)
            if (tiles[x, y].IsEmpty)
                empty++;
        for (; empty > 0; empty--)
        {
            for (int y = first; y < ySize; y++)
            {
                tiles[x, y].Picture = y + 1 < ySize ? tiles[x, y + 1].Picture : GetNewSprite(x, y);
                tiles[x, y].Fall(delay);
            }
            yield return Wait.Seconds(delay);
        }
        for (int y = first; y < ySize; y++) tiles[x, y].Land();
        Audio.Pitch = 1 + 0.06f * x;
        Audio.PlayOneShot(landSound);
    }

    /// <summary>A picture unlike those beside and below the cell.</summary>
    public Sprite GetNewSprite(int x, int y) => Choose(
        x > 0 ? tiles[x - 1, y].Picture : null, x < xSize - 1 ? tiles[x + 1, y].Picture : null, y > 0 ? tiles[x, y - 1].Picture : null);

    bool ClearLines()
    {
        bool any = false;
        foreach (Match3Tile place in tiles) any |= place.ClearAllMatches();
        return any;
    }

    /// <summary>Column by column, from the top down.</summary>
    void Deal()
    {
        DeselectAll();
        Sprite? last = null;
        for (int x = 0; x < xSize; x++)
            for (int y = ySize - 1; y >= 0; y--)
                tiles[x, y].Picture = last = Choose(x > 0 ? tiles[x - 1, y].Picture : null, last);
    }

    /// <summary>Two alike in the lowest row, and the third one step above its place.</summary>
    void LayOutMove()
    {
        Sprite picture = characters[0];
        tiles[0, 0].Picture = tiles[1, 0].Picture = tiles[2, 1].Picture = picture;
        tiles[2, 0].Picture = Choose(picture);
    }

    Sprite Choose(params ReadOnlySpan<Sprite?> besides)
    {
        List<Sprite> possible = [.. characters];
        foreach (Sprite? picture in besides)
            if (picture is not null)
                possible.Remove(picture);
        if (possible.Count == 0) possible = characters;
        return Chance.Pick(possible);
    }
}
