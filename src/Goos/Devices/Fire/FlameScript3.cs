namespace Pao.Goos;

/// <summary>
/// A small flame with a face. It lights its neighbours; the gooey goo puts it out by sitting down on it; it yawns for a while, and wakes.
/// </summary>
public class FlameScript3 : KindledFlame
{
    const float SmokeSeconds = 2;

    /// <summary>Nothing is left of it but its smoke.</summary>
    public bool isDestroyedAfterBurntime;

    /// <summary>After so long it lights again by itself; 0 is never.</summary>
    public float smoulderTime = 8;

    public GameObject? smoulderObject;
    public Collider2D? impediment;

    public override void LightOff()
    {
        bool wasLit = isLit;
        base.LightOff();
        if (wasLit && !isLit && smoulderTime > 0) CallLater(nameof(LightOn), smoulderTime);
    }

    protected override void LightOn()
    {
        base.LightOn();
        if (isLit) CancelCalls(nameof(LightOn));
    }

    protected override IEnumerator<Wait> BurnTimer()
    {
        yield return Wait.Seconds(burnTime);
        LightOff();
        Log.Info("timer out", this);
        if (!isDestroyedAfterBurntime) yield break;
        smokePsys.GameObject.SetParent(GameObject.Parent);
        smokePsys.GameObject.Destroy(2 * SmokeSeconds);
        GameObject.Destroy(SmokeSeconds);
    }

    protected override void Show(bool isLit)
    {
        base.Show(isLit);
        if (smoulderObject is not null) smoulderObject.IsActive = !isLit;
        if (impediment is not null) impediment.IsTrigger = !isLit;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (!isLit || goo.Tag != "Goo") return;
        if (goo.Name == GooKind.Gooey)
        {
            LightOff();
            if (!isLit) goo.PutFireOut();
        }
        else if (impediment is not null && goo.Name != GooKind.Sticky) goo.Send(Messages.Stun, (Position - goo.Position).ToVector2());
    }
}
