namespace Pao.Shell;

/// <summary>Lets fresh snow fall over the tracks of the <see cref="DrawTracks"/> beside it, until they are gone.</summary>
public sealed class SnowNoise : Component
{
    /// <summary>It falls on one strip of the map after the other, since the whole of it is much to paint in a frame.</summary>
    const int Strips = 8;

    public Shader snowFallShader = SnowShaders.Fall;

    /// <summary>How much falls in a frame, and how much of a track it covers.</summary>
    public float flakeAmount = 0.05f, flakeOpacity = 0.05f;

    Material _snowFallMaterial = null!;
    Action<Painter> cover = null!;
    int strip;

    MeshRenderer MeshRenderer => field ??= Need<MeshRenderer>();

    protected override void Start()
    {
        cover = Cover;
        _snowFallMaterial = new Material(snowFallShader) { Blend = BlendMode.Erase };
    }

    protected override void Update()
    {
        _snowFallMaterial["_FlakeAmount"] = new Vector4(flakeAmount * Strips);
        _snowFallMaterial["_FlakeOpacity"] = new Vector4(flakeOpacity);
        strip = (strip + 1) % Strips;
        Map.Paint(cover);
    }

    RenderTexture Map => (RenderTexture)MeshRenderer.OwnMaterial.GetTexture("_Splat")!;

    void Cover(Painter painter)
    {
        RectF part = new(0, (float)strip / Strips, 1, 1f / Strips);
        var area = new RectF(0, part.Y * Map.Height, Map.Width, part.Height * Map.Height);
        painter.Quad(null, area, part, Matrix.Identity, Color.White, _snowFallMaterial);
    }
}
