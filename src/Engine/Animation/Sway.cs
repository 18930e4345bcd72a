namespace Pao.Engine;

/// <summary>
/// Keeps a piece gently moving: a plant in the air, a sleeper's breath. It adds to animations and tweens of the same piece, and
/// neighbours don't move in step. <c>cat.Piece("body").Add(new Sway { Stretch = 0.02f })</c>
/// </summary>
public sealed class Sway : Component
{
    /// <summary>How far it turns around its pivot to either side.</summary>
    public float Degrees { get; set; }

    /// <summary>How much taller it grows and shrinks, as a part of its height.</summary>
    public float Stretch { get; set; }

    /// <summary>How long it takes there and back.</summary>
    public float Seconds { get; set; } = 3;

    float angle;

    private protected override void Animate()
    {
        float phase = InstanceId * 0.618f % 1;
        float swing = (float)Math.Sin((Time.Now / Seconds + phase) * Math.Tau);
        var pose = Pose.Of(GameObject);
        if (Degrees * swing != angle) pose[PlacePart.Rotation].Idle = new Vector3(0, 0, angle = Degrees * swing);
        if (Stretch != 0) pose[PlacePart.Scale].Idle = new Vector3(1, 1 + Stretch * swing, 1);
    }
}
