/*
 * Holds a passing goo on a spring joint for graspTime, then rests for graspCooldown before it can
 * grasp again. Grasp and the idle Snatch both show the hand through Close, and canGrasp keeps them
 * apart.
 */
namespace Pao.Goos;

/// <summary>A hand that holds whoever comes by for a while.</summary>
[Requires(typeof(SpringJoint2D))]
public sealed class TetherScript : Component
{
    const float Snap = 0.5f;

    public required GameObject objectEnabledDuringGrasp;
    public GameObject? objectDisabledDuringGrasp;

    Routine? snatch;

    SpringJoint2D Spring => field ??= Need<SpringJoint2D>();

    public bool canGrasp { get; private set; } = true;

    /// <summary>At the air: so one sees what it is there for.</summary>
    public void Snatch()
    {
        // The pattern covers both null and a finished routine, so canGrasp is needed in either
        // case.
        if (canGrasp && snatch is null or { IsDone: true }) snatch = StartRoutine(SnatchAtTheAir());
    }

    protected override void Awake() => Spring.Enabled = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        // Only entering counts: a goo that waits inside through the 2 + 2 seconds has to leave and
        // come back to be caught.
        if (canGrasp && other.GameObject.Tag == "Goo") StartRoutine(Grasp(other));
    }

    IEnumerator<Wait> Grasp(Collider2D goo)
    {
        canGrasp = false;
        // Otherwise a snatch begun just before would open the hand in the middle of the grasp.
        snatch?.Stop();
        Spring.ConnectedBody = goo.Body;
        Spring.Enabled = true;
        Close(true);
        yield return Wait.Seconds(graspTime);
        Spring.Enabled = false;
        Close(false);
        Spring.ConnectedBody = null;
        yield return Wait.Seconds(graspCooldown);
        canGrasp = true;
    }

    IEnumerator<Wait> SnatchAtTheAir()
    {
        Close(true);
        yield return Wait.Seconds(Snap);
        Close(false);
    }

    void Close(bool isClosed)
    {
        objectEnabledDuringGrasp.IsActive = isClosed;
        if (objectDisabledDuringGrasp is { } open) open.IsActive = !isClosed;
    }

    // No scene sets these.
    public float graspTime = 2, graspCooldown = 2;
}
