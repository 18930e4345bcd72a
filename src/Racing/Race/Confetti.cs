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
                p.Burst = 45;
                p.Rate = 30;
                p.Duration = 1.2f;
                p.Loops = false;
                p.Lifetime = (2, 3.4f);
                p.Speed = (7, 15);
                p.Direction = direction;
                p.Gravity = 5;
                p.Drag = 0.8f;
                p.Sway = 1;
                p.Size = (0.2f, 0.4f);
                p.Angle = (0, 360);
                p.Spin = (-260, 260);
                p.AlphaOverLife = [1, 1, 1, 0];
            });
        }
    }
}
