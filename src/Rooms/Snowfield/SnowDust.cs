namespace Pao.Rooms.Snowfield;

/// <summary>Snow in the air.</summary>
static class SnowDust
{
    /// <summary>A burst of it, in front of an object.</summary>
    public static ParticleSystem Add(SceneBuilder scene, Artwork room, GameObject before, Vector3 at)
    {
        GameObject dust = scene.Add("snow dust", before);
        dust.Position = at;
        return dust.Add<ParticleSystem>(snow =>
        {
            (snow.Sprite, snow.PlaysByItself, snow.Loops, snow.Rate, snow.Burst, snow.Duration) = (Flake(room), false, false, 0, 26, 0.5f);
            (snow.Lifetime, snow.Speed, snow.Direction, snow.Gravity) = ((0.7f, 1.3f), (1.5f, 5.5f), (35, 145), 7);
            (snow.Size, snow.Area, snow.SizeOverLife, snow.AlphaOverLife) =
                ((0.15f, 0.5f), new Vector2(1.8f, 0.3f), [0.6f, 1.2f, 1], [1, 1, 0]);
        });
    }

    /// <summary>It snows all winter, very quietly.</summary>
    public static void Fall(SceneBuilder scene, Artwork room)
    {
        GameObject clouds = scene.Add("snowfall", room.GameObject);
        clouds.LocalPosition = new Vector3(0, 5.6f, 0);
        clouds.Add<ParticleSystem>(snow =>
        {
            (snow.Sprite, snow.Space, snow.StartsFull, snow.Area) =
                (Flake(room), Space.Local, true, new Vector2(room.Area.Width - 1, 0.2f));
            (snow.Rate, snow.Lifetime, snow.Speed, snow.Size) = (5, (11, 14), (0.7f, 1.1f), (0.07f, 0.17f));
            (snow.Direction, snow.Sway, snow.AlphaOverLife) = ((262, 278), 0.3f, [0, 0.9f, 0.9f, 0]);
        });
    }

    static Sprite Flake(Artwork room) => room.Piece("snowball").Need<SpriteRenderer>().Sprite!;
}
