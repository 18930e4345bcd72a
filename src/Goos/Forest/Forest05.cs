namespace Pao.Goos.Forest;

/// <summary>The worm stretches out again when nobody lies on the button. The second button, behind it, wakes it for good.</summary>
sealed class Forest05 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm"), last = level.Door("worm-2", staysOpen: true);
        level.Button("button-1", opens: worm);
        TriggerScript2 second = level.Button("button-2", opens: last);
        second.targets.Add(worm);
        second.targets.Add(level.Scene.Add<Awake>(a => a.door = worm.Need<DoorScript2>()).GameObject);
        level.Riddle.Extras.Add("worm-2"); // nobody bathes while the other one is still locked in
        level.Riddle.Open("worm", now => now.IsDone(Riddle.OpenedFor("worm-2")));
    }

    sealed class Awake : Component
    {
        public DoorScript2 door = null!;

        public void Activate() => door.isOneUseOnly = true;

        public void Deactivate() { }
    }
}
