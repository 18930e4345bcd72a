namespace Pao.Goos.DarkAutumn;

/// <summary>Eldur sneezes sparks down the lane. Gooey goes first, as the umbrella, and presses the lid under Eldur's nose.</summary>
sealed class Autumn18 : Level
{
    const string Lid = "button-1", Lane = "lane", Gate = "gate";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject end = level.Scene.Add("end of the lane");
        end.Position = new Vector3(level.Plan.Spot("aim"), 0);
        FlameThrowerScript eldur = level.Sneezer("eldur", at: end);
        GameObject gate = level.Door(Gate, staysOpen: true);
        level.Button(Lid, opens: gate);
        // So much applause! He forgets to sneeze.
        gate.Add(new ConverterScript { target = eldur.GameObject, activationTo = Messages.Deactivate });
        level.Riddle.AddGate(Lane, letsThrough: GooKind.Gooey);
        level.Riddle.Open(Lane, now => now.IsOpen(Gate));
        level.Riddle.Extras.UnionWith([Lane, Gate]); // the gate keeps gooey out of the bath until he has helped
    }
}
