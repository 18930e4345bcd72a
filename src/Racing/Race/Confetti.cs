namespace Pao.Racing;

/// <summary>From both lower corners of the picture, as soon as the goal is passed.</summary>
static class Confetti
{
    static readonly Vector2 corner = new(9.4f, -3.2f);

    /// <param name="sheet">What lies over the race.</param>
    public static GameObject Prepare(SceneBuilder scene, GameObject sheet, Clip fanfare)
    {
        GameObject feast = scene.Add("confetti", sheet);
        feast.IsActive = false;
        feast.Add<AudioSource>(a => (a.Clip, a.PlayOnAwake) = (fanfare, true));
        Throw(-corner.X, (52, 78));
        Throw(corner.X, (102, 128));
        return feast;

        void Throw(float x, Spread direction)
        {
            GameObject place = scene.Add("cannon", feast);
            place.LocalPosition = new Vector3(x, corner.Y, 0);
            place.Add<ParticleSystem>(p =>
            {
                (p.Sprite, p.Colors, p.SortingOrder) = (scene.Sprite("Track/air.svg", "scrap"), Air.Confetti, 20);
                (p.Burst, p.Rate, p.Duration, p.Loops, p.Lifetime) = (45, 30, 1.2f, false, (2, 3.4f));
                (p.Speed, p.Direction, p.Gravity, p.Drag, p.Sway) = ((7, 15), direction, 5, 0.8f, 1);
                (p.Size, p.Angle, p.Spin, p.AlphaOverLife) = ((0.2f, 0.4f), (0, 360), (-260, 260), [1, 1, 1, 0]);
            });
        }
    }
}
