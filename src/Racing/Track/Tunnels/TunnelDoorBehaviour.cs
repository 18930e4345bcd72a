namespace Pao.Racing;

/// <summary>The mouth of a tunnel, or its end: light and sound change as the vehicle goes through, also when it rolls back.</summary>
public sealed class TunnelDoorBehaviour : ScreenPart
{
    /// <summary>How long the way is on which it gets dark or light.</summary>
    public const float Length = 6;

    public bool isExit;

    protected override void OnTriggerStay2D(Collider2D other) => Follow(other);

    protected override void OnTriggerExit2D(Collider2D other) => Follow(other);

    void Follow(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        float depth = Math.Clamp((other.Position.X - Position.X) / Length + 0.5f, 0, 1);
        if (isExit) depth = 1 - depth;
        Race?.Need<TunnelLightingController>().SetTunnelLightPercent(depth);
        Race?.Need<TunnelAudioController>().SetInTunnel(depth > 0.5f);
    }
}
