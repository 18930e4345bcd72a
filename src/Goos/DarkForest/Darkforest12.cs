namespace Pao.Goos.DarkForest;

/// <summary>Two teapots steam across two paths. A button calms the left one and wakes the right one.</summary>
sealed class Darkforest12 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject left = level.SteamMachine("left"), right = level.SteamMachine("right", isCalm: true), wakesRight = level.Waking(right);
        foreach (string button in (string[])["button-1", "button-2"]) level.Button(button, opens: left).targets.Add(wakesRight);
        level.Riddle.Open("right", now => !now.IsOpen("left"));
        // Where one can wait beside a button.
        level.Riddle.AddSpot("flower-1");
        level.Riddle.AddSpot("flower-2");
    }
}
