namespace Pao.Goos.Peak;

/// <summary>
/// Sticky needs her candle for the root door, and gooey puts it out by a touch. So he had better not be the one on the button.
/// </summary>
sealed class Hybrid08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("campfire");
        level.RootDoor("wheel", button: "button-1", heldBy: GooKind.Sturdy);
    }
}
