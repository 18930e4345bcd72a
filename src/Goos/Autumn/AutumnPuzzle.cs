namespace Pao.Goos.Autumn;

/// <summary>Leaves cover a whole picture. Bouncy rubs it free like a scratch card. Who is asleep there?</summary>
sealed class AutumnPuzzle : Level
{
    const int Heaps = 6;

    public override void Build(LevelBuilder level)
    {
        GameObject geese = level.Door("geese", staysOpen: true);
        LeavesOnButton[] heaps = [.. Enumerable.Range(1, Heaps).Select(i => level.Heap($"heap-{i}"))];
        foreach ((int i, LeavesOnButton heap) in heaps.Index())
        {
            heap.look.LocalScale *= 1.85f;
            heap.look.LocalAngle = 50 * i; // no two heaps look alike
        }
        GameObject awake = level.Stage.Piece("dovre-awake");
        awake.Add<AudioSource>(yawn => (yawn.Clip, yawn.PlayOnAwake) = (level.Sound("dovre"), true));
        level.Scene.Add<TriggerOnAllDisabled>(all =>
        {
            (all.triggerObjects, all.triggerTarget, all.commandName) = ([.. heaps.Select(heap => heap.look)], geese, Messages.Activate);
            (all.enableTarget, all.disableTarget) = (awake, level.Stage.Piece("dovre-asleep"));
        });

        // A thinking child rubs them in pairs.
        for (int i = 0; i < Heaps; i++)
        {
            LeavesOnButton heap = heaps[i];
            string scattered = Scattered(i), before = Scattered(Math.Max(0, i - 1));
            bool isFirst = i % 2 == 0;
            level.Riddle.When(heap.GameObject.Name, GooKind.Bouncy, (now, _) => isFirst || now.IsDone(before) ? now.Do(scattered) : now);
            level.Riddle.Sign(scattered, () => heap.IsScattered);
        }
        level.Riddle.Open("geese", now => Enumerable.Range(0, Heaps).All(i => now.IsDone(Scattered(i))));
    }

    static string Scattered(int heap) => $"heap {heap} scattered";
}
