namespace Pao.Games.Torch;

/// <summary>Stays on the rug when the bed takes off, smaller and paler the higher it flies.</summary>
public sealed class BedShadow : Component
{
    /// <summary>Of its size and strength, for each unit of height.</summary>
    const float Loss = 0.08f;

    public required GameObject bed;

    protected override void LateUpdate()
    {
        float left = 1 - Loss * (bed.LocalPosition.Y - ShowStarsInPogressbar.OnTheFloor);
        LocalScale = new Vector3(left);
        Need<SpriteRenderer>().Color = Color.White * left;
    }
}
