namespace Pao.Games.SpringToy;

/// <summary>The swing itself: it springs after the finger that holds it, and swings freely when it is let go.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(TargetJoint2D))]
public sealed class PlayerController : Component
{
    const string Toy = "Main";

    public Rigidbody2D body => field ??= Need<Rigidbody2D>();
    TargetJoint2D TargetJoint => field ??= Need<TargetJoint2D>();

    public void TouchStart(Gesture gesture) => TargetJoint.Enabled = true;

    public void TouchMove(Gesture gesture) => TargetJoint.Target = gesture.PointInPlay();

    public void TouchEnd(Gesture gesture) => TargetJoint.Enabled = false;

    /// <summary>The next one in the queue climbs on.</summary>
    public void Restart() => GameFlow.GoTo(new SceneReference(SceneUtility.GetScenePathWithName(Toy)), 1 - GameFlow.Level);

    protected override void Start() => TargetJoint.Enabled = false;
}
