using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>What all maps are put together from: copies of the pieces in map.svg.</summary>
sealed class MapPieces
{
    /// <summary>How large puzzles and finales are, and all others.</summary>
    const float GreatStone = 1.15f, Stone = 0.86f;

    const int LetterSize = 38;

    /// <summary>On each way between two stones.</summary>
    public const int DotCount = 3;

    /// <summary>Of ways that nobody can go yet.</summary>
    public static readonly Color Shut = new(58, 42, 68, 70);

    /// <summary>Of crystals and puzzles still to be won: as dark as the crystal's place in a level.</summary>
    public static readonly Color Missing = Shut with { A = 190 };

    static readonly Vector3 underStone = new(0, -0.22f, 0);

    readonly SceneBuilder scene;
    readonly Artwork sheet;
    readonly MenuSfxScript sfxScript;

    public MapPieces(SceneBuilder scene, Artwork sheet, MenuSfxScript sfxScript)
    {
        (this.scene, this.sheet, this.sfxScript) = (scene, sheet, sfxScript);
        foreach (GameObject template in sheet.GameObject.Children) template.IsActive = false;
    }

    public GameObject Put(string piece, GameObject parent, Vector3 place)
    {
        GameObject copy = sheet.Piece(piece).Copy(parent);
        (copy.LocalPosition, copy.IsActive) = (place, true);
        return copy;
    }

    /// <summary>Under every finger on the map.</summary>
    public void AddFoam(GameKit kit) => CursorEffectScript.Build(scene, kit, sheet.Piece("bubble").Need<SpriteRenderer>().Sprite);

    /// <summary>Takes the only one there is.</summary>
    public GameObject Take(string piece, GameObject parent, float size)
    {
        GameObject taken = sheet.Piece(piece);
        taken.SetParent(parent);
        (taken.IsActive, taken.LocalScale) = (true, new Vector3(size));
        return taken;
    }

    public LevelStone AddStone(string label, string level, GameObject parent, Vector3 place)
    {
        GameObject stone = scene.Add(level, parent);
        bool isGreat = label == Puzzle || IsLastLevelInMap(level);
        (stone.LocalPosition, stone.LocalScale) = (place, new Vector3(isGreat ? GreatStone : Stone));
        return stone.Add(new LevelStone
        {
            levelName = level,
            sfxScript = sfxScript,
            alwaysUnlocked = level == FirstLevel,
            asleep = Look("asleep"),
            awake = Look("awake"),
            washed = Look("washed"),
            snore = Look("snore", 0.6f, 0.8f),
            crystalObject = HasCollectable(level) ? Look("crystal", 0.55f, 0.5f) : null,
            puzzleFinished = label == Puzzle ? Look("puzzle-finished", 0.6f, 0.4f) : null,
            levelNameObject = int.TryParse(label, out _) ? Write(label, stone, underStone, LetterSize).GameObject : null,
        });

        GameObject Look(string piece, float x = 0, float y = 0) => Put(piece, stone, new Vector3(x, y, 0));
    }

    /// <summary>A few dots on the straight way between two stones.</summary>
    public IEnumerable<GameObject> GenerateDots(GameObject parent, GameObject from, GameObject to) =>
        Enumerable.Range(1, DotCount).Select(i =>
            Put("dot", parent, Vector3.Lerp(from.LocalPosition, to.LocalPosition, 0.2f + 0.6f * i / (DotCount + 1))));

    /// <summary>Small letters for parents, readable on any ground.</summary>
    public Label Write(string text, GameObject parent, Vector3 place, float size)
    {
        Label label = scene.Number(parent, place, size);
        label.Text = text;
        label.Wraps = false;
        label.Outline = size / 8;
        label.Color = new Color(0xFF, 0xF7, 0xE6);
        return label;
    }

    /// <summary>Joins two buttons by dots along a line that begins at the one and ends at the other.</summary>
    /// <param name="free">The part at both ends that has none.</param>
    public void InitLine(LevelButton from, LevelButton to, GameObject parent, string dot, Vector3[] points, float apart, float free)
    {
        from.connectedButtons.Add(to);
        to.connectedButtons.Add(from);
        var line = scene.Add("line", parent).Add(new LevelNumbersLine { from = from, to = to, points = points });
        foreach (Vector3 place in DottedLineGenerator.GeneratePoints(points, apart, free)) line.dots.Add(Put(dot, line.GameObject, place));
        from.levelNumbersLines.Add(line);
        to.levelNumbersLines.Add(line);
    }
}
