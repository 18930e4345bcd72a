namespace Pao.Goos;

/// <summary>Ivy that has grown over something, or across the way. It rustles when goos push into it, and burns away.</summary>
public sealed class BlockingGrowthScript : Component
{
    const float Fading = 1.5f, Patience = 0.5f, Thicket = 45;

    public required GameObject look;
    public Collider2D? solid;
    public required ParticleSystem leaves;

    /// <summary>It grows back so long after the fire; 0 is never.</summary>
    public float regrowTime;

    /// <summary>Whoever is in it only creeps.</summary>
    public bool slowsGoos;

    /// <summary>A button that can't be pressed, or a stone that can't roll.</summary>
    public GameObject? objectToBlock;

    public required Clip disappearSound, collisionSound;
    public Clip? appearSound;

    readonly List<Collider2D> gooList = [];
    int fireCount;

    public bool isActive { get; private set; } = true;

    public IEnumerator<Wait> EnteredFire()
    {
        fireCount++;
        if (!isActive) yield break;
        isActive = false;
        Block(false);
        Sound.Play(disappearSound);
        leaves.Emit(20);
        look.FadeTo(0, Fading);
        yield return Wait.Seconds(Fading / 2);
        if (solid is not null) solid.IsTrigger = true;
        yield return Wait.Seconds(Fading / 2);
        look.IsActive = false;
        if (regrowTime <= 0) yield break;
        yield return Wait.Seconds(regrowTime);
        while (fireCount > 0 || goosBlockRegrow && gooList.Count > 0) yield return Wait.Seconds(Patience);
        Regrow();
    }

    public void LeftFire() => fireCount--;

    protected override void Start() => Block(true);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo" || gooList.Contains(other)) return;
        gooList.Add(other);
        if (!isActive) return;
        leaves.Emit(5);
        Sound.Play(collisionSound);
        look.ShakeRotation(4, 0.4f);
        if (slowsGoos) other.GameObject.Send(Messages.SetDrag, Thicket);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (gooList.Remove(other) && slowsGoos) other.GameObject.Send(Messages.SetOriginalDrag);
    }

    void Regrow()
    {
        isActive = look.IsActive = true;
        if (solid is not null) solid.IsTrigger = false;
        Sound.Play(appearSound);
        leaves.Emit(8);
        look.FadeTo(1, Fading);
        Block(true);
    }

    void Block(bool blocks)
    {
        if (slowsGoos)
            foreach (Collider2D goo in gooList) goo.GameObject.Send(blocks ? Messages.SetDrag : Messages.SetOriginalDrag, Thicket);
        if (objectToBlock == null) return;
        if (objectToBlock.Get<TriggerScript2>() is not null) objectToBlock.Send(blocks ? Messages.LeafEnter : Messages.LeafExit);
        else
            foreach (Rigidbody2D body in objectToBlock.GetAllInChildren<Rigidbody2D>())
                body.Freeze = blocks ? Freeze2D.All : Freeze2D.Rotation;
    }

    // No scene sets this.

    /// <summary>Not while a goo stands there.</summary>
    public bool goosBlockRegrow = true;
}
