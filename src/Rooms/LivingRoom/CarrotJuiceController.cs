namespace Pao.Rooms.LivingRoom;

/// <summary>The glass.</summary>
public sealed class CarrotJuiceController : Component
{
    public bool juiceIsFull;

    /// <summary>The juice has been poured.</summary>
    public void ResetJuiceFull() => juiceIsFull = true;

    /// <summary>Also when the room was left before it was refilled.</summary>
    protected override void OnEnable() => juiceIsFull = true;
}
