namespace Pao.Racing;

/// <summary>A part that a hard bump tears off, and that goes on with a joke beside the road.</summary>
public sealed class BreakableVehiclePartBehaviour : ScreenPart
{
    /// <summary>It is drawn before the vehicle from then on.</summary>
    const int InFront = 45;

    public required Clip myBreakSound;
    public GameObject? myBreakPrefab;

    protected override void OnJointBreak2D(Joint2D joint)
    {
        Sound.Play(myBreakSound);
        ShowEffect(myBreakPrefab, Position);
        Log.Info($"Joint broken: {Name} ({joint.GetType().Name})");
        if (joint is WheelJoint2D) return;
        GameObject.SetParent(screen?.GameObject);
        foreach (DroppablePassengerBehaviour chick in GameObject.GetAllInChildren<DroppablePassengerBehaviour>()) chick.DropPassenger();
        Get<VehicleTrailer>()?.DropTrailer();
        foreach (Joint2D left in GameObject.GetAll<Joint2D>()) left.Destroy();
        GameObject.MoveInFront(InFront);
        Get<LoosePart>()?.Begin();
        if (GameObject.GetInChildren<PlayerLampBehaviour>() is not { } lamp) return;
        lamp.DisableLamp();
        Race?.Need<TunnelLightingController>().DisablePlayerLamp();
    }
}
