namespace Pao.Goos.DarkAutumn;

/// <summary>Hot air carries you from chimney to chimney. Each damper turns all draughts round.</summary>
sealed class Autumn34 : Level
{
    const float Width = 4;

    public override void Build(LevelBuilder level)
    {
        GameObject first = level.Conveyor("draught-1", Width, IsDamped);
        GameObject second = level.Conveyor("draught-2", Width, now => !IsDamped(now));
        GameObject third = level.Conveyor("draught-3", Width, IsDamped);
        second.Need<ConveyorScript>().isReverse = false;
        foreach (GameObject draught in new[] { first, second, third })
        {
            level.Light(draught, 8);
            draught.Need<ConveyorScript>().isGale = true;
        }
        foreach (string damper in new[] { "damper-1", "damper-2" })
            level.PlainButton(damper, first).targets.AddRange([second, third]);
        level.Riddle.AddSpot("rest");
        // Who is left behind finds help: against the usual wind a bather gets back to the second damper.
        level.Riddle.When("mouth", null, (now, goo) => IsDamped(now) ? now.Move(goo, "rest") : now);
        level.Riddle.Stroke("mouth", level.Plan.Spot("rest"));
        level.Riddle.Extras.Add("draught-3 stream");
    }

    static bool IsDamped(Situation now) => now.IsPressed("damper-1") || now.IsPressed("damper-2");
}
