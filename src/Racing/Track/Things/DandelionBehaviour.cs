namespace Pao.Racing;

/// <summary>Loses its fluff when it is tapped or when a vehicle passes, and stands bare afterwards.</summary>
public sealed class DandelionBehaviour : TouchableObjectBehaviour
{
    public required ParticleSystem myPuff;

    protected override void React()
    {
        Perform();
        myPuff.Play();
    }
}
