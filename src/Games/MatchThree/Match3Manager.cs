namespace Pao.Games.MatchThree;

/// <summary>
/// The board: a grid of tiles that never move. Only pictures go from tile to tile, and new ones come in through the top row, which
/// nobody sees or touches.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed partial class Match3Manager : Component
{
    public static Match3Manager instance = null!;

    /// <summary>The pictures that it is played with.</summary>
    public required List<Sprite> characters;

    /// <summary>Inactive, to be copied for each cell. Its sprite is as large as a cell.</summary>
    public required GameObject tile;

    public required Label scoreText;
    public int xSize, ySize;

    /// <summary>How long a picture falls to the next cell.</summary>
    public float shiftDelay = 0.08f;

    public bool enableTip = true;
    public float timeToTip = 5, timeToTipCurrent;
    public required Clip shuffleSound, landSound;

    /// <summary>Columns from the left, rows from below.</summary>
    public Board<Match3Tile> tiles = new(0, 0);

    public int score;

    bool isShifting;

    public Match3GameMode gameMode => field ??= Need<Match3GameMode>();
    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>A line goes: hands over the tile that it was found from.</summary>
    public SceneEvent<Match3Tile> OnLine { get; } = new();

    /// <summary>Hands over each tile that is about to lose its picture for good.</summary>
    public SceneEvent<Match3Tile> OnCleared { get; } = new();

    /// <summary>From an accepted swap until all that follows from it has come to rest. Nobody can touch the tiles meanwhile.</summary>
    public bool IsShifting
    {
        get => isShifting;
        set
        {
            isShifting = value;
            foreach (Match3Tile place in tiles) place.Need<TileTouches>().Enabled = !value;
        }
    }

    public void Init()
    {
        instance = this;
        Vector2 cell = tile.Need<SpriteRenderer>().Sprite!.Size;
        CreateBoard(cell.X, cell.Y);
        DeselectAll();
        CheckBoardForPossibleMoves(0, instant: true);
        timeToTipCurrent = timeToTip;
        StartRoutine(TipTimer());
    }

    public void CreateBoard(float width, float height)
    {
        tiles = new Board<Match3Tile>(xSize, ySize);
        Sprite? last = null;
        foreach (Place place in tiles.Places)
        {
            GameObject cell = tile.Copy(GameObject, Position + new Vector3(place.X * width, place.Y * height, 0));
            cell.IsActive = true;
            tiles[place] = cell.Need<Match3Tile>();
            tiles[place].place = place;
            tiles[place].Picture = last = Choose(place.X > 0 ? tiles[place.X - 1, place.Y].Picture : null, last);
        }
        OpenToTouches();
        Position = new Vector3(-width * (xSize / 2), ySize / -3.125f * height, 0);
    }

    public IEnumerator<Wait> TipTimer()
    {
        while (enableTip)
        {
            timeToTipCurrent -= Time.Delta;
            if (timeToTipCurrent <= 0)
            {
                if (!IsShifting) FindFirstPossibleMove();
                timeToTipCurrent = timeToTip / 2;
            }
            yield return Wait.EndOfFrame;
        }
    }

    public void FindFirstPossibleMove()
    {
        if (FindMove() is not { } move) return;
        move.anim.Trigger("DisplayTip");
        Log.Info($"Displaying tip [{move.place.X},{move.place.Y}]", this);
    }

    /// <summary>What a child could do now: drag one picture onto its neighbour.</summary>
    public Hint? NextMove() =>
        !IsShifting && FindMove() is { } goal ? new Hint(goal.FindMatchAdjacent()!.GameObject, goal.GameObject) : null;

    public IEnumerator<Wait> EmptyBoard(float delay)
    {
        while (IsShifting) yield return Wait.Frame;
        foreach (Match3Tile place in tiles)
        {
            place.Empty();
            yield return Wait.Seconds(delay);
        }
    }

    public void DisableAllColliders()
    {
        foreach (Match3Tile place in tiles) place.Need<Collider2D>().Enabled = false;
    }

    /// <summary>Sets out new pictures after the end of a game.</summary>
    public void Restart()
    {
        StopAllRoutines();
        score = 0;
        timeToTipCurrent = timeToTip;
        OpenToTouches();
        StartRoutine(ShuffleBoard(ShuffleDelay));
        StartRoutine(TipTimer());
    }

    public void DeselectAll()
    {
        foreach (Match3Tile place in tiles) place.Deselect();
    }

    protected override void Start() => Init();

    protected override void Update()
    {
        scoreText.Text = $"{score}";
    }

    void OpenToTouches()
    {
        foreach (Match3Tile place in tiles) place.Need<Collider2D>().Enabled = place.IsSeen;
    }

    Match3Tile? FindMove() => tiles.FirstOrDefault(place => place.IsSeen && place.FindMatchAdjacent() is not null);
}
