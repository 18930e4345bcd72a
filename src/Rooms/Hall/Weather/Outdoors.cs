/*
 * Prepares the sky over the door: drifting clouds and fog, a flashing bolt, rain and snow.
 * Everything is built at once and handed in groups to a WeatherObjectController. That switches all
 * groups off when it starts, and then switches on those that fit the weather it has found or made
 * up. So a new piece shows only if it is in one of the groups.
 */
namespace Pao.Rooms.Hall;

/// <summary>What can be seen over the door: the weather that it really is.</summary>
static class Outdoors
{
    /// <summary>
    /// Two flashes, at 5.05 and 5.22 s, with the thunder just after them, then darkness until 11 s.
    /// </summary>
    static readonly Animation flash = new Animation("flash")
        .Sound(5.3f, "thunder")
        .Fade("", (0, 0), (5, 0), (5.05f, 1), (5.15f, 0.2f), (5.22f, 1), (5.6f, 0), (11, 0));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject view = room.Piece("layer-view"), bolt = room.Piece("bolt");
        string[] clouds = ["cloud-1", "cloud-2", "cloud-3"], fog = ["fog-1", "fog-2"];
        // Each cloud goes further and takes longer than the one before: 0.5 in 13 s, 0.7 in 18 s,
        // 0.9 in 23 s. The different lengths keep them from moving in step.
        for (int i = 0; i < clouds.Length; i++) room.Alive(clouds[i], Drift(0.5f + 0.2f * i, 13 + 5 * i));
        // The two fogs set out in opposite directions.
        for (int i = 0; i < fog.Length; i++) room.Alive(fog[i], Drift(i == 0 ? 0.9f : -0.9f, 17 + 4 * i));
        bolt.Add<Noises>().Need<AudioSource>().Volume = 0.3f;
        room.Alive("bolt", flash);

        view.Add(new WeatherObjectController
        {
            City = "Stockholm",
            clouds = Pieces(clouds),
            fog = Pieces(fog),
            thunder = [bolt],
            rain = [Falling("raindrop", "rain-outside", p =>
                {
                    p.Rate = 60;
                    p.Speed = (7, 8);
                    // Eight degrees off the snow's 270, so the rain falls at a slant.
                    p.Direction = 262;
                    p.Size = (0.3f, 0.5f);
                    p.Lifetime = 0.75f;
                })],
            snow = [Falling("snowflake", null, p =>
                {
                    p.Rate = 16;
                    p.Speed = (0.7f, 1.1f);
                    p.Direction = 270;
                    p.Size = (0.08f, 0.17f);
                    // Slow flakes need a long life to get as far as the rain: 0.7 to 1.1 times 6
                    // gives 4.2 to 6.6, and the rain's 7 to 8 times 0.75 gives 5.25 to 6.
                    p.Lifetime = 6;
                    p.Sway = 0.3f;
                })],
        });

        List<GameObject> Pieces(string[] names) => [.. names.Select(room.Piece)];

        GameObject Falling(string piece, string? sound, Action<ParticleSystem> setUp)
        {
            // A child of the view, but placed by a point of the room, so the view's own position
            // doesn't shift it.
            GameObject sky = scene.Add(piece + "s", view);
            // Above the door's middle.
            sky.Position = room.GameObject.ToWorld(new Vector3(-3.75f, 3.9f, 0));
            sky.Add(new ParticleSystem
            {
                Sprite = room.Piece(piece).Need<SpriteRenderer>().Sprite,
                Area = new Vector2(4.4f, 0.4f),
                Space = Space.Local,
                StartsFull = true,
            }, setUp);
            // Snow passes null and stays silent.
            if (sound is not null)
            {
                sky.AddSound(scene.Sound(sound));
                sky.Add(new NearbySound { reach = room.Area.Width / 2, volume = 0.25f });
            }
            return sky;
        }
    }

    /// <summary>
    /// Out to one side, across to the other and back to the middle, so that the end meets the
    /// beginning without a jump.
    /// </summary>
    static Animation Drift(float way, float seconds) => new Animation("drift")
        .Move("", Axis.X, (0, 0), (seconds * 0.25f, way), (seconds * 0.75f, -way), (seconds, 0));
}
