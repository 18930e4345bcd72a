namespace Pao.Goos;

/// <summary>A pillar that has just moved in: it hops to its place, and again for whoever taps it.</summary>
public sealed class MovingHouse : Component
{
    const float Height = 0.5f;

    public float patience;
    public required Clip hop;

    public void Hop()
    {
        Sound.Play(hop);
        Jump();
    }

    protected override void Start() => CallLater(nameof(Jump), patience);

    void Jump()
    {
        GameObject look = GameObject.Children[0];
        look.PunchPosition(new Vector3(0, Height, 0), 0.6f);
        look.ShakeRotation(9, 0.6f);
    }
}
