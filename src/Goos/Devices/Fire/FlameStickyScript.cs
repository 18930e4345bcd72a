namespace Pao.Goos;

/// <summary>The flame that the sticky goo carries. Away from every fire it gets smaller in steps, and is gone.</summary>
public sealed class FlameStickyScript : KindledFlame
{
    const int Steps = 4;
    const float Shrinking = 1.2f;

    Vector3 size;

    public FlameStickyScript() => isLitOnStart = false;

    protected override void LightOn()
    {
        flameObject.LocalScale = size;
        bool wasLit = isLit;
        base.LightOn();
        if (wasLit || !isLit) return;
        GameObject.Parent.Send(Messages.PlaySound, "StickyIgnite");
        GameObject.Parent.Send(Messages.PlayAnimation, "fire", required: false);
    }

    protected override void GoOut()
    {
        base.GoOut();
        GameObject.Parent.Send(Messages.PlaySound, "StickyFireOut");
        GameObject.Parent.Send(Messages.PlayAnimation, "steam", required: false);
    }

    protected override IEnumerator<Wait> BurnTimer()
    {
        for (int step = 1; step < Steps; step++)
        {
            yield return Wait.Seconds(burnTime / Steps);
            flameObject.LocalScale /= Shrinking;
        }
        yield return Wait.Seconds(burnTime / Steps);
        LightOff();
    }

    protected override void Awake() => size = flameObject.LocalScale;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        bool isGooey = other.GameObject.Name == GooKind.Gooey;
        if (!isLit || !isGooey && other.GameObject.Tag != "Extinguisher") return;
        if (isGooey) other.GameObject.PutFireOut();
        LightOff();
    }
}
