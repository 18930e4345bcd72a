namespace Pao.Goos;

/// <summary>A dial with four pictures. Each press turns it to the next. At the right one it switches its targets on, and stays.</summary>
public sealed class CasteBossRevoDoorScript : Component, ISignals
{
    public const int Places = 4;

    public int wantedID = 1;
    public List<GameObject> target = [];
    public Clip? turnSound, rightSound;

    /// <summary>From 1; 0 before the first press.</summary>
    public int CurID { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(target);

    public void Activate()
    {
        if (CurID == wantedID)
        {
            GameObject.PunchScale(0.1f, 0.5f);
            return;
        }
        CurID = CurID % Places + 1;
        GameObject.RotateBy(-360f / Places, 0.5f, Ease.OutBack);
        Sound.Play(CurID == wantedID ? rightSound : turnSound);
        if (CurID == wantedID) target.Send(Messages.Activate);
    }

    /// <summary>Only presses count.</summary>
    public void Deactivate()
    {
    }
}

public static class DialBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">The middle of the dial, which is a piece of the level's drawing.</param>
        /// <param name="button">What turns it.</param>
        /// <param name="door">Opens for good.</param>
        public void Dial(string mark, string button, GameObject door, int wanted)
        {
            string isRight = level.PlainDial(mark, button, door, wanted);
            level.Riddle.Open(door.Name, now => now.IsDone(isRight));
        }

        /// <summary>Returns what the riddle calls it when the dial shows the wanted picture.</summary>
        public string PlainDial(string mark, string button, GameObject target, int wanted)
        {
            GameObject dial = level.Thing("dial", mark);
            var script = dial.Add<CasteBossRevoDoorScript>(d => (d.wantedID, d.target, d.turnSound, d.rightSound) =
                (wanted, [target], level.Sound("dial"), level.Sound("dial-right")));
            level.PlainButton(button, dial);
            level.Riddle.AddSpot(level.Plan.AddSpot(button + " beside", level.Plan.Spot(button) + new Vector2(2.6f, 0)));
            level.Riddle.When(button, null, (now, _) => now.IsPressed(button, 2) || now.IsDone(At(wanted)) ? now : Turn(now));
            for (int i = 1; i <= CasteBossRevoDoorScript.Places; i++)
            {
                int place = i;
                level.Riddle.Sign(At(place), () => script.CurID == place);
            }
            return At(wanted);

            Situation Turn(Situation now)
            {
                for (int i = 1; i <= CasteBossRevoDoorScript.Places; i++)
                    if (now.IsDone(At(i))) return now.Undo(At(i)).Do(At(i % CasteBossRevoDoorScript.Places + 1));
                return now.Do(At(1));
            }

            string At(int place) => $"{mark} at {place}";
        }
    }
}
