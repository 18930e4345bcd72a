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
        awake.Add(new AudioSource { Clip = level.Sound("dovre"), PlayOnAwake = true });
        level.Scene.Add(new TriggerOnAllDisabled
        {
            triggerObjects = [.. heaps.Select(heap => heap.look)],
            triggerTarget = geese,
            commandName = Messages.Activate,
            enableTarget = awake,
            disableTarget = level.Stage.Piece("dovre-asleep"),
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
