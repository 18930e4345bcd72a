namespace Pao.Goos.Forest;

/// <summary>With a run-up bouncy flies over the ditch. He lands on the button that lets gooey through.</summary>
sealed class Forest07 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Ditch("ditch");
        level.Jumptrack("jump", isTwoWay: false);
        GameObject worm = level.Door("worm", staysOpen: true);
        level.Button("button-1", opens: worm);
        level.Riddle.When(JumptrackBuilding.RunUp("jump"), GooKind.Bouncy, (now, goo) => now.Move(goo, "button-1"));
    }
}
