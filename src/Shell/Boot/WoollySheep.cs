namespace Pao.Shell.Boot;

/// <summary>A sheep drops in. It is so woolly that nothing else fits on the screen, and it has all the time in the world.</summary>
static class WoollySheep
{
    public static void Build(SceneBuilder scene, GameObject parent)
    {
        GameObject stage = LoadingStage.Build(scene, "Woolly sheep", parent);
        Artwork sheep = scene.Draw("sheep.svg", stage);
        sheep.LocalPosition = new Vector3(0, -1.5f, 0);
        sheep.LocalScale = new Vector3(1.08f);
        LoadingStage.AddScreen<MultisceneLoadingScreen>(stage, DropIn(scene.Sound("sheep-lands")), Chew(),
            HopAway(scene.Sound("sheep-hops")));
    }

    static Animation DropIn(Clip landing) => new Animation("drop in")
        .Move("sheep", Axis.Y, (0, 16.5f), (0.4f, 0, Ease.InQuad))
        .Scale("sheep", Axis.Y, (0, 1.06f), (0.4f, 1.06f), (0.47f, 0.92f), (0.58f, 1.04f), (0.68f, 1))
        .Scale("sheep", Axis.X, (0, 0.97f), (0.4f, 0.97f), (0.47f, 1.05f), (0.58f, 1), (0.68f, 1))
        .Rotate("ear-1", (0, -60), (0.4f, -60), (0.5f, 50), (0.68f, 0))
        .Rotate("ear-2", (0, 60), (0.4f, 60), (0.5f, -50), (0.68f, 0))
        .Move("head", Axis.Y, (0, 0.3f), (0.4f, 0.3f), (0.48f, -0.5f), (0.6f, 0.1f), (0.68f, 0))
        .Move("bird", Axis.Y, (0, 1.2f), (0.42f, 1.2f), (0.6f, 0, Ease.InQuad))
        .At(0, nameof(AudioSource.PlayOneShot), landing);

    static Animation Chew() => new Animation("chew")
        .Move("mouth", (0, 0, 0), (0.15f, 0.16f, -0.08f), (0.3f, 0, -0.16f), (0.45f, -0.16f, -0.06f), (0.6f, 0, 0),
            (0.75f, 0.16f, -0.08f), (0.9f, 0, -0.16f), (1.05f, -0.16f, -0.06f), (1.2f, 0, 0), (2.4f, 0, 0))
        .Rotate("poppy", (0, 0), (0.15f, 14), (0.3f, -6), (0.45f, 14), (0.6f, 0), (0.75f, 14), (0.9f, -6), (1.05f, 14), (1.2f, 0),
            (2.4f, 0))
        .Move("pupils", (0, 0, 0), (1.3f, 0, 0), (1.4f, 0.2f, 0.12f), (2, 0.2f, 0.12f), (2.1f, 0, 0), (2.4f, 0, 0))
        .Swap("eyes-open", "eyes-shut", 0.7f, 0.82f)
        .Rotate("ear-2", (0, 0), (1.5f, 0), (1.58f, 22), (1.66f, -8), (1.74f, 14), (1.85f, 0), (2.4f, 0))
        .Move("bird", Axis.Y, (0, 0), (1.4f, 0), (1.52f, 0.35f, Ease.OutSine), (1.64f, 0, Ease.InSine), (1.76f, 0.25f, Ease.OutSine),
            (1.88f, 0, Ease.InSine), (2.4f, 0))
        .Scale("wool", Axis.Y, (0, 1), (0.6f, 1.012f), (1.2f, 1), (1.8f, 1.012f), (2.4f, 1));

    static Animation HopAway(Clip hop) => new Animation("hop away")
        .Scale("sheep", Axis.Y, (0, 1), (0.16f, 0.92f), (0.3f, 1.08f), (0.7f, 1.08f))
        .Scale("sheep", Axis.X, (0, 1), (0.16f, 1.05f), (0.3f, 0.97f), (0.7f, 0.97f))
        .Move("sheep", Axis.Y, (0, 0), (0.16f, 0), (0.7f, 17.5f, Ease.InSine))
        .Rotate("ear-1", (0, 0), (0.2f, 50), (0.4f, -30))
        .Rotate("ear-2", (0, 0), (0.2f, -50), (0.4f, 30))
        .Rotate("leg-1", (0, 0), (0.3f, -12), (0.45f, 14), (0.6f, -14), (0.7f, 8))
        .Rotate("leg-2", (0, 0), (0.3f, 14), (0.45f, -12), (0.6f, 14), (0.7f, -8))
        .Rotate("leg-3", (0, 0), (0.3f, -14), (0.45f, 12), (0.6f, -14), (0.7f, 8))
        .Rotate("leg-4", (0, 0), (0.3f, 12), (0.45f, -14), (0.6f, 12), (0.7f, -8))
        .At(0.12f, nameof(AudioSource.PlayOneShot), hop);
}
