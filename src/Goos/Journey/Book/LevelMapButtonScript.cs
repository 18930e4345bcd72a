namespace Pao.Goos.Journey;

/// <summary>A level on the long road, which knows the levels before and after it.</summary>
[Requires(typeof(LevelStone))]
public sealed class LevelMapButtonScript : Component
{
    public required LevelMapManagerScript parentScript;
    public required LevelStone stone;

    /// <summary>What passing this one opens: mostly one, two where the road forks.</summary>
    public List<LevelMapButtonScript> followingLevels = [], precedingLevels = [];

    /// <summary>On the ways to the followers: equally many for each, one way after another.</summary>
    public List<GameObject> dots = [];

    public string levelName => stone.levelName;

    public void LoadLevel()
    {
        if (stone.IsUnlocked) parentScript.LevelChosen(this);
        else stone.Snore();
    }

    /// <summary>A way can be walked, forth and back, once the earlier of its two levels was passed.</summary>
    public bool IsPathOpenTo(LevelMapButtonScript other) =>
        precedingLevels.Contains(other) && other.stone.IsPassed || followingLevels.Contains(other) && stone.IsPassed;

    public LevelMapButtonScript[] GetConnectedLevels() => [.. precedingLevels.Concat(followingLevels).Where(IsPathOpenTo)];

    /// <summary>The later on the road, the higher.</summary>
    public int GetNumber() => parentScript.buttons.IndexOf(this);

    /// <summary>Everything that passing it has opened.</summary>
    public void ShowFollowers()
    {
        if (!stone.IsPassed) return;
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = Color.White;
        foreach (LevelMapButtonScript follower in followingLevels) follower.stone.SetButtonState();
    }

    public IEnumerator<Wait> OpenFollowers() =>
        OpeningWays.Show(
            [.. dots.Chunk(MapPieces.DotCount)], [.. followingLevels.Select(follower => follower.stone)], parentScript.sfxScript);

    protected override void Awake()
    {
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = MapPieces.Shut;
    }
}
