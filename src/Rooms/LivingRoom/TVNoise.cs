namespace Pao.Rooms.LivingRoom;

/// <summary>Lets the snow on the screen run.</summary>
[Requires(typeof(RawImage))]
public sealed class TVNoise : Component
{
    const float ScreensPerSecond = 5;

    Material? mat;

    RawImage Image => field ??= Need<RawImage>();

    protected override void Start() => mat = Image.OwnMaterial;

    protected override void Update() => mat!.TextureOffset = new Vector2(0, (float)(Time.Now * ScreensPerSecond));

    protected override void LateUpdate() => Image.Material = mat;

    protected override void OnDisable() => mat?.TextureOffset = Vector2.Zero;
}
