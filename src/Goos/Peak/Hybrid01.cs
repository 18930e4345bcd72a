namespace Pao.Goos.Peak;

/// <summary>Bouncy flies over the chasm and lies down in a mussel. Swapped with sturdy, he can fly again.</summary>
sealed class Hybrid01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Ditch("chasm");
        level.Jumptrack("jump");
        level.Swappers("mussel-a", "mussel-b");
    }
}
