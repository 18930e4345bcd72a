namespace Pao.Racing;

/// <summary>A candy that can also be tapped.</summary>
public sealed class TouchableCandyBehaviour : Component
{
    const float Delay = 0.1f;

    public void Tap() => Need<CollectibleItemBehaviour>().CollectThisItemDelayed(Delay);
}
