namespace Pao.Games.Disco;

/// <summary>Lets a repeating picture wander over its shape for ever.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class UVRotate : Component
{
    /// <summary>Pictures a second.</summary>
    public float URotateSpeed, VRotateSpeed;

    float URotate, VRotate;

    protected override void Update()
    {
        URotate = (URotate + Time.Delta * URotateSpeed) % 1;
        VRotate = (VRotate + Time.Delta * VRotateSpeed) % 1;
        Need<SpriteRenderer>().OwnMaterial.TextureOffset = new Vector2(URotate, VRotate);
    }
}
