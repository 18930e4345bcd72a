namespace Pao.Racing;

/// <summary>For developers: lets the vehicle fall apart at the next bump. What can't break stays whole.</summary>
public sealed class BreakVehicleButtonBehaviour : Component
{
    public void PressButton()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        foreach (Joint2D joint in vehicle.GetAllInChildren<Joint2D>())
            if (joint.Enabled && float.IsFinite(joint.BreakForce)) joint.BreakForce = joint.BreakTorque = 1;
    }
}
