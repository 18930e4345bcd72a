namespace Pao.Goos.Journey;

/// <summary>A level on the map: a stone that sleeps until it is its turn, and is washed once it was played.</summary>
public sealed class LevelMapButtonScript : Component
{
    const float FadeTime = 0.5f, FadeDelay = 0.3f;

    static readonly Color shut = new(58, 42, 68, 70);

    public string levelName = "";
    public LevelMapManagerScript parentScript = null!;
    public GameObject asleep = null!, awake = null!, washed = null!, snore = null!;

    /// <summary>None where the level holds no crystal.</summary>
    public GameObject? crystalObject;

    /// <summary>On the way to the next stone.</summary>
    public List<GameObject> dots = [];

    public bool IsUnlocked => Level.Exists(levelName)
        && (levelName == LevelConfigScript.FirstLevel || DataStorage.IsLevelUnlocked(levelName));

    public bool IsPassed => DataStorage.IsLevelPassed(levelName);

    public void LoadLevel()
    {
        if (IsUnlocked) parentScript.LevelChosen(this);
        else Snore();
    }

    /// <summary>Shows how far the child has come.</summary>
    public void SetButtonState()
    {
        (asleep.IsActive, awake.IsActive, washed.IsActive) = (!IsUnlocked, IsUnlocked && !IsPassed, IsUnlocked && IsPassed);
        if (crystalObject is not null)
        {
            crystalObject.IsActive = IsPassed;
            crystalObject.Need<SpriteRenderer>().Color = DataStorage.IsCollectableCollected(levelName) ? Color.White : shut;
        }
    }

    public void ShowWay(bool isOpen)
    {
        foreach (GameObject dot in dots) dot.Need<SpriteRenderer>().Color = isOpen ? Color.White : shut;
    }

    /// <summary>The way to the next stone lights up dot by dot, each a little higher; then the stone wakes.</summary>
    public IEnumerator<Wait> OpenFollower(LevelMapButtonScript follower)
    {
        foreach (GameObject dot in dots)
        {
            dot.ColorTo(Color.White, FadeTime);
            dot.PunchScale(0.8f, FadeTime);
            parentScript.PlayPlop();
            yield return Wait.Seconds(FadeDelay);
        }
        follower.WakeUp();
    }

    protected override void Awake()
    {
        snore.IsActive = false;
        SetButtonState();
    }

    void WakeUp()
    {
        SetButtonState();
        this.ScaleFrom(0.3f, 1, Ease.OutElastic);
        parentScript.Play("wake");
    }

    void Snore()
    {
        parentScript.Play("snore");
        this.ScaleTo(Axis.Y, 0.88f * LocalScale.X, 0.5f, Ease.InOutSine).PingPong(2);
        snore.IsActive = true;
        snore.LocalPosition = new Vector3(0.5f, 0.6f, 0);
        snore.Need<SpriteRenderer>().Color = Color.White;
        snore.MoveBy(new Vector3(0.4f, 0.9f, 0), 1.4f, Ease.OutSine);
        snore.FadeTo(0, 1.4f, Ease.InQuad);
    }
}
