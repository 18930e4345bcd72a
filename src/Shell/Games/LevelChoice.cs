namespace Pao.Shell.Games;

/// <summary>
/// Lets a child choose by pictures alone: drawn pieces that answer a tap. What was played to its end before carries an acorn, and the
/// hand points at the first one that doesn't.
/// <code>
/// kit.Levels&lt;GearsScene>([menu.Piece("easy"), menu.Piece("tricky")]);
/// GameFlow.NoteFinished();      // there, at the level's end
/// </code>
/// </summary>
public sealed class LevelChoice : Component
{
    /// <summary>So long the chosen picture dances before the game begins.</summary>
    const float Answer = 0.45f;

    public required GameKit kit;
    public required SceneReference scene;
    public required GameObject[] pictures;

    /// <summary>The level of the first picture.</summary>
    public int first;

    GameObject? chosen;

    public void Choose(GameObject picture)
    {
        if (chosen is not null) return;
        chosen = picture;
        kit.Play("choose");
        picture.PunchRotation(8, Answer);
        CallLater(nameof(Open), Answer);
    }

    protected override void Start()
    {
        foreach (GameObject picture in pictures.Where(IsFinished)) PinAcorn(picture);
        kit.hand.Shows(() => chosen is null ? new Hint(pictures.FirstOrDefault(picture => !IsFinished(picture), pictures[0])) : null);
    }

    int LevelOf(GameObject picture) => first + Array.IndexOf(pictures, picture);

    bool IsFinished(GameObject picture) => GameFlow.IsFinished(scene, LevelOf(picture));

    void Open()
    {
        GameFlow.GoTo(scene, LevelOf(chosen!));
        chosen = null;
    }

    void PinAcorn(GameObject picture)
    {
        RectF area = picture.Get<SpriteRenderer>()?.Area ?? default;
        GameObject acorn = kit.acorns.full.Copy(picture);
        float inwards = Math.Min(0.4f, area.Width / 2 - 0.75f); // A small picture's face stays in sight.
        acorn.LocalPosition = new Vector3(area.Right - inwards, area.Y + 0.4f, 0);
        acorn.PutAt(1).IsActive = true;
    }
}
