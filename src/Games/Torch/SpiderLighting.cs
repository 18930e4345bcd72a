using Mox.Kaprio;
using Mox.Kaprio.Analytics;

namespace Pao.Games.Torch;

/// <summary>A dark attic with spiders who don't want to sleep. Each night it is another corner of the attic.</summary>
public sealed class SpiderLighting : Component
{
    const float Apart = 3, TimeToLamplight = 1;

    /// <summary>Nobody begins in the light: a child shall find them all.</summary>
    const float FromTorch = 2.3f;

    /// <summary>Some hundred are usual; an area that is too small must not hold up the game.</summary>
    const int MostTries = 20_000;

    public static SpiderLighting? _instance;

    /// <summary>The corners, and the dark that lies over each.</summary>
    public List<GameObject> games = [], bg = [];
    public List<GameObject> spiders0 = [], spiders1 = [], spiders2 = [], spiders = [];

    public int gameNro, itemFound, itemCount;

    public required List<Clip> audioItemFound;
    public required Clip audioFlashlight;
    public required SimpleAudio audioSpiderChorus;
    public required AudioSource audioSource, audioSourceItem;

    /// <summary>The dark, and the light that ends it.</summary>
    public required Material shader1, shader2;

    public BoundingBox spawnBounds;
    public Vector2 boundMargin, boundOffset;

    public required GameKit kit;

    /// <summary>All have been found, and are in bed or about to be.</summary>
    public SceneEvent OnAllFound { get; } = new();

    public SceneEvent OnRestart { get; } = new();

    SpriteRenderer rend = null!;

    static FlashlightController Torch => FlashlightController.instance!;

    static ShowStarsInPogressbar Stars => ShowStarsInPogressbar._instance!;

    public void RndGame()
    {
        gameNro = Chance.Next(games.Count);
        rend = bg[gameNro].Need<SpriteRenderer>();
        spiders = gameNro switch { 0 => spiders0, 1 => spiders1, 2 => spiders2, _ => spiders };
        for (int i = 0; i < games.Count; i++) games[i].IsActive = i == gameNro;
        games[gameNro].Position = Center(spawnBounds);
        RndSpiderLocByAspect();
        itemCount = spiders.Count;
        foreach (GameObject spider in spiders) spider.Need<SpiderFound>().Hide();
    }

    public void RndSpiderLocByAspect()
    {
        Vector3 reach = spawnBounds.Max - spawnBounds.Min, torch = Torch.Position - games[gameNro].Position;
        var places = new Vector3[spiders.Count];
        int tries = 0;
        do
            for (int i = 0; i < places.Length; i++)
                places[i] = new Vector3(Chance.Float(-reach.X, reach.X), Chance.Float(-reach.Y, reach.Y), 0);
        while (!AreApart(places, torch) && ++tries < MostTries);
        for (int i = 0; i < places.Length; i++) spiders[i].LocalPosition = places[i];
    }

    public void ItemFound()
    {
        if (itemFound < itemCount)
        {
            itemFound++;
            Stars.ShowStar(itemFound);
            float share = (float)itemFound / itemCount;
            Night.LightStars(shader1, share);
            Torch.Yawn(share);
            audioSource.PlayOneShot(Chance.Pick(audioItemFound));
            audioSourceItem.PlayOneShot(audioFlashlight);
        }
        if (itemFound < itemCount) return;
        Torch.ShowBtnAgain(true);
        StartRoutine(ChangeShader());
        Analytics.Event("mg_TiplotPimeassa_Completed");
        kit.Celebrate();
        OnAllFound.Invoke();
    }

    public void ReStartGame()
    {
        Analytics.Event("mg_TiplotPimeassa_Restart");
        itemFound = 0;
        audioSource.Stop();
        rend.Material = shader1;
        Night.LightStars(shader1, 0);
        Stars.ResetStar();
        Torch.ShowFlashlight(true);
        RndGame();
        OnRestart.Invoke();
    }

    /// <summary>Shows the dark where the torch shines.</summary>
    public void Shine(Vector3 place, bool isOn) => Night.Shine(shader1, place, isOn);

    /// <summary>The one that is easiest to reach.</summary>
    public GameObject? FindNext(Vector3 place) =>
        spiders.Where(spider => !spider.Need<SpiderFound>().IsFound).MinBy(spider => Vector3.Distance(spider.Position, place));

    IEnumerator<Wait> ChangeShader()
    {
        yield return Wait.Seconds(TimeToLamplight);
        rend.Material = shader2;
        Torch.ShowFlashlight(false);
        Stars.ShowSpider();
        audioSource.Play(audioSpiderChorus);
    }

    static bool AreApart(Vector3[] places, Vector3 torch)
    {
        for (int i = 0; i < places.Length; i++)
        {
            if (Vector3.Distance(places[i], torch) < FromTorch) return false;
            for (int j = 0; j < i; j++)
                if (Vector3.Distance(places[i], places[j]) < Apart)
                    return false;
        }
        return true;
    }

    static Vector3 Center(BoundingBox box) => (box.Min + box.Max) / 2;

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
    }

    protected override void Start()
    {
        Camera view = Camera.Main!;
        var center = new Vector3(view.Position.X + boundOffset.X, view.Position.Y + boundOffset.Y, 0);
        float height = view.OrthographicSize, width = height * Screen.Width / Screen.Height;
        var extents = new Vector3((width - boundMargin.X) / 2, height * boundMargin.Y / 2, 0);
        spawnBounds = new BoundingBox(center - extents, center + extents);
        RndGame();
    }
}
