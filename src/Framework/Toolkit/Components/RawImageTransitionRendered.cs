namespace Mox.Kaprio;

/// <summary>Covers what lies behind its picture as <see cref="ScreenTransitionImageEffect"/> does, to and fro by itself.</summary>
[Requires(typeof(RawImage))]
public sealed class RawImageTransitionRendered : Component
{
    const float Lowest = 0.1f, Highest = 1.1f, Step = 0.01f;

    static float sign = 1;

    readonly Material m_Material = new(ScreenTransitionImageEffect.shader);

    public float maskValue, maskSpread = 0.01f;
    public Color maskColor = Color.Black;
    public Texture? maskTexture;
    public bool maskInvert;

    protected override void Start()
    {
        RawImage image = Need<RawImage>();
        (image.Material, image.Color) = (m_Material, Color.Transparent);
    }

    protected override void Update()
    {
        if (maskValue >= Highest) sign = -1;
        else if (maskValue <= Lowest) sign = 1;
        maskValue += sign * Step;

        m_Material["_MaskColor"] = Color.FromNonPremultiplied(maskColor.R, maskColor.G, maskColor.B, maskColor.A).ToVector4();
        m_Material["_MaskValue"] = new Vector4(maskValue);
        m_Material["_MaskSpread"] = new Vector4(maskSpread);
        m_Material["_MaskInvert"] = new Vector4(maskInvert ? 1 : 0);
        m_Material.SetTexture("_MaskTex", maskTexture);
    }
}
