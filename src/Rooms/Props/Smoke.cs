namespace Pao.Rooms.Props;

/// <summary>Puffs that rise from a chimney or a spout and never end.</summary>
public static class Smoke
{
    /// <param name="puff">A hidden piece with one puff, on the piece that smokes.</param>
    public static void From(GameObject puff) => puff.Parent!.Add<ParticleSystem>(smoke =>
    {
        (smoke.Sprite, smoke.Space, smoke.StartsFull) = (puff.Need<SpriteRenderer>().Sprite, Space.Local, true);
        smoke.Rate = 0.9f;
        smoke.Lifetime = (3, 4);
        smoke.Speed = 0.55f;
        smoke.Size = (0.5f, 0.7f);
        smoke.Sway = 0.25f;
        smoke.Spin = (-15, 15);
        smoke.SizeOverLife = [0.3f, 1.3f, 1.8f];
        smoke.AlphaOverLife = [0, 0.9f, 0.6f, 0];
    });
}
