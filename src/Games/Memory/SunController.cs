/*
 * Scales each turn by the frame's time, keeping the pace steady.
 */
namespace Pao.Games.Memory;

public sealed class SunController : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 8;

    protected override void Update() => GameObject.Rotate(0, 0, rotateSpeed * Time.Delta);
}
