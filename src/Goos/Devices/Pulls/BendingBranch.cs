namespace Pao.Goos;

/// <summary>A long branch across the way. It clings to the sticky goo and bends after her, until she is too far off: twang!</summary>
public sealed class BendingBranch : Component
{
    /// <summary>Degrees from which the others get by, and the most it bends.</summary>
    const float Aside = 35, Most = 100;

    const float Stiffness = 160, Damping = 5, Crossing = 1.4f;

    public required GameObject look;
    public required Collider2D solid;
    public float length;
    public required Clip stickSound, twang;

    readonly List<Collider2D> inTheWay = [];
    GameObject? sticky;
    float speed;

    public bool IsHeldAside => sticky is not null && MathF.Abs(look.LocalAngle) > Aside;

    public void Rustle()
    {
        Sound.Play(twang);
        if (sticky is null) speed += 200;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name != GooKind.Sticky) Rustle();
        else if (sticky is null)
        {
            sticky = other.GameObject;
            Sound.Play(stickSound);
        }
    }

    protected override void Update()
    {
        if (sticky is null) Swing();
        else Follow(GameObject.ToLocal(sticky.Position).ToVector2());
        if (IsHeldAside || sticky is not null && IsCrossing) solid.IsTrigger = true;
        else if (solid.IsTrigger) Close();
    }

    bool IsCrossing => MathF.Abs(GameObject.ToLocal(sticky!.Position).Y) < Crossing;

    void Follow(Vector2 place)
    {
        look.LocalAngle = Math.Clamp(MathHelper.ToDegrees(MathF.Atan2(place.Y, place.X)), -Most, Most);
        if (place.Length() < length) return;
        sticky = null;
        Sound.Play(twang);
    }

    void Swing()
    {
        speed += (-Stiffness * look.LocalAngle - Damping * speed) * Time.Delta;
        look.LocalAngle += speed * Time.Delta;
    }

    /// <summary>Nobody gets caught under it.</summary>
    void Close()
    {
        solid.OverlapAll(inTheWay, GooLayers.Goos);
        if (inTheWay.Count == 0) solid.IsTrigger = false;
    }
}
