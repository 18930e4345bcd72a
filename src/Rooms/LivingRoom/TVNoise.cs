namespace Pao.Rooms.LivingRoom;

/// <summary>Lets the snow on the screen run.</summary>
[Requires(typeof(RawImage))]
public sealed class TVNoise : Component
{
    const float ScreensPerSecond = 5;

    RawImage image = null!;
    Material? mat;

    protected override void Start()
    {
        image = Need<RawImage>();
        mat = image.OwnMaterial;
    }

    protected override void Update() => mat!.TextureOffset = new Vector2(0, (float)(Time.Now * ScreensPerSecond));

    protected override void LateUpdate() => image.Material = mat;

    protected override void OnDisable() => mat?.TextureOffset = Vector2.Zero;
}
