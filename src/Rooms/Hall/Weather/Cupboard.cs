/*
 * Builds the weather cupboard: its doors, their sounds, and four kinds of particles that can come
 * out. The CabinetWeatherController is made first with empty lists, and each AddWeather call then
 * appends one particle system and its sound. From then on a tap runs the controller, which picks
 * an entry and plays both.
 */
namespace Pao.Rooms.Hall;

/// <summary>Weather that nobody needs today is kept in a cupboard.</summary>
static class Cupboard
{
    /// <summary>
    /// Only opens: closes is null, so shutting is left to the other animation. The right door
    /// follows 0.06 s after the left, in both.
    /// </summary>
    static readonly Animation open = new Animation("open").Door("left-door", Axis.X, opens: 0, closes: null)
        .Door("right-door", Axis.X, opens: 0.06f, closes: null).Squash("", 0, 0.03f);

    static readonly Animation close = new Animation("close").Door("left-door", Axis.X, opens: null, closes: 0)
        .Door("right-door", Axis.X, opens: null, closes: 0.06f);

    /// <summary>Something in there would like to come out.</summary>
    static readonly Animation rumble = new Animation("rumble")
        .Rotate("", (0, 0), (7, 0), (7.06f, -0.7f), (7.14f, 0.7f), (7.22f, -0.6f), (7.3f, 0.5f), (7.4f, 0), (7.9f, 0), (7.96f, 0.6f),
            (8.04f, -0.5f), (8.14f, 0))
        .Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject cupboard = room.Piece("weather-cabinet");
        Animator doors = cupboard.AddDoors(rumble, open, close);
        var cabinet = cupboard.AddOnTap(new CabinetWeatherController
        {
            doorAnim = doors,
            openDoorSound = cupboard.AddSound(scene.Sound("cupboard-open")),
            closeDoorSound = cupboard.AddSound(scene.Sound("cupboard-close")),
        }, c => c.OnCabinetTap());
        // The order of these four calls is the order of the controller's lists. As it counts up
        // before it picks, the flakes come out first and the stars fourth.
        AddWeather("star", p =>
        {
            p.Rate = 18;
            p.Speed = (2, 9);
            p.Direction = (0, 80);
            // Negative, unlike the other three, so that stars float up and don't fall.
            p.Gravity = -0.2f;
            p.Drag = 0.9f;
            p.Size = (0.3f, 0.6f);
            p.Spin = (-90, 90);
        });
        AddWeather("flake", p =>
        {
            p.Rate = 60;
            p.Speed = (4, 12);
            p.Direction = (10, 75);
            p.Gravity = 1.5f;
            p.Drag = 1.1f;
            p.Size = (0.2f, 0.46f);
            p.Sway = 0.5f;
        });
        AddWeather("drop", p =>
        {
            p.Rate = 70;
            p.Speed = (4, 11);
            p.Direction = (30, 78);
            // By far the strongest pull, and no drag is set: drops come down fast, where flakes
            // and leaves are slowed and sway.
            p.Gravity = 8;
            p.Size = (0.22f, 0.42f);
        });
        AddWeather("leaf", p =>
        {
            p.Rate = 26;
            p.Speed = (5, 14);
            p.Direction = (-5, 55);
            p.Gravity = 1.1f;
            p.Drag = 0.9f;
            p.Size = (0.35f, 0.6f);
            p.Spin = (-200, 200);
            p.Sway = 0.9f;
        });

        // One name finds everything: "star" takes its picture from the piece "star", its sound
        // from "weather-star", and calls the new object "stars". The settings shared by all kinds
        // stand here, and setUp adds those of one kind.
        void AddWeather(string name, Action<ParticleSystem> setUp)
        {
            GameObject cloud = scene.Add(name + "s", cupboard);
            cloud.LocalPosition = new Vector3(0, 2.8f, 0);
            cabinet.weatherConditions.Add(cloud.Add(new ParticleSystem
            {
                Sprite = room.Piece(name).Need<SpriteRenderer>().Sprite,
                PlaysByItself = false,
                Lifetime = (2.5f, 4.5f),
                Area = new Vector2(1.6f, 3),
                SortingOrder = 1,
                SizeOverLife = [0.3f, 1, 1, 1, 1],
                AlphaOverLife = [1, 1, 1, 0],
            }, setUp));
            AudioSource sound = cloud.AddSound(scene.Sound("weather-" + name));
            // The weather lasts until the doors are shut, so its sound must go on until the
            // controller stops it.
            sound.Loop = true;
            // Added in the same call as the particles, which keeps both lists equally long and in
            // step.
            cabinet.weatherSounds.Add(sound);
        }
    }
}
