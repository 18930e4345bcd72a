using Mox.Kaprio.Seasons;

namespace Pao.Rooms.Jetty;

/// <summary>The first and the last night of a year over the bay.</summary>
static class Fireworks
{
    /// <summary>Where each rocket bursts, in the drawing, and in which colour.</summary>
    static readonly (float X, float Y, Color Color)[] rockets =
        [(900, 190, new(255, 217, 120)), (1700, 130, new(245, 142, 108)), (2900, 210, new(169, 214, 196)), (3500, 140, new(174, 148, 194))];

    public static void Light(SceneBuilder scene, Artwork room)
    {
        GameObject show = scene.Add("fireworks", room.Piece("layer-sky"));
        show.IsActive = false;
        Sprite spark = scene.Sprite("jetty.svg", "spark");
        foreach ((int i, (float x, float y, Color color)) in rockets.Index())
        {
            GameObject rocket = scene.Add($"rocket {i + 1}", show);
            rocket.Position = room.Place(x, y);
            rocket.Add(new ParticleSystem
            {
                Sprite = spark,
                Color = color,
                Rate = 0,
                Burst = 70,
                Duration = 4.4f,
                StartDelay = 1.1f * i,
                Speed = (1, 5),
                Direction = (0, 360),
                Drag = 1.3f,
                Gravity = 0.7f,
                Lifetime = (1.3f, 2.2f),
                Size = (0.2f, 0.5f),
                SizeOverLife = [0.5f, 1, 0.6f],
                AlphaOverLife = [1, 1, 0],
            });
            rocket.Add(new ParticleSound { birthSoundAC = room.Sound("rocket") });
            rocket.Add(new NearbySound { playsByItself = false, volume = 1 });
        }
        room.Piece("layer-sky").Add(new TimedEventCallDuringEvent { _activeDuring = ETimedEvents.NewYear }, night =>
        {
            night.OnEventDate.Add(show, s => s.IsActive = true);
            night.OnNotEventDate.Add(show, s => s.IsActive = false);
        });
    }
}
