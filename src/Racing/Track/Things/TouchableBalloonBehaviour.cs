namespace Pao.Racing;

/// <summary>A tap pops it. What is left hangs on its string, or comes down.</summary>
[Requires(typeof(Hanging))]
public sealed class TouchableBalloonBehaviour : TouchableObjectBehaviour
{
    /// <summary>How hard a whole one pulls at its string, and a rag.</summary>
    const float Lift = -0.6f, Weight = 1;

    const float RagMass = 0.1f, RagDrag = 0.8f, RagAngularDrag = 2.5f;

    public bool dropDecorationOnTap;
    public required Sprite myPoppedSprite;

    bool isDropped;
    Sprite? whole;

    public override void Reset()
    {
        base.Reset();
        if (!isDropped) return;
        isDropped = false;
        Need<SpriteRenderer>().Sprite = whole;
        Need<Rigidbody2D>().GravityScale = Lift;
    }

    protected override void Awake() => Need<Rigidbody2D>().GravityScale = Lift;

    protected override void React()
    {
        if (isDropped) return;
        Perform();
        Pop();
        if (dropDecorationOnTap) Need<Hanging>().ComeLoose();
    }

    void Pop()
    {
        isDropped = true;
        SpriteRenderer picture = Need<SpriteRenderer>();
        (whole, picture.Sprite) = (picture.Sprite, myPoppedSprite);
        Rigidbody2D body = Need<Rigidbody2D>();
        body.GravityScale = Weight;
        body.Mass = RagMass;
        body.Drag = RagDrag;
        body.AngularDrag = RagAngularDrag;
    }
}
