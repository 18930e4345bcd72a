namespace Pao.Goos;

public static class DialBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">The middle of the dial, which is a piece of the level's drawing.</param>
        /// <param name="button">What turns it.</param>
        /// <param name="door">Opens for good, and the dial is a toy from then on.</param>
        public void Dial(string mark, string button, GameObject door, int wanted)
        {
            string isRight = level.PlainDial(mark, button, door, wanted, staysThere: false);
            level.Riddle.Open(door.Name, now => now.IsDone(isRight));
        }

        /// <summary>Returns what the riddle calls it when the dial shows the wanted picture.</summary>
        public string PlainDial(string mark, string button, GameObject target, int wanted, bool staysThere = true)
        {
            GameObject dial = level.Thing("dial", mark);
            var script = dial.Add(new CasteBossRevoDoorScript
            {
                wantedID = wanted,
                staysThere = staysThere,
                target = [target],
                turnSound = level.Sound("dial"),
                rightSound = level.Sound("dial-right"),
            });
            level.PlainButton(button, dial);
            level.Riddle.AddSpot(level.Plan.AddSpot(button + " beside", level.Plan.Spot(button) + new Vector2(2.6f, 0)));
            level.Riddle.When(button, null, (now, _) => now.IsPressed(button, 2) || staysThere && now.IsDone(At(wanted)) ? now : Turn(now));
            for (int i = 1; i <= CasteBossRevoDoorScript.Places; i++)
            {
                int place = i;
                level.Riddle.Sign(At(place), () => script.curID == place);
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
