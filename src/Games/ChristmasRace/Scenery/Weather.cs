namespace Pao.Games.ChristmasRace;

/// <summary>Snow that falls over the road; the faster the ride, the more it whirls.</summary>
[Requires(typeof(ParticleSystem))]
public sealed class Weather : Component
{
    /// <summary>
    /// Before the viewer's nose, above the road, and far away: the place, the width of the sky there, flakes a second and their size.
    /// </summary>
    static readonly (Vector3 Place, float Width, float Rate, Spread Size, int Order)[] layers =
        [(new(0, 8.4f, -3), 14, 7, (0.1f, 0.2f), 96), (new(0, 11.5f, 6), 32, 16, (0.16f, 0.3f), 5),
            (new(0, 19, 40), 100, 26, (0.35f, 0.7f), -30)];

    /// <summary>Inactive, to be copied.</summary>
    public static GameObject[] Fall(SceneBuilder scene) => [.. layers.Select(layer =>
    {
        GameObject snow = scene.Add("snowfall");
        snow.IsActive = false;
        snow.LocalPosition = layer.Place;
        float fall = layer.Place.Y / 4;
        snow.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("things.svg", "flake"),
            SortingOrder = layer.Order,
            StartsFull = true,
            Rate = layer.Rate,
            Lifetime = 5,
            Speed = (fall * 0.8f, fall * 1.2f),
            Direction = (262, 278),
            Size = layer.Size,
            Area = new Vector2(layer.Width, 0.5f),
            Sway = fall / 2,
        });
        snow.Add<Weather>();
        return snow;
    })];

    protected override void Update() =>
        Need<ParticleSystem>().SimulationSpeed = 1 + Game.Instance!.forwardSpeed / Game.Instance.StartingSpeed;
}
