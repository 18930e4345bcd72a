/*
 * Builds a heap of leaves, alone or over a button. The heap counts as one leaf on its button from
 * Start until the bouncy goo scatters it. For the riddle the same is a deed, done at the button's
 * mark, that the opening needs.
 */
namespace Pao.Goos;

public static class HeapBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle around whatever hides there.</param>
        public LeavesOnButton Heap(string mark, TriggerScript2? button = null)
        {
            GameObject heap = level.Thing("heap", mark);
            heap.Tag = "Leaf";
            Collider2D area = level.Area(heap);
            var script = heap.Add(new LeavesOnButton
            {
                button = button,
                area = area,
                look = heap.Children[0],
                leaves = level.Crumbs(heap, "leaf"),
                rustle = level.Sound("leaf"),
            });
            // A tap shakes the heap but does not scatter it.
            heap.Children[0].OnTap(script, h => h.Rustle());
            return script;
        }

        /// <summary>A button that nobody sees before the bouncy goo has been there.</summary>
        public TriggerScript2 ButtonUnderHeap(string mark, string heap, GameObject opens)
        {
            string scattered = heap + " scattered";
            level.Riddle.When(mark, GooKind.Bouncy, (now, _) => now.Do(scattered));
            TriggerScript2 button = level.Button(mark, opens, needs: scattered);
            // The button must be built first, because the heap's script holds it and reports to
            // it.
            LeavesOnButton leaves = level.Heap(heap, button);
            level.Riddle.Sign(scattered, () => leaves.IsScattered);
            return button;
        }
    }
}
