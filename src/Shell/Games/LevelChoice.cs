namespace Pao.Shell.Games;

/// <summary>
/// Lets a child choose by pictures alone: drawn pieces that answer a tap. What was played to its end before carries an acorn, and the
/// hand points at the first one that doesn't.
/// <code>
/// LevelChoice choice = kit.Levels("Gears", menu.Piece("easy"), menu.Piece("tricky"));
/// choice.OnChosen.Add(game, (g, level) => g.Begin(level));
/// LevelChoice.NoteFinished("Gears", level);      // at the level's end
/// </code>
/// </summary>
public sealed class LevelChoice : Component
{
    /// <summary>So long the chosen picture dances before the game begins.</summary>
    const float Answer = 0.45f;

    const string Finished = "_Finished";

    public GameKit kit = null!;
    public string game = "";
    public GameObject[] pictures = [];

    int? chosen;

    /// <summary>Levels count from 0.</summary>
    public SceneEvent<int> OnChosen { get; } = new();

    public static bool IsFinished(string game, int level) => (Preferences.GetInt(game + Finished) >> level & 1) != 0;

    public static void NoteFinished(string game, int level) =>
        Preferences.SetInt(game + Finished, Preferences.GetInt(game + Finished) | 1 << level);

    public void Choose(int level)
    {
        if (chosen is not null) return;
        chosen = level;
        kit.Play("choose");
        pictures[level].PunchRotation(8, Answer);
        CallLater(nameof(Tell), Answer);
    }

    protected override void Start()
    {
        for (int level = 0; level < pictures.Length; level++)
            if (IsFinished(game, level))
                PinAcorn(pictures[level]);
        kit.hand.Shows(() => chosen is null ? new Hint(Array.Find(pictures, p => !IsFinished(game, Array.IndexOf(pictures, p))) ?? pictures[0]) : null);
    }

    void Tell()
    {
        int level = chosen!.Value;
        chosen = null;
        OnChosen.Invoke(level);
    }

    void PinAcorn(GameObject picture)
    {
        RectF area = picture.Get<SpriteRenderer>()?.Area ?? default;
        GameObject acorn = kit.acorns.full.Copy(picture);
        acorn.LocalPosition = new Vector3(area.Right - 0.4f, area.Y + 0.4f, 0);
        acorn.IsActive = true;
    }
}
