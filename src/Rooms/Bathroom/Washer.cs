namespace Pao.Rooms.Bathroom;

/// <summary>Wakes the one who washes when the train has come into the foam.</summary>
public sealed class Washer : Component
{
    public required Prop octopus;

    internal void Wash() => octopus.Tap();
}
