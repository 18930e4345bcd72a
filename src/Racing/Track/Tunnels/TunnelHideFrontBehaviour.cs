namespace Pao.Racing;

/// <summary>
/// On the mouth of a tunnel: its front goes pale while the vehicle is behind it, which learns where to stand if it turns over.
/// </summary>
public sealed class TunnelHideFrontBehaviour : ScreenPart
{
    public string frontHideAnim = "Hide", frontShowAnim = "Show";

    /// <summary>On the road within.</summary>
    public required GameObject myRespawnPoint;

    /// <summary>Only seen by who wears no lamp.</summary>
    public required GameObject myShadowObject;

    /// <summary>That of the front.</summary>
    public required Animator myAnim;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        TellFlipper(other, myRespawnPoint);
        myAnim.Play(frontHideAnim);
        myShadowObject.IsActive = Race?.Need<TunnelLightingController>().PlayerHasLight != true;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Player") return;
        TellFlipper(other, null);
        myAnim.Play(frontShowAnim);
    }

    static void TellFlipper(Collider2D vehicle, GameObject? respawnPoint)
    {
        if (vehicle.GameObject.GetInChildren<VehicleFlipperBehaviour>() is { } flipper)
            (flipper.isInTunnel, flipper.tunnelRespawnPoint) = (respawnPoint != null, respawnPoint);
    }
}
