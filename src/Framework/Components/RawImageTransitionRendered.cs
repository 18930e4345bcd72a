namespace Mox.Kaprio;

/// <summary>Hides what lies behind its picture through a moving mask: first where the mask is dark, at last everywhere, and back.</summary>
[Requires(typeof(RawImage))]
public sealed class RawImageTransitionRendered : Component
{
    const float Lowest = 0.1f, Highest = 1.1f, Step = 0.01f;

    static readonly Shader shader = new("Hidden/ScreenTransitionImageEffect",
        """
        vec4 paint(vec4 color, vec2 at) {
            float mask = mix(look(at).r, 1.0 - look(at).r, _MaskInvert.x);
            return vec4(_MaskColor.rgb, 1.0) * _MaskColor.a * clamp((_MaskValue.x - mask) / _MaskSpread.x, 0.0, 1.0);
        }
        """)
    {
        Values = [("_MaskColor", Vector4.UnitW), ("_MaskValue", default), ("_MaskSpread", default), ("_MaskInvert", default)],
    };

    static float sign = 1;

    public float maskValue, maskSpread = 0.01f;
    public Color maskColor = Color.Black;
    public Texture? maskTexture;
    public bool maskInvert;

    protected override void Update()
    {
        if (maskValue >= Highest) sign = -1;
        else if (maskValue <= Lowest) sign = 1;
        maskValue += sign * Step;

        RawImage image = Get<RawImage>()!;
        image.Picture = maskTexture;
        if (image.Material?.Shader != shader) image.Material = new Material(shader);
        image.Material["_MaskColor"] = maskColor.ToVector4();
        image.Material["_MaskValue"] = new Vector4(maskValue);
        image.Material["_MaskSpread"] = new Vector4(maskSpread);
        image.Material["_MaskInvert"] = new Vector4(maskInvert ? 1 : 0);
    }
}
