namespace Pao.Games.Flight;

/// <summary>Changes its colours from dusk to the first light, as far as the way has been flown.</summary>
public sealed class NightSky : Component
{
    static readonly Color[]
        heights = [new(88, 74, 142), new(44, 72, 122), new(28, 62, 104), new(40, 56, 116), new(84, 74, 150)],
        depths = [new(238, 157, 152), new(160, 136, 204), new(110, 196, 190), new(116, 150, 214), new(250, 190, 168)];

    public required GameObject land;
    public required SpriteRenderer sky, glow;

    protected override void LateUpdate()
    {
        float way = (Camera.Main!.Position.X - land.Position.X) / -ScrollingObject.Destination;
        (sky.Color, glow.Color) = (heights.At(way), depths.At(way));
    }
}
