namespace Pao.Racing;

/// <summary>On what rolls and tumbles about: the road carries it, and everybody else goes through it.</summary>
public sealed class MeetsRoadOnly : Component
{
    const int Layer = 9;

    protected override void OnEnable()
    {
        GameObject.Layer = Layer;
        Physics2D.Layers.Set(Layer, Layer, false);
        Physics2D.Layers.Set(Layer, VehicleBuilder.Layer, false);
    }
}
