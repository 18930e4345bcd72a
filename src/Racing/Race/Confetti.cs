/*
 * Builds the feast as one sleeping object that holds the fanfare and two cannons, and returns it
 * for the caller to switch on. Both cannons share their settings and differ only in side and
 * direction.
 */
namespace Pao.Racing;

/// <summary>From both lower corners of the picture, as soon as the goal is passed.</summary>
static class Confetti
{
    static readonly Vector2 corner = new(9.4f, -3.2f);

    /// <param name="sheet">What lies over the race.</param>
    public static GameObject Prepare(SceneBuilder scene, GameObject sheet, Clip fanfare)
    {
        GameObject feast = scene.Add("confetti", sheet);
        // Put to sleep before the sound is added, since PlayOnAwake would otherwise start the
        // fanfare during the building.
        feast.IsActive = false;
        feast.Add(new AudioSource { Clip = fanfare, PlayOnAwake = true });
        // The angles mirror each other around 90, so both throw up and inwards: 180 - 78 = 102 and
        // 180 - 52 = 128.
        Throw(-corner.X, (52, 78));
        Throw(corner.X, (102, 128));
        return feast;

        void Throw(float x, Spread direction)
        {
            GameObject place = scene.Add("cannon", feast);
            place.LocalPosition = new Vector3(x, corner.Y, 0);
            place.Add(new ParticleSystem
            {
                Sprite = scene.Sprite("Track/air.svg", "scrap"),
                Colors = Air.Confetti,
                SortingOrder = 20,
                Burst = 45,
                Rate = 30,
                Duration = 1.2f,
                Loops = false,
                Lifetime = (2, 3.4f),
                Speed = (7, 15),
                Direction = direction,
                Gravity = 5,
                Drag = 0.8f,
                Sway = 1,
                Size = (0.2f, 0.4f),
                Angle = (0, 360),
                Spin = (-260, 260),
                AlphaOverLife = [1, 1, 1, 0],
            });
        }
    }
}
