namespace Pao.Games.Disco;

/// <summary>Joins a mitten to the snowman, wherever that reaches and however far he has sunk.</summary>
[Requires(typeof(LineRenderer))]
public sealed class TwigArm : Component
{
    static readonly Vector3 shoulder = new(1.13f, 1.35f, 0);

    public required GameObject body, hand;

    /// <summary>-1 on the left, 1 on the right.</summary>
    public required int side;

    protected override void LateUpdate()
    {
        Vector3 joint = body.LocalPosition + shoulder * new Vector3(side, 1, 1);
        List<Vector3> points = Need<LineRenderer>().Points;
        points.Clear();
        points.Add(joint);
        points.Add(hand.LocalPosition);
    }
}
