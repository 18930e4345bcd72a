namespace Pao.Goos;

/// <summary>Leaves that hang into the picture from both sides, once the goos are in the middle of the forest.</summary>
static class SideStripeScript
{
    const string World = "forest", Edge = "forest_00";

    static readonly string drawing = AppFiles.PathOf("Goos", "Frame", "leaves.svg");

    public static bool IsShownIn(string level) => level.StartsWith(World, StringComparison.Ordinal) && level != Edge;

    public static void Build(SceneBuilder scene, GameKit kit)
    {
        Artwork leaves = scene.Draw(drawing, kit.GameObject);
        leaves.GameObject.SiblingIndex = 0;
        leaves.GameObject.Add(new LevelEndObjectDisabled
        {
            disabledByDefault = LevelLoadAnimation.loading,
        }); // the hedges leave them behind
        foreach (GameObject stripe in leaves.GameObject.Children) stripe.Add(new Sway { Degrees = 1, Seconds = 5 });
    }
}
