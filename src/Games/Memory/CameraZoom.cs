namespace Pao.Games.Memory;

/// <summary>Glides a little into the picture as it opens.</summary>
public sealed class CameraZoom : Component
{
    public float moveAmount = 2, moveSpeed = 2;

    protected override void Start() => this.MoveBy(new Vector3(0, 0, moveAmount), moveSpeed);
}
