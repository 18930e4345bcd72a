namespace Pao.Racing;

/// <summary>What falls from the sky on some days, or rises to it.</summary>
/// <param name="Picture">A piece of "Track/air.svg".</param>
public sealed record Weather(string Picture, Action<ParticleSystem> SetUp)
{
    public static Weather Feathers { get; } =
        new("feather", p => p.Fall(rate: 9, speed: 1, gravity: 0.1f, sway: 1.2f, size: (0.3f, 0.6f)));

    public static Weather Crumbs { get; } =
        new("crumb", p => p.Fall(rate: 30, speed: 5, gravity: 3, sway: 0, size: (0.08f, 0.2f)));

    public static Weather Bubbles { get; } =
        new("bubble", p => p.Fall(rate: 9, speed: 0.8f, gravity: -0.1f, sway: 0.8f, size: (0.25f, 0.7f)));

    public static Weather Drips { get; } =
        new("drop", p => p.Fall(rate: 7, speed: 2, gravity: 7, sway: 0, size: (0.25f, 0.45f)));

    public static Weather Comets { get; } = new("comet", p =>
    {
        p.Fall(rate: 0.7f, speed: 9, gravity: 0, sway: 0, size: (0.9f, 1.5f));
        p.Direction = -24;
        p.Angle = -24;
        p.Spin = 0;
        p.Lifetime = 1.6f;
        p.AlphaOverLife = [0, 1, 1, 0];
        p.SortingOrder = PaintOrders.Sky + 1;
    });
}
