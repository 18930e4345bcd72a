namespace Pao.Goos.DarkForest;

/// <summary>
/// Two teapots steam across two paths. A button calms the first and wakes the second. Behind it another button sings
/// the first one to sleep.
/// </summary>
sealed class Darkforest12 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject first = level.SteamMachine("first"), second = level.SteamMachine("second", isCalm: true);
        level.Button("button-1", opens: first).targets.Add(level.Waking(second));
        level.LastingButton("button-2", first);
        level.Riddle.Open("second", now => !now.IsPressed("button-1"));
        level.Riddle.Extras.Add("second"); // nobody bathes while the other one is still outside
    }
}
