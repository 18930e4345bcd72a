namespace Pao.Goos.Beach;

/// <summary>A mussel is the doormat. Gooey steps on it: swapped! Sturdy stands in the door, and he slips out of her cage.</summary>
sealed class Beach01 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("mussel-a", "mussel-b");
        level.Pushover("tower", "castle", surprise: "crab-awake");

        // The mussel fills the doorway: there is no way past it.
        level.Riddle.AddGate("doorway");
        level.Riddle.When("doorstep", null, (now, goo) => now.Move(goo, "mussel-a").Swap("mussel-a", "mussel-b"));
        level.Riddle.Stroke("doorstep", level.Plan.Spot("mussel-a"));
        level.Riddle.Extras.UnionWith(["doorway", "tower"]);
    }
}
