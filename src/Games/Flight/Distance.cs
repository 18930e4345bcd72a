namespace Pao.Games.Flight;

/// <summary>Keeps a layer of the land at its distance, whether the camera goes along the land or the land along the camera.</summary>
public sealed class Distance : Component
{
    /// <summary>0 goes with the camera, 1 with the land.</summary>
    public float share;

    public GameObject land = null!;

    protected override void LateUpdate() =>
        LocalPosition = LocalPosition with { X = MathHelper.Lerp(Camera.Main!.Position.X, land.LocalPosition.X, share) };
}
