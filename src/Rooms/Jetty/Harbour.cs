namespace Pao.Rooms.Jetty;

/// <summary>What the ship fishes up with its anchor: somebody's boot, somebody's morning, and the plug of the sea.</summary>
static class Harbour
{
    static readonly Animation rock = new Animation("rock")
        .Rotate("", (0, 0), (1.2f, 1.3f), (3.6f, -1.3f), (4.8f, 0))
        .Move("", Axis.Y, (0, 0), (1.6f, -0.04f), (3.2f, 0.02f), (4.8f, 0))
        .Loop();

    static readonly Animation[] hauls =
    [
        new Animation("boot").Drop().Haul("boot")
            .Rotate("boot", (2.5f, 0), (2.7f, 14), (2.9f, -14), (3.1f, 14), (3.3f, -8), (3.5f, 0)),
        new Animation("clock").Drop().Haul("clock")
            .Rotate("clock", (2.5f, 0), (2.55f, 9), (2.6f, -9), (2.65f, 9), (2.7f, -9), (2.75f, 9), (2.8f, -9), (2.85f, 9), (2.9f, -9),
                (2.95f, 9), (3, -9), (3.1f, 0)),
        new Animation("plug").Drop().Haul("plug")
            .Show("whirl", (0, false), (2.4f, true), (4.2f, false))
            .Scale("whirl", (2.4f, 0.2f), (2.9f, 1.1f), (3.1f, 0.9f), (3.3f, 1.1f), (3.5f, 0.9f), (3.8f, 1.05f), (4.2f, 0.1f))
            .Move("", Axis.Y, (0, 0), (2.5f, 0), (3.9f, -0.34f, Ease.InOutSine), (4.25f, 0.1f, Ease.OutBack), (4.6f, 0))
            .Rotate("", (0, 0), (2.5f, 0), (3, -5), (3.9f, -8), (4.25f, 3), (4.6f, 0)),
    ];

    public static int Hauls => hauls.Length;

    public static void TeachShip(Animator ship)
    {
        ship.State("rest", rock);
        for (int i = 0; i < hauls.Length; i++)
        {
            ship.State(hauls[i].Name, hauls[i]).To("rest").Fade(0.3f);
            ship.FromAnyTo(hauls[i].Name).When(ShipAnchorController.AnchorDown).WhenEqual(ShipAnchorController.AnimNum, i).Fade(0.1f);
        }
    }

    static Animation Drop(this Animation animation) => animation
        .Show("chain", (0, false), (0.05f, true), (4.7f, false))
        .Scale("chain", Axis.Y, (0.05f, 0.1f), (0.5f, 0.55f, Ease.InQuad), (1.7f, 0.55f), (2.3f, 0.05f), (4.7f, 0.05f))
        .Move("anchor", Axis.Y, (0, 0), (0.5f, -1, Ease.InQuad), (1.7f, -1), (2.4f, 0, Ease.OutBack))
        .Show("anchor", (0, true), (0.5f, false), (1.7f, true))
        .At(0.5f, nameof(ShipAnchorController.PlaySplashSound))
        .Rotate("tug", (0, 0), (0.5f, 0), (0.75f, -4), (1.1f, 2), (1.5f, 0), (1.7f, -2), (2.4f, -2), (2.7f, 1), (3, 0))
        .Move("duck", Axis.Y, (0.5f, 0), (0.7f, -0.14f), (1, 0.04f), (1.3f, 0))
        .At(1.7f, nameof(ShipAnchorController.PlayAnchorUpSound));

    /// <summary>Up it comes, is looked at, and falls back.</summary>
    static Animation Haul(this Animation animation, string thing) => animation
        .Show(thing, (0, false), (1.75f, true), (4.25f, false))
        .Move(thing, Axis.Y, (1.75f, -0.9f), (2.4f, -0.1f, Ease.OutBack), (3.8f, -0.15f), (4.2f, -1, Ease.InQuad))
        .Scale(thing, (1.75f, 0.8f), (2.4f, 1.6f, Ease.OutBack), (3.8f, 1.6f), (4.2f, 1))
        .At(2.45f, nameof(ShipAnchorController.PlayEffectSound))
        .At(4.2f, nameof(ShipAnchorController.PlaySplashSound))
        .At(4.7f, nameof(ShipAnchorController.ResetAnchorButton));
}
