namespace Pao.Games.SpringToy;

/// <summary>A head, a hand or a foot that can be pulled.</summary>
[Requires(typeof(TargetJoint2D))]
public sealed class SpringDrag : Component
{
    TargetJoint2D joint = null!;

    public void TouchStart(Gesture gesture) => joint.Enabled = true;

    public void TouchDown(Gesture gesture)
    {
        if (joint.Enabled) joint.Target = gesture.PointInPlay();
    }

    public void TouchUp(Gesture gesture) => joint.Enabled = false;

    protected override void Start()
    {
        joint = Need<TargetJoint2D>();
        joint.Enabled = false;
    }
}
