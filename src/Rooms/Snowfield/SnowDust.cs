namespace Pao.Rooms.Snowfield;

/// <summary>Snow in the air.</summary>
static class SnowDust
{
    /// <summary>A burst of it, in front of an object.</summary>
    public static ParticleSystem Add(SceneBuilder scene, Artwork room, GameObject before, Vector3 at)
    {
        GameObject dust = scene.Add("snow dust", before);
        dust.Position = at;
        return dust.Add(new ParticleSystem
        {
            Sprite = Flake(room),
            PlaysByItself = false,
            SingleBurst = 26,
            Duration = 0.5f,
            Lifetime = (0.7f, 1.3f),
            Speed = (1.5f, 5.5f),
            Direction = (35, 145),
            Gravity = 7,
            Size = (0.15f, 0.5f),
            Area = new Vector2(1.8f, 0.3f),
            SizeOverLife = [0.6f, 1.2f, 1],
            AlphaOverLife = [1, 1, 0],
        });
    }

    /// <summary>All that lay on a tree's branches, for who stands below.</summary>
    public static ParticleSystem Shower(SceneBuilder scene, Artwork room, GameObject tree, Vector3 crown)
    {
        ParticleSystem snow = Add(scene, room, tree, crown);
        (snow.Burst, snow.Rate, snow.Duration) = (14, 70, 1.1f);
        (snow.Area, snow.Speed, snow.Direction) = (new Vector2(3, 3.6f), (0.2f, 1.2f), (250, 290));
        (snow.Gravity, snow.Lifetime, snow.Sway, snow.Size) = (3.2f, (1, 1.8f), 0.5f, (0.07f, 0.28f));
        return snow;
    }

    /// <summary>It snows all winter, very quietly.</summary>
    public static void Fall(SceneBuilder scene, Artwork room)
    {
        GameObject clouds = scene.Add("snowfall", room.GameObject);
        clouds.LocalPosition = new Vector3(0, 5.6f, 0);
        clouds.Add(new ParticleSystem
        {
            Sprite = Flake(room),
            Space = Space.Local,
            StartsFull = true,
            Area = new Vector2(room.Area.Width - 1, 0.2f),
            Rate = 5,
            Lifetime = (11, 14),
            Speed = (0.7f, 1.1f),
            Size = (0.07f, 0.17f),
            Direction = (262, 278),
            Sway = 0.3f,
            AlphaOverLife = [0, 0.9f, 0.9f, 0],
        });
    }

    static Sprite Flake(Artwork room) => room.Piece("snowball").Need<SpriteRenderer>().Sprite!;
}
