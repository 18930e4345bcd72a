/*
 * Fills a grid with one tile per letter and opens the tracing scene for a tapped one. SetUp starts
 * a routine that adds the tiles to the shared list in shuffled order, a frame apart, while Start
 * fills the progress display and registers the hint. Stars follow DataManager: they are read when
 * a tile is made and hidden directly on a reset.
 */
namespace Pao.Games.Letters;

/// <summary>All letters on wooden blocks. A traced one has a star.</summary>
public sealed class ShapesTable : Component
{
    const int Columns = 8;
    const float Across = 1.66f, Down = 1.62f, PopTime = 0.3f;

    /// <summary>Of a letter on its block. What stands above some letters may take more room.</summary>
    const float LetterSide = 1.02f, Tallest = 1.3f;

    static readonly Vector3 middle = new(-0.27f, -0.42f, 0);
    static readonly Color ink = new(91, 60, 92);

    public required GameKit kit;
    public required GameObject tile, star;
    public required Progress progress;
    public required ParentsGate gate;
    public required Clip LetterClickSFX;

    readonly List<TableShape> shapes = [];

    /// <summary>The letters pop up one after the other, in any order, each in its own place.</summary>
    public void SetUp() => StartRoutine(Build());

    public void Open(TableShape shape)
    {
        AudioSources.PlayOneShotAt2(LetterClickSFX);
        shape.PunchRotation(10, 0.4f);
        // IDs count from 1 but the scene takes an index from 0, so ID 3 opens index 2.
        GameFlow.GoTo<LettersTracingScene>(shape.ID - 1);
    }

    /// <summary>Asks grown-ups whether all stars should go, if there are any.</summary>
    public void AskToReset()
    {
        if (DataManager.UnlockedCount > 0)
        {
            gate.Ask();
            return;
        }
        // Nothing but an empty jar.
        AudioSources.PlayOneShotAt2(LetterClickSFX);
        progress.PunchRotation(10, 0.6f);
    }

    public void ResetAllShapes()
    {
        DataManager.ResetGame();
        // Tiles already built don't watch the saved data, so their stars are hidden by hand.
        foreach (TableShape shape in shapes) shape.ShowStar(false);
        progress.SetProgress(0, animate: true);
    }

    protected override void Start()
    {
        progress.SetProgress(DataManager.UnlockedCount, animate: false);
        // No hint until the last tile is in: before that, Next could miss the lowest letter
        // without a star, and its shapes[0] throws on an empty list.
        kit.hand.Shows(() => shapes.Count == Alphabet.Letters.Length ? new Hint(Next.GameObject) : null);
    }

    /// <summary>The first that has no star yet.</summary>
    TableShape Next => shapes.OrderBy(shape => shape.ID).FirstOrDefault(shape => DataManager.IsPoemLocked(shape.ID), shapes[0]);

    IEnumerator<Wait> Build()
    {
        int[] order = [.. Enumerable.Range(0, Alphabet.Letters.Length)];
        Chance.Shuffle<int>(order);
        foreach (int i in order)
        {
            shapes.Add(AddTile(i));
            yield return Wait.Frame;
        }
    }

    TableShape AddTile(int i)
    {
        // Rounds up, so 20 letters in 8 columns give 27 / 8 = 3 rows.
        int rows = (Alphabet.Letters.Length + Columns - 1) / Columns, row = i / Columns;
        // A short last row is centred by its own count: of 20 letters, index 17 is second of 4 and
        // sits (1 - 1.5) * 1.66 = -0.83 from the middle.
        int inRow = Math.Min(Columns, Alphabet.Letters.Length - row * Columns);
        var slot = new GameObject("slot", GameObject);
        slot.LocalPosition = middle + new Vector3((i % Columns - (inRow - 1) / 2f) * Across, ((rows - 1) / 2f - row) * Down, 0);
        GameObject block = tile.Copy(slot);
        (block.Name, block.LocalPosition) = ($"Shape-{i + 1}", Vector3.Zero);
        Letter letter = Alphabet.Letters[i];
        RectF area = letter.Area;
        // The floor of 1 + Letter.Width keeps narrow letters from being blown up; the second limit
        // holds the height to Tallest.
        float size = Math.Min(LetterSide / Math.Max(1 + Letter.Width, area.Width), Tallest / area.Height);
        // Lifts a tall letter by half its excess, so its foot stays level with the others: at
        // height 1.3 that is 0.14.
        float above = Math.Max(0, area.Height * size - LetterSide) / 2;
        var content = new GameObject("Content", block)
        {
            LocalScale = new Vector3(size),
            LocalPosition = new Vector3(-area.Center * size, 0) + new Vector3(0, above, 0),
        };
        foreach (Stroke stroke in letter.Strokes) stroke.Draw(content, Letter.Width, ink, order: 2);
        TableShape shape = block.Add(new TableShape { ID = i + 1, starImage = AddStar(block) });
        shape.ShowStar(!DataManager.IsPoemLocked(shape.ID));
        block.IsActive = true;
        block.ShrinkOnPress().OnTap(this, (table, s) => table.Open(s), shape);
        // The slot grows rather than the block, which has its own press effect.
        slot.ScaleFrom(0.05f, PopTime, Ease.OutCirc);
        return shape;
    }

    GameObject AddStar(GameObject block)
    {
        GameObject made = star.Copy(block);
        (made.LocalPosition, made.LocalAngle) = (new Vector3(0.5f, 0.5f, 0), Chance.Float(-20, 20));
        made.Need<SpriteRenderer>().SortingOrder = 6;
        return made;
    }
}

/// <summary>One block.</summary>
public sealed class TableShape : Component
{
    /// <summary>The letters count from 1.</summary>
    public int ID;

    public required GameObject starImage;

    public void ShowStar(bool isShown) => starImage.IsActive = isShown;
}
