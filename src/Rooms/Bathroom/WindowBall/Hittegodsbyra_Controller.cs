namespace Pao.Rooms.Bathroom;

/// <summary>The lost property office: whoever touches it gets the ball.</summary>
public sealed class Hittegodsbyra_Controller : Component
{
    public required NupsaBall nupsaBall;

    public void TouchStart() => nupsaBall.BounceToWindow();
}
