namespace Pao.Rooms.Sandbox;

/// <summary>A form that sand is baked in.</summary>
/// <param name="Block">A hidden one, to be copied.</param>
public sealed record SandboxTool(TouchButton Button, GameObject Block, AudioSource Sound);

/// <summary>A block in the sand and the number of its form.</summary>
public sealed record Sandbox_Block_SaveData(int toolData, Sandbox_Block blockData);

/// <summary>A tap bakes something where it lands. What a child has built stands there again the next time.</summary>
public sealed class Sandbox_Controller : Component, IPointerClick
{
    /// <summary>The switch of a form's animator.</summary>
    public const string Selected = "Selected";

    const string Tools = "SandboxTools", Positions = "SandboxPositions", Rotations = "SandboxRotations";

    /// <summary>From this number on the oldest block crumbles: a full box is no fun.</summary>
    const int MostBlocks = 24;

    /// <summary>Of a block. Crumbs that are nearer to a new one would ride on it.</summary>
    const float Width = 1.2f;

    /// <summary>In the order in which they were made.</summary>
    public static List<Sandbox_Block_SaveData> blocksInScene { get; private set; } = [];

    public List<SandboxTool> _tools = [];

    const float SaveEvery = 2;

    SandboxTool? _selectedTool;
    int _toolIndex;
    bool isBuilt;

    static List<Sandbox_Block_SaveData> Standing => blocksInScene.FindAll(b => !b.blockData.IsCollapsing);

    public void SelectTool(int toolIndex)
    {
        if (toolIndex == _toolIndex) return;
        Mark(false);
        (_toolIndex, _selectedTool) = (toolIndex, _tools[toolIndex]);
        Mark(true);
        _selectedTool.Sound.Play();
    }

    public void OnPointerClick(Gesture gesture)
    {
        var place = new Vector3(CanvasUtilities.GetTouchPos(GameObject.GetInParents<Canvas>()!, gesture), 0);
        foreach (Sandbox_Block_SaveData other in blocksInScene)
            if (other.blockData.IsCollapsing && Vector3.Distance(other.blockData.Position, place) < Width)
                other.blockData.GameObject.Destroy();
        GameObject block = Make(_toolIndex);
        block.Position = place;
        block.Need<Sandbox_Block>().TappedAt = Time.Now;
        if (Standing is { Count: > MostBlocks } standing) standing[0].blockData.CollapseBlock();
    }

    protected override void OnEnable() => Mark(true);

    protected override void Start()
    {
        blocksInScene = [];
        Rebuild();
        _selectedTool = _tools[_toolIndex];
        Mark(true);
        isBuilt = true;
        // Blocks fall and break by themselves, too. What hasn't changed costs nothing to save.
        CallRepeatedly(nameof(Store), SaveEvery, SaveEvery);
    }

    /// <summary>The blocks below are still there.</summary>
    protected override void OnDestroy()
    {
        if (isBuilt) Store();
    }

    void Rebuild()
    {
        int[] tools = ExtendedPlayerPrefs.GetIntArray(Tools);
        Vector2[] positions = ExtendedPlayerPrefs.GetVector2Array(Positions);
        Quaternion[] rotations = ExtendedPlayerPrefs.GetQuaternionArray(Rotations);
        foreach (((int tool, Vector2 position), Quaternion rotation) in tools.Zip(positions).Zip(rotations))
        {
            if (tool < 0 || tool >= _tools.Count) continue;
            _toolIndex = tool;
            GameObject block = Make(tool);
            block.Rotation = rotation;
            block.Rect!.AnchoredPosition = position;
        }
    }

    GameObject Make(int tool)
    {
        GameObject block = _tools[tool].Block.Copy(GameObject);
        block.IsActive = true;
        blocksInScene.Add(new(tool, block.Need<Sandbox_Block>()));
        return block;
    }

    void Store()
    {
        List<Sandbox_Block_SaveData> standing = Standing;
        if (standing.Count == 0)
        {
            foreach (string key in (string[])[Tools, Positions, Rotations]) Preferences.Delete(key);
            return;
        }
        ExtendedPlayerPrefs.SetIntArray(Tools, [.. standing.Select(b => b.toolData)]);
        ExtendedPlayerPrefs.SetVector2Array(Positions, [.. standing.Select(b => b.blockData.GameObject.Rect!.AnchoredPosition)]);
        ExtendedPlayerPrefs.SetQuaternionArray(Rotations, [.. standing.Select(b => b.blockData.GameObject.Rotation)]);
    }

    void Mark(bool selected) => _selectedTool?.Button.Need<Animator>().Set(Selected, selected);
}
