namespace Pao.Games.Climbing;

/// <summary>The foot of the tree.</summary>
static class Meadow
{
    /// <summary>The roots cover the trunk's lower end.</summary>
    const int Order = -3;

    static readonly Animation peep = new Animation("peep").Sound(0, "door").Sound(0.35f, "mouse")
        .Scale("door-leaf", Axis.X, (0, 1), (0.25f, 0.12f, Ease.OutBack), (1.5f, 0.12f), (1.7f, 1, Ease.InQuad))
        .Move("mouse", Axis.Y, (0.2f, 0), (0.4f, 0.14f), (0.6f, 0), (0.8f, 0.14f), (1, 0))
        .Rotate("mouse", (0.2f, 0), (0.5f, 8), (0.8f, -8), (1.1f, 0));

    public static void Furnish(SceneBuilder scene, Artwork ground)
    {
        ground.GameObject.PutAt(Order);
        ground.Prop("root-door", null, peep);
        scene.Friend("dovre", 480, 985);
    }
}
