namespace Pao.Racing;

/// <summary>On the same area: in its middle all begins to echo, or stops.</summary>
public sealed class TunnelAudioSensorBehaviour : ScreenPart
{
    public TunnelDoorType myType;

    protected override void OnTriggerStay2D(Collider2D other) => Listen(other);

    protected override void OnTriggerExit2D(Collider2D other) => Listen(other);

    void Listen(Collider2D other)
    {
        if (other.GameObject.Tag != "Player" || Race?.Need<TunnelAudioController>() is not { } sound) return;
        bool isBeyond = other.Position.X > Position.X;
        if (isBeyond == (myType == TunnelDoorType.Entrance)) sound.EnterTunnel();
        else sound.ExitTunnel();
    }
}
