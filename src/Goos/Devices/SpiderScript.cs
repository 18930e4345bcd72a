namespace Pao.Goos;

/// <summary>Lives in a hole and mends her net whenever somebody has torn it. When something shuts her hole she goes to bed.</summary>
public sealed class SpiderScript : Component
{
    const float Speed = 5, Near = 0.1f;

    static readonly uint goos = GooLayers.Solid & ~(1u << GooLayers.Wall);

    public WebScript spiderWeb = null!;
    public Vector2 nest, workplace;
    public Clip? patter, goodNight;

    /// <summary>Seconds until she notices.</summary>
    public float waitTime = 1.5f;

    readonly List<Collider2D> inTheWay = [];
    float noticed;
    bool isInBed;

    public bool IsNestShut { get; private set; }

    public void ShutNest() => IsNestShut = true;

    protected override void Update()
    {
        if (isInBed) return;
        bool hasWork = spiderWeb.IsTorn && !IsNestShut;
        float before = noticed;
        noticed = hasWork ? noticed + Time.Delta : 0;
        if (before < waitTime && noticed >= waitTime) Sound.Play(patter);
        bool hasArrived = Walk(noticed >= waitTime ? workplace : nest);
        if (!hasArrived) return;
        if (IsNestShut) GoToBed();
        else if (noticed >= waitTime) Mend();
    }

    bool Walk(Vector2 goal)
    {
        Vector2 way = goal - Position.ToVector2();
        if (way.Length() < Near)
        {
            GameObject.LocalAngle = 0;
            return true;
        }
        Position += new Vector3(Vector2.Normalize(way) * MathF.Min(way.Length(), Speed * Time.Delta), 0);
        GameObject.LocalAngle = 7 * MathF.Sin((float)Time.Now * 22);
        return false;
    }

    /// <summary>Nobody gets caught in it.</summary>
    void Mend()
    {
        spiderWeb.solid.OverlapAll(inTheWay, goos);
        if (inTheWay.Count == 0) spiderWeb.PlayCreationSound();
    }

    void GoToBed()
    {
        isInBed = true;
        Sound.Play(goodNight);
        GameObject.ScaleTo(0, 0.6f, Ease.InBack);
    }
}

public static class SpiderBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="web">A line that she keeps barred with her net.</param>
        /// <param name="groove">A line from a stone to her hole.</param>
        public SpiderScript Spider(string web, string groove)
        {
            SpiderScript spider = level.Spider(web, level.Plan.Line(groove)[^1], StoneBuilding.StoneIsThere(groove));
            level.Stone(groove).Need<StoneScript>().OnArrival.Add(spider, s => s.ShutNest());
            spider.GameObject.SiblingIndex = level.Things.Children.Count - 1; // she sits on whatever shuts her hole
            return spider;
        }

        /// <param name="shut">The deed of shutting her hole.</param>
        public SpiderScript Spider(string web, Vector2 nest, string shut)
        {
            WebScript net = level.Web(web, mendedUntil: shut);
            Vector2 door = level.Plan.Spot(web);
            GameObject hole = level.Scene.Add("hole", level.Things);
            hole.Position = new Vector3(nest, 0);
            level.Look("hole", hole);
            GameObject spider = level.Scene.Add("spider", level.Things);
            spider.Position = hole.Position;
            level.Look("spider", spider);
            return spider.Add<SpiderScript>(s =>
            {
                (s.spiderWeb, s.nest, s.workplace) = (net, nest, door + Vector2.Normalize(nest - door) * 1.6f);
                (s.patter, s.goodNight) = (level.Sound("patter"), level.Sound("good-night"));
            });
        }
    }
}
