namespace Pao.Racing;

/// <summary>A vehicle squeezes it; a finger bursts it.</summary>
public sealed class TouchableBerryBehaviour : TouchableObjectBehaviour
{
    /// <summary>A template of what is left of it.</summary>
    public required GameObject myDestroyEffect;

    public required Clip burst;

    protected override void React()
    {
        Sound.Play(burst);
        ShowEffect(myDestroyEffect, Position + new Vector3(0, 0.5f, 0));
        GameObject.IsActive = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.IsPlayer()) Perform();
    }
}
