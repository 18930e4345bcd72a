namespace Pao.Rooms.Playground;

/// <summary>A box with a lid for a mouth. Its rim stays where it is: there are toys in it.</summary>
static class Box
{
    public static readonly Animation Shoot = new Animation(nameof(ItemsFromBox.BoxAnimTrigger.Shoot))
        .Rotate("box-lid", (0, 0), (0.06f, 12, Ease.OutQuad), (0.3f, -4), (0.5f, 3), (0.7f, 0))
        .Squash("box-lid", 0, 0.2f)
        .Squash("box-front", 0, 0.06f)
        .Scale("box-eyes", (0, 1), (0.08f, 1.35f), (0.5f, 1.3f), (0.7f, 1));

    /// <summary>Well chewed.</summary>
    public static readonly Animation Swallow = new Animation(nameof(ItemsFromBox.BoxAnimTrigger.Swallow))
        .Scale("box-lid", Axis.Y, (0, 1), (0.1f, 0.06f, Ease.InQuad), (0.25f, 0.35f), (0.4f, 0.06f), (0.55f, 0.35f), (0.7f, 0.06f),
            (1, 0.06f), (1.25f, 1.08f, Ease.OutBack), (1.4f, 1))
        .Scale("box-front", Axis.X, (0.1f, 1), (0.25f, 1.05f), (0.4f, 1), (0.55f, 1.05f), (0.7f, 1), (0.9f, 1.07f), (1.1f, 1))
        .Scale("box-eyes", Axis.Y, (0, 1), (0.12f, 0.15f), (1, 0.15f), (1.15f, 1.15f), (1.4f, 1));

    /// <summary>Somebody wants to come out.</summary>
    public static readonly Animation Shake = new Animation(nameof(ItemsFromBox.BoxAnimTrigger.Shake))
        .Rotate("box-front", (0, 0), (0.08f, 2), (0.2f, -2), (0.32f, 2), (0.44f, -2), (0.56f, 1), (0.7f, 0))
        .Scale("box-lid", Axis.Y, (0, 1), (0.1f, 0.7f), (0.22f, 1.05f), (0.34f, 0.7f), (0.46f, 1.05f), (0.58f, 0.85f), (0.72f, 1))
        .Move("box-eyes", Axis.X, (0, 0), (0.2f, 0.08f), (0.45f, -0.08f), (0.7f, 0));

    /// <summary>The empty toy box looks down into itself.</summary>
    public static readonly Animation Empty = new Animation(nameof(ItemsFromBox.BoxAnimTrigger.Empty))
        .Rotate("box-lid", (0, 0), (0.15f, 8), (0.4f, -8), (0.65f, 5), (0.9f, 0))
        .Move("box-eyes", (0, 0, 0), (0.15f, 0, 0.22f), (0.4f, -0.14f, 0.2f), (0.7f, 0.14f, 0.2f), (0.95f, 0, 0))
        .Rotate("box-front", (0, 0), (0.4f, -1.5f), (0.7f, 1.5f), (0.95f, 0));
}
