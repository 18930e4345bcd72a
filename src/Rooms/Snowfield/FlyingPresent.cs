using Pao.Games.PresentRunner;

namespace Pao.Rooms.Snowfield;

/// <summary>A present that takes its bow for wings. Whoever touches it may run after the others.</summary>
static class FlyingPresent
{
    static readonly Animation flutter = new Animation("flutter")
        .Rotate("flying-present-left", (0, -24), (0.12f, 28), (0.24f, -24))
        .Rotate("flying-present-right", (0, 24), (0.12f, -28), (0.24f, 24))
        .Move("", Axis.Y, (0, 0), (0.96f, 0.2f), (1.92f, 0)).Rotate("", (0, -4), (0.96f, 4), (1.92f, -4));

    public static void Add(Artwork room)
    {
        room.Alive("flying-present", flutter);
        room.Piece("flying-present").Opens<PresentRunnerScene>();
    }
}
