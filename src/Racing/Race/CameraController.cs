namespace Pao.Racing;

/// <summary>Moves the one camera that all screens share.</summary>
public sealed class CameraController : Component
{
    public bool isStaticCamera;

    public void SetPosition(float x, float y, float z) => Position = new Vector3(x, y, z);
}
