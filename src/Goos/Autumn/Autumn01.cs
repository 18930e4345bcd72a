namespace Pao.Goos.Autumn;

/// <summary>Five heaps of leaves. Bouncy dives in: a hedgehog, a boot, a snail, a snore, and the button.</summary>
sealed class Autumn01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject geese = level.Door("geese", staysOpen: true);
        level.ButtonUnderHeap("button-1", "heap-5", opens: geese);
        foreach (string heap in new[] { "heap-1", "heap-2", "heap-3", "heap-4" }) level.Heap(heap);
        level.Heap("heap-6").look.HideWhatLiesBelow(); // the crystal
    }
}
