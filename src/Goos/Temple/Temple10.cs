namespace Pao.Goos.Temple;

/// <summary>Two rooms like mirror images, but for one hole. What you can't do here, your twin does there.</summary>
sealed class Temple10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Swappers("seat-left", "seat-right");
        GameObject left = level.Door("door-left", staysOpen: true), right = level.Door("door-right", staysOpen: true);
        level.Button("sun", left).targets.Add(right);
        level.Riddle.Open(right.Name, now => now.IsPressed("sun"));
        level.Riddle.Extras.UnionWith([left.Name, right.Name]); // one of them alone would help nobody
        foreach (string seat in (string[])["seat-left", "seat-right"]) // one can also get up again
            level.Riddle.AddSpot(level.Plan.AddSpot(seat + " beside", level.Plan.Spot(seat) - new Vector2(0, 4)));
    }
}
