namespace Pao.Rooms.Bathroom;

/// <summary>The lost property office: whoever touches it gets the ball.</summary>
public sealed class Hittegodsbyra_Controller : Component
{
    public NupsaBall nupsaBall = null!;

    public void TouchStart() => nupsaBall.BounceToWindow();
}
