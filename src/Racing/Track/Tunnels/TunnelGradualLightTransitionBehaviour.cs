namespace Pao.Racing;

public enum TunnelDoorType { Entrance, Exit }

/// <summary>An area at the mouth of a tunnel, or at its end: it is as dark as the vehicle has come far, also when it rolls back.</summary>
public sealed class TunnelGradualLightTransitionBehaviour : ScreenPart
{
    /// <summary>How long the way is on which it gets dark or light.</summary>
    public const float Length = 6;

    public TunnelDoorType myDoorType;

    protected override void OnTriggerStay2D(Collider2D other) => Follow(other);

    protected override void OnTriggerExit2D(Collider2D other) => Follow(other);

    void Follow(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        float share = Math.Clamp((other.Position.X - Position.X) / Length + 0.5f, 0, 1);
        Race?.Need<TunnelLightingController>().SetTunnelLightPercent(myDoorType == TunnelDoorType.Entrance ? share : 1 - share);
    }
}
