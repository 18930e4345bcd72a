namespace Pao.Games.Memory;

/// <summary>Rocks to and fro for ever.</summary>
public sealed class WiggleObject : Component
{
    /// <summary>Of a whole turn.</summary>
    public float rotation = 0.05f;

    /// <summary>Degrees a second.</summary>
    public float speed = 50;

    protected override void Start()
    {
        GameObject.Rotate(0, 0, -rotation * 360 / 2);
        this.RotateBy(rotation * 360, 1, Ease.InOutQuad).AtSpeed(speed).PingPong();
    }
}
