namespace Pao.Rooms.Bedroom;

/// <summary>The sounds of a mouse who slides down a rainbow and up again. She is heard only while the curtain is open.</summary>
public sealed class RainbowMouseController : Component
{
    public required PAORoomCurtainController curtainController;
    public required AudioSource fiuSound, fiuBackWardsSound;

    internal void PlayFiuSound()
    {
        if (curtainController.curtainIsOpen) fiuSound.Play();
    }

    internal void PlayFiuBackwardsSound()
    {
        if (curtainController.curtainIsOpen) fiuBackWardsSound.Play();
    }
}
