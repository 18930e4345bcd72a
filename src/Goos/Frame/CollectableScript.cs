namespace Pao.Goos;

/// <summary>The level's crystal. Touched by a goo it flies to its place at the screen's edge; it is kept once the level is won.</summary>
public sealed class CollectableScript : Component
{
    const float FlightTime = 0.8f, SeenBefore = 0.5f, ShineTime = 0.9f;

    public required Clip found, twinkle;
    public required GameObject glow;

    /// <summary>Lets the gem flash where it lands.</summary>
    public required AnimateShaderProperty shine;

    /// <summary>Shown where it lands, on the screen.</summary>
    public required GameObject gem;

    int blockingLeafCount;
    bool wasPickedUpBefore;

    /// <summary>In this play.</summary>
    public bool CollectiblePickedUpFirstTime { get; private set; }

    public bool CollectibleWasPickedNowOrBefore => CollectiblePickedUpFirstTime || wasPickedUpBefore;

    /// <summary>A tap alone doesn't fetch it.</summary>
    public void Twinkle()
    {
        if (CollectiblePickedUpFirstTime) return;
        Sound.Play(twinkle);
        GameObject.PunchScale(0.3f, 0.6f);
    }

    protected override void Awake()
    {
        wasPickedUpBefore = DataStorage.IsCollectableCollected(GameObject.Scene.Name);
        gem.IsActive = wasPickedUpBefore;
        glow.IsActive = !wasPickedUpBefore;
        if (wasPickedUpBefore)
            foreach (GameObject look in GameObject.Children)
                look.FadeTo(SeenBefore, 0);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject visitor = other.GameObject;
        if (visitor.Tag == "Leaf") blockingLeafCount++;
        if (visitor.Tag != "Goo" || blockingLeafCount > 0 && !visitor.Name.StartsWith("Bouncy", StringComparison.Ordinal)) return;
        visitor.Send(Messages.PlaySound, "Collectable");
        CollectCollectable();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Leaf") blockingLeafCount = Math.Max(0, blockingLeafCount - 1);
    }

    void CollectCollectable()
    {
        Need<Collider2D>().Enabled = false;
        CollectiblePickedUpFirstTime = true;
        Sound.Play(found);
        glow.IsActive = false;
        Vector2 place = new(1650, Screen.Height - 104);
        this.MoveTo(Camera.Main!.ScreenToWorld(place, -Camera.Main.Position.Z), FlightTime, Ease.InOutCubic).Then(this, nameof(Land));
        this.ScaleTo(2 * Camera.Main.OrthographicSize / LevelPlan.Height, FlightTime); // as large as its slot
        this.RotateTo(-15, FlightTime);
    }

    void Land()
    {
        gem.IsActive = true;
        gem.ScaleFrom(1.8f, 0.6f, Ease.OutElastic);
        shine.TweenValue(1, 0, ShineTime, share => shine.Value = share, Ease.InQuad);
        GameObject.IsActive = false;
    }
}
