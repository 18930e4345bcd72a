namespace Mox.Kaprio;

/// <summary>
/// Covers a camera's picture with a colour, following a mask: from 0, nothing, to 1, all. The mask's dark parts are covered first.
/// </summary>
[Requires(typeof(Camera))]
public sealed class ScreenTransitionImageEffect : Component
{
    public static readonly Shader shader = new("Hidden/ScreenTransitionImageEffect",
        """
        vec4 paint(vec4 color, vec2 at) {
            float late = abs(texture2D(_MaskTex, at).r - _MaskInvert.x);
            float spread = max(_MaskSpread.x, 0.0001);
            return mix(color, _MaskColor, clamp((_MaskValue.x * (1.0 + spread) - late) / spread, 0.0, 1.0));
        }
        """)
    {
        Values = [("_MaskValue", default), ("_MaskSpread", default), ("_MaskColor", default), ("_MaskInvert", default)],
        Textures = ["_MaskTex"],
    };

    public float maskValue;

    /// <summary>How soft the edge is.</summary>
    public float maskSpread = 0.01f;

    public Color maskColor = Color.Black;

    public Texture? maskTexture;

    public bool maskInvert;

    public Material material { get; } = new(shader);

    protected override void OnEnable() => GameObject.Need<Camera>().Finish = material;

    protected override void OnDisable() => GameObject.Need<Camera>().Finish = null;

    protected override void LateUpdate()
    {
        material["_MaskValue"] = new(maskValue);
        material["_MaskSpread"] = new(maskSpread);
        material["_MaskColor"] = Color.FromNonPremultiplied(maskColor.R, maskColor.G, maskColor.B, maskColor.A).ToVector4();
        material["_MaskInvert"] = new(maskInvert ? 1 : 0);
        material.SetTexture("_MaskTex", maskTexture);
    }
}
