namespace Pao.Rooms.Bathroom;

/// <summary>Shines in another colour each time.</summary>
public sealed class GiraffeLightController : Component
{
    static readonly Color[] lightCols =
        [new(255, 228, 51), new(165, 122, 175), new(250, 204, 216), new(69, 194, 197), new(150, 207, 146)];

    int currColNum;

    public void ToggleLightColor()
    {
        Need<SpriteRenderer>().Color = lightCols[currColNum];
        currColNum = (currColNum + 1) % lightCols.Length;
    }

    public void ResetLightColor() => Need<SpriteRenderer>().Color = lightCols[0];

    protected override void Start() => ResetLightColor();
}
