using Mox.Kaprio;

namespace Pao.Games.Torch;

/// <summary>A star for each spider that was found, and the bed in which they all end: it takes off to sing.</summary>
public sealed class ShowStarsInPogressbar : Component
{
    /// <summary>The bed flies while it is set.</summary>
    public const string Singing = "showTiplot";

    public const float OnTheFloor = -5;

    const float InTheAir = 0.45f;

    public static ShowStarsInPogressbar? _instance;

    public List<GameObject> stars = [], sleepers = [];
    public required Sprite inactiveSprite;
    public Color inactive = Color.White, active = Color.White;
    public required GameObject spiders;

    readonly List<Sprite?> pageSprites = [];

    Animator AnimSpiders => spiders.Need<Animator>();

    public void ResetStar()
    {
        // Later they may be out, and that must not count as their lit picture.
        if (pageSprites.Count == 0) pageSprites.AddRange(stars.Select(star => star.Need<SpriteRenderer>().Sprite));
        foreach (GameObject star in stars) Show(star, inactiveSprite, inactive, shines: false);
        foreach (GameObject sleeper in sleepers) sleeper.IsActive = false;
        AnimSpiders.Play(BedActs.Waiting, 0);
    }

    /// <param name="starNumber">From 1.</param>
    public void ShowStar(int starNumber)
    {
        GameObject star = stars[starNumber - 1];
        Show(star, pageSprites[starNumber - 1]!, active, shines: true);
        star.PunchRotation(35, 1.2f);
    }

    /// <summary>Somebody is back in bed.</summary>
    public void TuckIn(int number)
    {
        GameObject sleeper = sleepers[number];
        sleeper.IsActive = true;
        sleeper.LocalScale = Vector3.One;
        sleeper.ScaleFrom(0.2f, 0.5f, Ease.OutBack);
    }

    public void ShowSpider()
    {
        AnimSpiders.Set(Singing, true);
        spiders.MoveTo(Axis.Y, InTheAir, 2).Then(this, nameof(HideSpider));
    }

    public void HideSpider()
    {
        LogUtils.Log("HIDEspiders");
        spiders.MoveTo(Axis.Y, OnTheFloor, 1, Ease.Linear);
        AnimSpiders.Set(Singing, false);
    }

    static void Show(GameObject star, Sprite sprite, Color color, bool shines)
    {
        SpriteRenderer picture = star.Need<SpriteRenderer>();
        (picture.Sprite, picture.Color) = (sprite, color);
        star.Children[0].IsActive = shines;
    }

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
    }

    protected override void Start() => ResetStar();
}
