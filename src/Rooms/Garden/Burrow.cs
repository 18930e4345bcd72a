namespace Pao.Rooms.Garden;

/// <summary>The gate to a large green world: one sees a road, a tower and a bath far away, and two who can't keep still.</summary>
static class Burrow
{
    public static readonly Animation Peep = new Animation("peep")
        .Sound(1.2f, "giggle-1").Sound(5.4f, "giggle-2")
        .Scale("peeper-1", Axis.Y, (0, 0), (1, 0), (1.25f, 1, Ease.OutBack), (3, 1), (3.2f, 0), (9, 0))
        .Scale("peeper-2", Axis.Y, (0, 0), (5, 0), (5.3f, 1, Ease.OutBack), (7.4f, 1), (7.6f, 0), (9, 0))
        .Rotate("peeper-1", (1.2f, 0), (1.4f, 8), (1.6f, -8), (1.8f, 0))
        .Scale("burrow-flag", Axis.X, (0, 1), (1.5f, 0.86f), (3, 1), (4.5f, 0.86f), (6, 1), (7.5f, 0.86f), (9, 1))
        .Loop();

    public static readonly Animation Giggle = new Animation("giggle")
        .Sound(0, "giggle-1").Sound(0.12f, "giggle-2")
        .Scale("peeper-1", Axis.Y, (0, 1), (0.12f, 1.2f), (0.24f, 0.9f), (0.36f, 1.2f), (0.5f, 1))
        .Scale("peeper-2", Axis.Y, (0, 1.2f), (0.12f, 0.9f), (0.24f, 1.2f), (0.36f, 0.9f), (0.5f, 1))
        .Scale("", Axis.X, (0, 1), (0.1f, 1.08f), (0.2f, 0.96f), (0.3f, 1.06f), (0.5f, 1));
}
