namespace Pao.Rooms.LivingRoom;

/// <summary>Who heats the stove is very small and has a cold.</summary>
static class Stove
{
    public static readonly Animation Burn = new Animation("burn")
        .Scale("stove-fire", Axis.Y, (0, 1), (0.13f, 1.2f), (0.3f, 0.85f), (0.42f, 1.1f), (0.6f, 0.8f), (0.75f, 1.25f), (0.95f, 0.95f),
            (1.1f, 1.1f), (1.3f, 1))
        .Loop();

    public static readonly Animation Open = new Animation("open")
        .Door("stove-door", Axis.X, opens: 0, closes: 5.4f)
        .Sound(0, "stove-open").Sound(2, "dragon-yawn").Sound(5.6f, "stove-close")
        .Squash("dragon", 0.35f, 0.2f)
        .Rotate("dragon-head", (0.5f, 0), (0.8f, 12), (1.3f, -10), (1.9f, 0), (2.3f, 9), (3.1f, 9), (3.5f, 0))
        .Scale("dragon-eyes", Axis.Y, (2, 1), (2.2f, 0.15f), (3.1f, 0.15f), (3.3f, 1))
        .Yawn(2, 3.2f)
        .Show("dragon-flame", (0, false), (2.5f, true), (3.3f, false))
        .Scale("dragon-flame", (2.5f, 0.1f), (2.75f, 0.55f, Ease.OutBack), (3, 0.45f), (3.3f, 0.05f));

    public static readonly Animation Sneeze = new Animation("sneeze")
        .Door("stove-door", Axis.X, opens: null, closes: 3)
        .Sound(0, "dragon-sneeze").Sound(3.2f, "stove-close")
        .Yawn(0, 1.6f)
        .Rotate("dragon-head", (0, 0), (0.45f, 16), (0.55f, -12), (1.5f, -6), (1.9f, 0))
        .Scale("dragon", Axis.Y, (0, 1), (0.45f, 1.18f), (0.55f, 0.8f), (0.8f, 1.05f), (1, 1))
        .Show("dragon-flame", (0, false), (0.5f, true), (1.5f, false))
        .Scale("dragon-flame", (0.5f, 0.2f), (0.65f, 1.9f, Ease.OutBack), (1.2f, 1.6f), (1.5f, 0.1f))
        .Rotate("stove-boot-1", (0.5f, 0), (0.6f, -16), (0.85f, 0)).Rotate("stove-boot-2", (0.5f, 0), (0.6f, 16), (0.85f, 0))
        .Move("stove-body", Axis.Y, (0.5f, 0), (0.6f, 0.16f, Ease.OutQuad), (0.8f, 0, Ease.InQuad));

    public static readonly Animation Close = new Animation("close")
        .Door("stove-door", Axis.X, opens: null, closes: 0).Sound(0.1f, "stove-close");

    static Animation Yawn(this Animation animation, float from, float to) => animation
        .Swap("dragon-smile", "dragon-oh", from, to)
        .Scale("dragon-oh", (from, 0.4f), (from + 0.3f, 1.3f), (to - 0.2f, 1.2f), (to, 0.4f));
}
