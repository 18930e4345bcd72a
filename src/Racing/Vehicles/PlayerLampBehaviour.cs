namespace Pao.Racing;

/// <summary>On a helmet or a part of the vehicle that shines.</summary>
public sealed class PlayerLampBehaviour : Component
{
    public bool isDisabled;

    /// <summary>Its glow, where that isn't part of its picture.</summary>
    public GameObject? myBloom;

    public void DisableLamp()
    {
        isDisabled = true;
        if (myBloom != null) myBloom.IsActive = false;
    }
}
