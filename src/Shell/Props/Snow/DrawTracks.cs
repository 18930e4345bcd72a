namespace Pao.Shell;

/// <summary>
/// Snow that keeps the tracks of what moves over it:
/// <code>
/// scene.Add(new MeshRenderer { Mesh = Mesh.Ground(10, 10, 10), Material = new Material(SnowShaders.Snow) })
///     .GameObject.Add(new DrawTracks { target = ball });
/// </code>
/// </summary>
[Requires(typeof(MeshRenderer))]
public class DrawTracks : Component
{
    const int MapSize = 1024;

    /// <summary>How high above the snow a thing still leaves tracks, in world units.</summary>
    const float Reach = 1;

    public Shader drawShader = SnowShaders.Track;

    /// <summary>What leaves the tracks.</summary>
    public required GameObject target;

    public float brushSize = 0.05f, brushStrength = 0.2f;

    Material _drawMaterial = null!;
    Action<Painter> tread = null!;

    MeshRenderer Snow => field ??= Need<MeshRenderer>();

    protected RenderTexture _splatMap { get; } = new(MapSize, MapSize) { IsPrecise = true };

    protected override void Start()
    {
        tread = Tread;
        _drawMaterial = new Material(drawShader) { ["_Color"] = new Vector4(1, 0, 0, 1) };
        Snow.OwnMaterial.SetTexture("_Splat", _splatMap);
    }

    protected override void Update()
    {
        Vector3 from = GameObject.ToLocal(target.Position), to = GameObject.ToLocal(target.Position - Vector3.UnitY * Reach);
        if (Snow.Mesh!.TexturePointAt(from, to - from) is not { } point) return;
        _drawMaterial["_Coordinate"] = new Vector4(point, 0, 0);
        _drawMaterial["_Strength"] = new Vector4(brushStrength);
        _drawMaterial["_Size"] = new Vector4(brushSize);
        _splatMap.Paint(tread);
    }

    /// <summary>Paints only the brush's square; at the map's edge it goes on at the other side.</summary>
    void Tread(Painter painter)
    {
        Vector4 place = _drawMaterial["_Coordinate"];
        float u = place.X - MathF.Floor(place.X), v = place.Y - MathF.Floor(place.Y);
        foreach (float x in (ReadOnlySpan<float>)[u, u < 0.5f ? u + 1 : u - 1])
            foreach (float y in (ReadOnlySpan<float>)[v, v < 0.5f ? v + 1 : v - 1])
            {
                var square = new RectF(x - brushSize, y - brushSize, brushSize * 2, brushSize * 2);
                // Textures count from the top, painting from the bottom.
                var area = new RectF(square.X * MapSize, (1 - square.Far) * MapSize, square.Width * MapSize, square.Height * MapSize);
                painter.Quad(null, area, square, Matrix.Identity, Color.White, _drawMaterial);
            }
    }

    protected override void OnDestroy() => _splatMap.Release();
}
