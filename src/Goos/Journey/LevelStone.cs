namespace Pao.Goos.Journey;

/// <summary>How a level lies on every map: a stone that sleeps until it is its turn, and is washed once it was played.</summary>
public sealed class LevelStone : Component
{
    /// <summary>It can hardly wait.</summary>
    static readonly Animation hop = new Animation("hop")
        .Move("", Axis.Y, (0, 0), (0.2f, 0.3f, Ease.OutSine), (0.4f, 0, Ease.InSine), (0.55f, 0.14f, Ease.OutSine),
            (0.7f, 0, Ease.InSine), (2, 0))
        .Scale("", Axis.Y, (0, 1), (0.2f, 1.06f), (0.42f, 0.9f), (0.55f, 1.03f), (0.72f, 0.95f), (0.85f, 1), (2, 1))
        .Loop();

    public string levelName = "";
    public required MenuSfxScript sfxScript;
    public required GameObject asleep, awake, washed, snore;

    /// <summary>The level is open, whatever was played.</summary>
    public bool alwaysUnlocked;

    /// <summary>None where the level holds no crystal.</summary>
    public GameObject? crystalObject;

    /// <summary>Only where there is a puzzle to solve.</summary>
    public GameObject? puzzleFinished;

    /// <summary>Its number, small, for parents who are asked which one it is.</summary>
    public GameObject? levelNameObject;

    /// <summary>Whatever was played stays open.</summary>
    public bool IsUnlocked => Level.Exists(levelName) && (alwaysUnlocked || DataStorage.IsLevelUnlocked(levelName)
        || DataStorage.IsLevelPassed(levelName) || DataStorage.IsCollectableCollected(levelName));

    public bool IsPassed => DataStorage.DevMode || DataStorage.IsLevelPassed(levelName);

    /// <summary>Shows how far the child has come.</summary>
    public void SetButtonState()
    {
        (asleep.IsActive, awake.IsActive, washed.IsActive) = (!IsUnlocked, IsUnlocked && !IsPassed, IsUnlocked && IsPassed);
        if (levelNameObject is not null) levelNameObject.IsActive = IsUnlocked;
        if (puzzleFinished is not null) puzzleFinished.IsActive = DataStorage.IsPuzzleFinished(levelName);
        if (crystalObject is null) return;
        crystalObject.IsActive = IsUnlocked && IsPassed;
        crystalObject.Need<SpriteRenderer>().Color = DataStorage.IsCollectableCollected(levelName) ? Color.White : MapPieces.Missing;
    }

    /// <summary>Until everybody can see how it wakes, unless another way has led here before.</summary>
    public void SleepOn()
    {
        string newest = DataStorage.GetLastLevelPassedButNotOnMap();
        if (IsPassed || LevelConfigScript.GetPrecedingLevels(levelName).Any(l => l != newest && DataStorage.IsLevelPassed(l))) return;
        (asleep.IsActive, awake.IsActive) = (true, false);
        if (levelNameObject is not null) levelNameObject.IsActive = false;
    }

    public void WakeUp()
    {
        SetButtonState();
        this.ScaleFrom(0.3f, 1, Ease.OutElastic);
        sfxScript.PlaySound("wake");
    }

    public void Snore()
    {
        sfxScript.PlayDeniedSound();
        this.ScaleTo(Axis.Y, 0.88f * LocalScale.X, 0.5f, Ease.InOutSine).PingPong(2);
        snore.IsActive = true;
        snore.LocalPosition = new Vector3(0.5f, 0.6f, 0);
        snore.Need<SpriteRenderer>().Color = Color.White;
        snore.MoveBy(new Vector3(0.4f, 0.9f, 0), 1.4f, Ease.OutSine);
        snore.FadeTo(0, 1.4f, Ease.InQuad);
    }

    protected override void Awake()
    {
        snore.IsActive = false;
        awake.Add<AnimationPlayer>().Add(hop);
        SetButtonState();
    }
}
