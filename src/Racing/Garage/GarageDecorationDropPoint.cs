namespace Pao.Racing;

/// <summary>A place on the garage's vehicle that lights up while somebody holds a decoration.</summary>
public sealed class GarageDecorationDropPoint : Component
{
    public required GameObject myHighlight;

    public void Highlight(bool on)
    {
        if (myHighlight.IsActive == on) return;
        myHighlight.IsActive = on;
        myHighlight.LocalScale = Vector3.One;
        if (on) myHighlight.ScaleFrom(0.2f, 0.35f, Ease.OutBack);
    }
}
