namespace Pao.Goos.Peak;

/// <summary>
/// Sticky needs her candle for the root door, and gooey, who sits before it in his puddle, puts it out by a touch. Lead him away first.
/// </summary>
sealed class Hybrid08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("campfire");
        level.RootDoor("wheel", button: "button-1");
    }
}
