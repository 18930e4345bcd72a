namespace Pao.Goos;

/// <summary>A heap of leaves. It rustles for everybody, and the bouncy goo scatters it at once.</summary>
public sealed class LeavesOnButton : Component
{
    const float Away = 0.5f;

    public int leafAmount = 26;
    public ParticleSystem leaves = null!;
    public GameObject look = null!;
    public Clip? rustle;

    /// <summary>What lies under it, if it is a button.</summary>
    public TriggerScript2? button;

    public bool IsScattered { get; private set; }

    protected override void Start() => button?.LeafEnter();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsScattered || other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == "BouncyGoo") Scatter();
        else Rustle();
    }

    public void Rustle()
    {
        if (IsScattered) return;
        Sound.Play(rustle);
        look.ShakeRotation(10, 0.6f);
    }

    void Scatter()
    {
        IsScattered = true;
        Sound.Play(rustle);
        leaves.Emit(leafAmount);
        look.ScaleTo(1.5f * look.LocalScale, Away, Ease.OutCubic);
        look.FadeTo(0, Away, Ease.OutQuad);
        button?.LeafExit();
        CallLater(nameof(ClearAway), Away);
    }

    void ClearAway() => look.IsActive = false;
}

public static class HeapBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle around whatever hides there.</param>
        public LeavesOnButton Heap(string mark, TriggerScript2? button = null)
        {
            GameObject heap = level.Thing("heap", mark);
            level.Area(heap);
            var script = heap.Add<LeavesOnButton>(h => (h.button, h.look, h.leaves, h.rustle) =
                (button, heap.Children[0], level.Crumbs(heap, "leaf"), level.Sound("leaf")));
            heap.Children[0].OnTap(script, h => h.Rustle());
            return script;
        }

        /// <summary>A button that nobody sees before the bouncy goo has been there.</summary>
        public TriggerScript2 ButtonUnderHeap(string mark, string heap, GameObject opens)
        {
            string scattered = heap + " scattered";
            level.Riddle.When(mark, "BouncyGoo", (now, _) => now.Do(scattered));
            TriggerScript2 button = level.Button(mark, opens, needs: scattered);
            LeavesOnButton leaves = level.Heap(heap, button);
            level.Riddle.Sign(scattered, () => leaves.IsScattered);
            return button;
        }
    }
}
