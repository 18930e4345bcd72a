namespace Pao.Games.SlidingPuzzle;

/// <summary>One puzzle: cuts its picture into tiles, mixes them up before the child's eyes, and notices when all are back.</summary>
[Requires(typeof(AudioSource))]
public sealed class SlidingPuzzleController : Component
{
    const float PauseBeforeShuffle = 0.5f;

    /// <summary>What a tile covers of its place. The gaps close when the picture is whole.</summary>
    const float Covered = 0.97f;

    /// <summary>The tiles' pictures in reading order.</summary>
    public required Sprite[] image;

    public required GameObject piecePrefab;
    public required Clip completionSound, movePieceSound, wedgedSound, resetPuzzleClip;

    /// <summary>From one tile's middle to the next.</summary>
    public float pieceScaleTune;

    public int timesToShuffle, gridSize = 3;
    public float slidingTime = 0.22f, slidingTimeShuffle = 0.28f;

    /// <summary>The tiles where they are, and where they belong.</summary>
    public Board<SlidingPuzzlePiece> grid = new(0, 0), correctGridOrder = new(0, 0);

    /// <summary>Taps since the child was last offered to begin anew.</summary>
    public int moves;

    public bool allowedToMove;
    public required LivingPicture picture;

    /// <summary>Sits in the gap.</summary>
    public required GameObject mouse;

    /// <summary>The tiles that lead back to the whole picture, the next one last.</summary>
    readonly List<SlidingPuzzlePiece> wayBack = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    public SlidingPuzzlePiece Empty { get; private set; } = null!;

    /// <summary>Whoever follows these moves solves the puzzle, however lost it looks.</summary>
    public Hint? NextMove() => allowedToMove && wayBack.Count > 0 && !IsSolved ? new Hint(wayBack[^1].GameObject) : null;

    public void InitGrid()
    {
        (grid, correctGridOrder) = (new(gridSize, gridSize), new(gridSize, gridSize));
        foreach (Place place in grid.Places) grid[place] = correctGridOrder[place] = MakePiece(place);

        Empty = grid[gridSize - 1, gridSize - 1];
        Empty.GameObject.Name = "Empty";
        Empty.Need<SpriteRenderer>().Color = new Color(255, 255, 255, 0);
        Empty.GameObject.SiblingIndex = 0; // the others slide over it
        mouse.SetParent(Empty.GameObject, keepWorldPlace: false);

        float toCorner = pieceScaleTune * (gridSize - 1) / 2;
        LocalPosition = new Vector3(-toCorner, toCorner, 0);
        TouchOnPiecesEnabled(false);
    }

    public void TouchOnPiecesEnabled(bool state)
    {
        foreach (SlidingPuzzlePiece piece in grid) piece.Need<TouchEvents>().Enabled = state;
        Log.Info($"Touch on pieces: {state}", this);
    }

    public IEnumerator<Wait> Shuffle(int turns)
    {
        yield return Wait.Seconds(PauseBeforeShuffle);
        picture.Freeze();
        bool mixes = turns > 0;
        // A small picture may come out whole again by chance.
        while (turns > 0 || mixes && IsSolved)
        {
            Log.Info($"{turns}. Shuffle", this);
            turns--;
            Empty.ChangeEmptyToRandom();
            PlaySound(movePieceSound);
            yield return Wait.Seconds(slidingTimeShuffle);
        }
        allowedToMove = true;
        TouchOnPiecesEnabled(true);
        Flow?.ShowMoves();
    }

    /// <summary>The empty place and a tile beside it change places on the grid.</summary>
    public void Swap(SlidingPuzzlePiece tile)
    {
        grid.Swap(tile.place, Empty.place);
        (tile.place, Empty.place) = (Empty.place, tile.place);
        mouse.ScaleFrom(0, 0.35f, Ease.OutBack);
        if (wayBack.Count > 0 && wayBack[^1] == tile) wayBack.RemoveAt(wayBack.Count - 1);
        else wayBack.Add(tile);
    }

    /// <summary>A finished picture is glad about every touch.</summary>
    public void TapPicture()
    {
        if (picture.IsAlive) picture.OnAlive.Invoke();
    }

    /// <summary>Every tap counts, also one that moves nothing.</summary>
    public void CountMove()
    {
        if (moves++ != 3 * timesToShuffle) return;
        Flow?.AskToReset();
        PlaySound(resetPuzzleClip);
        moves = 0;
    }

    public bool CompareGrids(Board<SlidingPuzzlePiece> a, Board<SlidingPuzzlePiece> b) => a.SequenceEqual(b);

    public void CheckPicture()
    {
        if (!IsSolved) return;
        Empty.Need<SpriteRenderer>().Color = Color.White;
        CompletePuzzle();
    }

    public void CompletePuzzle()
    {
        TouchOnPiecesEnabled(false);
        PlaySound(completionSound);
        StartRoutine(BringToLife());
        Flow?.Complete();
    }

    public void PlaySound(Clip? clip) => Audio.PlayOneShot(clip);

    public void BackToMenu() => GameFlow.GoTo<SlidingPuzzleMenuScene>();

    protected override void Awake()
    {
        picture.Show();
        InitGrid();
    }

    static SlidingPuzzleGameFlow? Flow => World.Scenes.Find<SlidingPuzzleGameFlow>();

    bool IsSolved => CompareGrids(grid, correctGridOrder);

    SlidingPuzzlePiece MakePiece(Place place)
    {
        int number = place.Y * gridSize + place.X;
        GameObject piece = piecePrefab.Copy(GameObject);
        piece.Name = $"Piece {number}";
        piece.LocalPosition = new Vector3(pieceScaleTune * place.X, -pieceScaleTune * place.Y, 0);
        SpriteRenderer renderer = piece.Need<SpriteRenderer>();
        (renderer.Sprite, renderer.Size) = (image[number], new Vector2(pieceScaleTune * Covered));
        SlidingPuzzlePiece tile = piece.Need<SlidingPuzzlePiece>();
        (tile.controller, tile.place) = (this, place);
        piece.IsActive = true;
        return tile;
    }

    IEnumerator<Wait> BringToLife()
    {
        mouse.ScaleTo(0, slidingTime, Ease.InBack);
        yield return Wait.Seconds(slidingTime);
        mouse.IsActive = false;
        foreach (SlidingPuzzlePiece piece in grid) piece.ScaleTo(1 / Covered, 0.3f, Ease.OutBack);
        picture.ComeAlive();
    }
}
