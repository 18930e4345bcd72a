namespace Pao.Goos.Peak;

/// <summary>
/// Bouncy flies over the chasm and lands in a mussel. Swapped! Sturdy is over there, and he creeps out of her hut to fly again.
/// </summary>
sealed class Hybrid01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Ditch("chasm");
        level.Jumptrack("jump", isTwoWay: false);
        level.Swappers("mussel-a", "mussel-b");
        level.Riddle.When(JumptrackBuilding.RunUp("jump"), GooKind.Bouncy,
            (now, goo) => now.Move(goo, "mussel-b").Swap("mussel-a", "mussel-b"));
    }
}
