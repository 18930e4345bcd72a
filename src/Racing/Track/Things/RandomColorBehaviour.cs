namespace Pao.Racing;

/// <summary>Takes one of several colours, so that neighbours differ.</summary>
public sealed class RandomColorBehaviour : Component
{
    public Color[] myColors = [];

    protected override void Start() => Need<SpriteRenderer>().Color = Chance.Pick(myColors);
}
