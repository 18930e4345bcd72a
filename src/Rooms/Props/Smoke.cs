namespace Pao.Rooms.Props;

/// <summary>Puffs that rise from a chimney or a spout and never end.</summary>
public static class Smoke
{
    /// <param name="puff">A hidden piece with one puff, on the piece that smokes.</param>
    public static void From(GameObject puff) => puff.Parent!.Add(new ParticleSystem
    {
        Sprite = puff.Need<SpriteRenderer>().Sprite,
        Space = Space.Local,
        StartsFull = true,
        Rate = 0.9f,
        Lifetime = (3, 4),
        Speed = 0.55f,
        Size = (0.5f, 0.7f),
        Sway = 0.25f,
        Spin = (-15, 15),
        SizeOverLife = [0.3f, 1.3f, 1.8f],
        AlphaOverLife = [0, 0.9f, 0.6f, 0],
    });
}
