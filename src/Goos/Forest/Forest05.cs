namespace Pao.Goos.Forest;

/// <summary>The worm stretches out again when nobody lies on the button. The second button, behind it, wakes both worms for good.</summary>
sealed class Forest05 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm"), last = level.Door("worm-2");
        level.Button("button-1", opens: worm);
        level.LastingButton("button-2", worm, last);
        level.Riddle.Extras.Add("worm-2"); // nobody bathes while the other one is still locked in
    }
}
