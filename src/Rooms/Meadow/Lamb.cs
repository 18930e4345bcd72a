namespace Pao.Rooms.Meadow;

/// <summary>The lamb flies with its balloon, or falls without it. Knows whether the balloon is there before it jumps. Afterwards.</summary>
[Requires(typeof(Prop))]
public sealed class Lamb : Component
{
    public required Balloon balloon;

    public void Jump()
    {
        Prop prop = Need<Prop>();
        prop.acts = [balloon.IsAway ? Ground.Fall.Name : Ground.Fly.Name];
        prop.Tap();
    }
}
