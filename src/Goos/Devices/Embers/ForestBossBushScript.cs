namespace Pao.Goos;

/// <summary>A bush that is too green to burn until it has been dried. Fire only makes it giggle.</summary>
[Requires(typeof(FlameScript2))]
public sealed class ForestBossBushScript : Component
{
    public required GameObject normalBushSprite, flammableBushSprite, ignitionPoint;
    public required Clip giggle, crackle;

    /// <summary>Dries it while it is switched on: a button's target.</summary>
    public required GameObject dryer;

    bool isDry;

    GameObject Shown => isDry ? flammableBushSprite : normalBushSprite;

    public void BecomeFlammable() => Change(true);

    public void BecomeInflammable() => Change(false);

    public void Giggle()
    {
        Sound.Play(giggle);
        Shown.ShakeRotation(7, 0.7f);
    }

    protected override void Awake() => Show();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!isDry && (other.GameObject.Tag == "Goo" || other.GameObject.Name == "Igniter")) Giggle();
    }

    void Change(bool isDry)
    {
        if (this.isDry == isDry || Get<FlameScript2>() is { isLit: true } or { IsBurnt: true }) return;
        this.isDry = isDry;
        Sound.Play(isDry ? crackle : giggle);
        Show();
        Shown.ShakeRotation(5, 0.5f);
    }

    void Show() => (normalBushSprite.IsActive, flammableBushSprite.IsActive, ignitionPoint.IsActive) = (!isDry, isDry, isDry);
}
