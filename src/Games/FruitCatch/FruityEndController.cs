namespace Pao.Games.FruitCatch;

/// <summary>
/// Counts what was eaten: a core falls for each fruit, and a touch brings the next at once or lets the heap hop. At last a touch anywhere
/// begins a new supper.
/// </summary>
[Requires(typeof(AudioSource)), Requires(typeof(ChangeSceneFromTouch))]
public sealed class FruityEndController : Component, IHearsTouches
{
    const float InFront = -2, TimeToGrow = 2, Hop = 5;

    public required GameObject item;

    /// <summary>Between two cores, and until a touch begins a new game; in seconds.</summary>
    public float waitTime = 0.5f, restartDelay = 2.5f;

    public string SceneToLoad = "";
    public required Label textObject;
    public required GameObject playAgainBtn;

    /// <summary>Still to fall, and fallen.</summary>
    public int count, textCount;

    AudioSource Audio => field ??= Need<AudioSource>();
    ChangeSceneFromTouch TouchFunction => field ??= Need<ChangeSceneFromTouch>();

    /// <summary>The core that fell last.</summary>
    public GameObject? Last { get; private set; }

    public void Spawn()
    {
        if (count <= 0) return;
        count--;
        Last = item.Copy(GameObject.Root, Position with { Z = InFront });
        Last.IsActive = true;
        CallLater(nameof(Spawn), waitTime);
        textObject.Text = $"{++textCount}";
        Audio.Play();
    }

    public void LoadScene() => GameFlow.GoTo(new SceneReference(SceneUtility.GetScenePathWithName(SceneToLoad)));

    protected override void Start()
    {
        count = Preferences.GetInt(PrefabSpawner.ScoreKey);
        Log.Info($"Fruits eaten: {count}");
        Spawn();
        CallLater(nameof(OfferRestart), restartDelay);
    }

    public void OfferRestart()
    {
        if (TouchFunction.Enabled) return;
        TouchFunction.Enabled = true;
        playAgainBtn.IsActive = true;
        playAgainBtn.ScaleFrom(0, TimeToGrow);
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (count > 0)
        {
            CancelCalls(nameof(Spawn));
            Spawn();
            return;
        }
        foreach (EndItemController core in World.Scenes.FindAll<EndItemController>())
            core.Need<Rigidbody2D>().Velocity = new Vector2(Chance.Float(-1, 1), Chance.Float(Hop / 2, Hop));
        Audio.Play();
    }
}

/// <summary>A core, a stone or a stalk that falls onto the heap.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(SpriteRenderer)), Requires(typeof(PolygonCollider2D))]
public sealed class EndItemController : Component
{
    const float Slowest = 10, Fastest = 20;

    public required List<Sprite> sprites;

    protected override void Start()
    {
        Sprite sprite = Chance.Pick(sprites);
        Need<SpriteRenderer>().Sprite = sprite;
        Need<PolygonCollider2D>().Trace(sprite);
        GameObject.LocalAngle = Chance.Float(0, 360);
        Need<Rigidbody2D>().Velocity = new Vector2(0, -Chance.Float(Slowest, Fastest));
    }
}
