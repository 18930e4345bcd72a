namespace Pao.Goos.Autumn;

/// <summary>Sits in her chair and knits. Each time she has finished a new net, she hangs it where one is torn.</summary>
sealed class KnittingSpider : Component
{
    const float Speed = 6, Knitting = 14, Before = 1.7f;

    public required WebScript[] webs;
    public required GameObject look, opens;
    public required Collider2D solid;
    public Vector2 bed;
    public required Clip goodNight;

    readonly List<Collider2D> inTheWay = [];
    Vector2 chair;
    float knitted;
    WebScript? torn;
    bool hasGivenUp;

    protected override void Start() => chair = Position.ToVector2();

    protected override void Update()
    {
        if (hasGivenUp) return;
        if (Array.TrueForAll(webs, web => web.IsTorn)) GiveUp();
        else if (torn is not null) HangUp(torn);
        else if (GoTo(chair)) Knit();
    }

    void Knit()
    {
        solid.IsTrigger = false;
        look.LocalAngle = 3 * MathF.Sin((float)Time.Now * 9);
        if (!Array.Exists(webs, web => web.IsTorn)) return;
        knitted += Time.Delta;
        if (knitted < Knitting) return;
        (knitted, torn, solid.IsTrigger) = (0, Array.Find(webs, web => web.IsTorn), true);
    }

    void HangUp(WebScript web)
    {
        Vector2 place = web.Position.ToVector2();
        if (!GoTo(place + Vector2.Normalize(chair - place) * Before)) return;
        web.solid.OverlapAll(inTheWay, GooLayers.Goos);
        if (inTheWay.Count > 0) return; // nobody gets caught in it
        web.PlayCreationSound();
        torn = null;
    }

    bool GoTo(Vector2 goal) => SpiderScript.Walk(GameObject, look, goal, Speed);

    void GiveUp()
    {
        (hasGivenUp, solid.IsTrigger) = (true, true);
        Sound.Play(goodNight);
        opens.Send(Messages.Activate);
        GameObject.MoveTo(new Vector3(bed, 0), 1.6f, Ease.InOutSine);
        look.RotateTo(0, 0.5f);
        look.FindAnywhere("spider-awake")!.IsActive = false;
        look.FindAnywhere("spider-asleep")!.IsActive = true;
    }
}
