namespace Pao.Games.Flight;

/// <summary>
/// Keeps a layer of the land at its distance, whether the camera goes along the land or the land along the camera, and when it rises.
/// </summary>
public sealed class Distance : Component
{
    /// <summary>0 goes with the camera, 1 with the land.</summary>
    public float share;

    public required GameObject land;

    float height;

    protected override void Awake() => height = LocalPosition.Y;

    protected override void LateUpdate()
    {
        Vector3 eye = Camera.Main!.Position;
        LocalPosition = new Vector3(MathHelper.Lerp(eye.X, land.LocalPosition.X, share), height + (1 - share) * eye.Y, LocalPosition.Z);
    }
}
