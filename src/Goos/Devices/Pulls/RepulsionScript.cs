namespace Pao.Goos;

/// <summary>A place that pushes away whoever is in it, harder towards its edge.</summary>
public class RepulsionScript : Component
{
    public float forceMultiplier = 1000;
    public bool justAffectGoos = true;

    protected virtual bool Affects(GameObject visitor) => visitor.Tag == "Goo" || !justAffectGoos && visitor.Tag != "GooOutside";

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.GameObject.Get<Rigidbody2D>() is not { } body) return;
        if (Affects(other.GameObject)) body.AddForce((other.GameObject.Position - Position).ToVector2() * forceMultiplier);
        else if (!justAffectGoos || other.GameObject.Tag != "Goo") return; // a goo that stands fast hears it all the same
        if (Get<AudioSource>() is { IsPlaying: false } sound) sound.Play();
    }
}

/// <summary>The same, but some goos stand fast.</summary>
public sealed class SelectiveRepulsionScript : RepulsionScript
{
    public bool affectSturdy;

    public SelectiveRepulsionScript() => justAffectGoos = false;

    protected override bool Affects(GameObject visitor) => visitor.Name switch
    {
        GooKind.Sticky => affectSticky,
        GooKind.Bouncy => affectBouncy,
        GooKind.Gooey => affectGooey,
        GooKind.Sturdy => affectSturdy,
        _ => !justAffectGoos && visitor.Tag != "GooOutside",
    };

    // No scene sets these.
    public bool affectSticky = true, affectBouncy = true, affectGooey = true;
}
