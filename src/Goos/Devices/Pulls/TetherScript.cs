namespace Pao.Goos;

/// <summary>A hand that holds whoever comes by for a while.</summary>
[Requires(typeof(SpringJoint2D))]
public sealed class TetherScript : Component
{
    public GameObject? objectEnabledDuringGrasp;

    SpringJoint2D spring = null!;

    public bool canGrasp { get; private set; } = true;

    protected override void Awake()
    {
        spring = Need<SpringJoint2D>();
        spring.Enabled = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (canGrasp && other.GameObject.Tag == "Goo") StartRoutine(Grasp(other));
    }

    IEnumerator<Wait> Grasp(Collider2D goo)
    {
        canGrasp = false;
        spring.ConnectedBody = goo.Body;
        Hold(true);
        yield return Wait.Seconds(graspTime);
        Hold(false);
        spring.ConnectedBody = null;
        yield return Wait.Seconds(graspCooldown);
        canGrasp = true;
    }

    void Hold(bool isHolding)
    {
        spring.Enabled = isHolding;
        if (objectEnabledDuringGrasp is { } shown) shown.IsActive = isHolding;
    }

    // No scene sets these.
    public float graspTime = 2, graspCooldown = 2;
}
