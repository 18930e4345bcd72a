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
            snow.Sprite = Flake(room);
            snow.PlaysByItself = false;
            snow.Loops = false;
            snow.Rate = 0;
            snow.Burst = 26;
            snow.Duration = 0.5f;
            snow.Lifetime = (0.7f, 1.3f);
            snow.Speed = (1.5f, 5.5f);
            snow.Direction = (35, 145);
            snow.Gravity = 7;
            snow.Size = (0.15f, 0.5f);
            snow.Area = new Vector2(1.8f, 0.3f);
            snow.SizeOverLife = [0.6f, 1.2f, 1];
            snow.AlphaOverLife = [1, 1, 0];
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
        clouds.Add<ParticleSystem>(snow =>
        {
            snow.Sprite = Flake(room);
            snow.Space = Space.Local;
            snow.StartsFull = true;
            snow.Area = new Vector2(room.Area.Width - 1, 0.2f);
            snow.Rate = 5;
            snow.Lifetime = (11, 14);
            snow.Speed = (0.7f, 1.1f);
            snow.Size = (0.07f, 0.17f);
            (snow.Direction, snow.Sway, snow.AlphaOverLife) = ((262, 278), 0.3f, [0, 0.9f, 0.9f, 0]);
        });
    }

    static Sprite Flake(Artwork room) => room.Piece("snowball").Need<SpriteRenderer>().Sprite!;
}
