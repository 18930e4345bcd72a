namespace Pao.Games.SpringToy;

/// <summary>A head, a hand or a foot that can be pulled.</summary>
[Requires(typeof(TargetJoint2D))]
public sealed class SpringDrag : Component
{
    TargetJoint2D Joint => field ??= Need<TargetJoint2D>();

    public void TouchStart(Gesture gesture) => Joint.Enabled = true;

    public void TouchDown(Gesture gesture)
    {
        if (Joint.Enabled) Joint.Target = gesture.PointInPlay();
    }

    public void TouchUp(Gesture gesture) => Joint.Enabled = false;

    protected override void Start() => Joint.Enabled = false;
}
