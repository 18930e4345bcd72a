/*
 * Sets the factor to 0, so that GetMultipliedUnlockValue gives 0, and lifts the limit before the
 * buttons refresh, value first and locked status after.
 */
namespace Pao.Racing;

/// <summary>For developers: wakes all beetles on the screen.</summary>
public sealed class UnlockAllButtonBehaviour : Component
{
    public void PressButton()
    {
        GeneralSettings.limitUnlockToOne = false;
        GeneralSettings.unlockValueMultiplier = 0;
        foreach (SelectButtonBehaviour button in World.Scenes.FindAll<SelectButtonBehaviour>())
        {
            button.RefreshUnlockValue();
            button.RefreshLockedStatus();
        }
    }
}
