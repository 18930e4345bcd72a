namespace Pao.Rooms.Props;

/// <summary>Puffs that rise from a chimney or a spout and never end.</summary>
public static class Smoke
{
    /// <param name="puff">A hidden piece with one puff, on the piece that smokes.</param>
    public static void From(GameObject puff) => puff.Parent!.Add<ParticleSystem>(smoke =>
    {
        (smoke.Sprite, smoke.Space, smoke.StartsFull) = (puff.Need<SpriteRenderer>().Sprite, Space.Local, true);
        (smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Size) = (0.9f, (3, 4), 0.55f, (0.5f, 0.7f));
        (smoke.Sway, smoke.Spin, smoke.SizeOverLife, smoke.AlphaOverLife) = (0.25f, (-15, 15), [0.3f, 1.3f, 1.8f], [0, 0.9f, 0.6f, 0]);
    });
}
