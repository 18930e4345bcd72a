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
