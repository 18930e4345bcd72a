/*
 * Keeps a button covered by adding one to its leaf count at Start, and takes that one off at the
 * bouncy goo's first touch.
 */
namespace Pao.Goos;

/// <summary>A leaf that lies on a button. Only the bouncy goo romps it off.</summary>
public sealed class LeafCollision : Component
{
    public required TriggerScript2 targetTrigger;
    public required Clip rustle;

    bool isHit;

    protected override void Start() => targetTrigger.LeafEnter();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        // Without isHit, a second touch during the 0.8 seconds of fading would uncount a leaf that
        // still lies there.
        if (isHit || other.GameObject.Name != GooKind.Bouncy) return;
        isHit = true;
        Sound.Play(rustle);
        Vector3 away = Vector3.Normalize(Position - other.GameObject.Position);
        GameObject.MoveBy(away * 2.2f, 0.8f, Ease.OutCubic);
        GameObject.RotateBy(200, 0.8f, Ease.OutCubic);
        GameObject.Children[0].FadeTo(0, 0.8f, Ease.InQuad);
        targetTrigger.LeafExit();
        CallLater(nameof(KillMe), 0.8f);
    }

    void KillMe() => GameObject.IsActive = false;
}
