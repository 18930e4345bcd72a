namespace Pao.Shell;

public enum Season { winter, autumn, summer, spring }

/// <summary>Knows what season it is, for rooms and all <see cref="SeasonSprite"/>s. It asks the calendar once, when it wakes.</summary>
public sealed class SeasonController : Component
{
    /// <summary>Seasons begin with a month; off, with the sun.</summary>
    public bool ThreeMonthSeasons;

    /// <summary>Shows a chosen season whatever the date, but never in a release.</summary>
    public bool Testing;

    public Season testSeason;

    /// <summary>The pictures of its own scene ask as they wake.</summary>
    public SeasonController() => Order = -100;

    public static SeasonController? Instance { get; private set; }

    public static Season currentSeason { get; private set; }

    /// <summary>For a scene that is painted in the colours of the season, and so has to know it before anything wakes.</summary>
    public static void Build(SceneBuilder scene) => scene.Add(new SeasonController { ThreeMonthSeasons = true }).SetSeason();

    public static Season ThreeMonthSeason(DateTime date) => date.Month switch
    {
        12 or <= 2 => Season.winter,
        <= 5 => Season.spring,
        <= 8 => Season.summer,
        _ => Season.autumn,
    };

    public static Season AstronomicalSeason(DateTime date) => (date.Month, date.Day).CompareTo((12, 22)) >= 0 ? Season.winter
        : (date.Month, date.Day).CompareTo((9, 23)) >= 0 ? Season.autumn
        : (date.Month, date.Day).CompareTo((6, 21)) >= 0 ? Season.summer
        : (date.Month, date.Day).CompareTo((3, 21)) >= 0 ? Season.spring
        : Season.winter;

    public void SetSeason() => currentSeason =
        Testing ? testSeason : ThreeMonthSeasons ? ThreeMonthSeason(Calendar.Now) : AstronomicalSeason(Calendar.Now);

    protected override void Awake()
    {
        if (Instance == null) Instance = this;
        else Destroy();
#if !DEBUG
        Testing = false;
#endif
        SetSeason();
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
